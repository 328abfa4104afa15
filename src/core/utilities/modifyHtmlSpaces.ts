/** Lets long texts of the server break at their spaces, and drops the line feeds between their tags. */
export function modifyHtmlSpaces(html: string): string {
  return html
    .replace(/>\n</g, '><')
    .replace(/>\s</g, '>&shy; <')
    .replace(/&nbsp;/g, '&shy; ');
}
