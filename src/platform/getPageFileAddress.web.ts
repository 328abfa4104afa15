const folder = document.querySelector<HTMLMetaElement>('meta[name="local-pages"]')?.content;

/** Where the app's own views find a file that ships with a local page: "draw-ui/contours/00001.png". */
export const getPageFileAddress = (path: string): string => `${folder}/${path}`;
