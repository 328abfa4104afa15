import type { HtmlNode } from './parseHtml';

function convert(nodes: Iterable<Node>): HtmlNode[] {
  return Array.from(nodes).flatMap((node): HtmlNode[] => {
    if (node instanceof Text) return [node.data];
    if (!(node instanceof Element)) return [];
    const address = node.getAttribute('href') ?? '';
    return [{ tag: node.localName, address, children: convert(node.childNodes) }];
  });
}

/** The browser's own parser: its documents run no scripts and load nothing. */
export const parseHtml = (html: string): HtmlNode[] =>
  convert(new DOMParser().parseFromString(html, 'text/html').body.childNodes);
