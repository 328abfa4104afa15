import { parseDocument } from 'htmlparser2';

export interface HtmlElement {
  /** In small letters. */
  tag: string;
  /** Where a link leads. */
  address: string;
  children: HtmlNode[];
}

/** An element or a piece of text. */
export type HtmlNode = HtmlElement | string;

type ParsedNode = ReturnType<typeof parseDocument>['children'][number];

function convert(nodes: readonly ParsedNode[]): HtmlNode[] {
  return nodes.flatMap((node): HtmlNode[] => {
    if (node.type === 'text') return [node.data];
    if (!('attribs' in node)) return [];
    return [{ tag: node.name, address: node.attribs.href ?? '', children: convert(node.children) }];
  });
}

export const parseHtml = (html: string): HtmlNode[] => convert(parseDocument(html).children);
