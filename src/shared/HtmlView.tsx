import { parseDocument } from 'htmlparser2';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { captureException } from '#/platform/crashReports';
import { openAddress } from '#/platform/openAddress';

import { moderateScale, SPACING } from './scaling';
import { Text } from './Text';
import { FONTS, textObject } from './typography';

/** The tags that are drawn. Of all others only their text is shown, of the silent ones nothing. */
const BLOCKS = new Set(['p', 'div', 'h1', 'h2', 'h3', 'ul', 'ol', 'li', 'blockquote']);
const SILENT = new Set(['script', 'style', 'head', 'title', 'iframe', 'object', 'template']);

type TagStyles = Readonly<Record<string, StyleProp<TextStyle>>>;

export interface HtmlViewProps {
  html: string;
  /** Style of all text. */
  baseStyle?: StyleProp<TextStyle>;
  /** Further styles by tag. */
  tagsStyles?: TagStyles;
  style?: StyleProp<ViewStyle>;
}

type HtmlNode = ReturnType<typeof parseDocument>['children'][number];

type Tag = Extract<HtmlNode, { attribs: object }>;

const isTag = (node: object | null): node is Tag => node !== null && 'attribs' in node;
const isBlock = (node: HtmlNode): node is Tag => isTag(node) && BLOCKS.has(node.name);

/** White space between tags means nothing; within a line it is one space. */
const joinSpaces = (text: string) => text.replace(/[ \t\r\n]+/g, ' ');

/** Draws the simple rich texts of the server as native text. */
export function HtmlView({ html, baseStyle, tagsStyles = {}, style }: HtmlViewProps) {
  const context = { baseStyle, tagsStyles, styles: getOwnStyles() };
  return <View style={style}>{drawBlocks(parseDocument(html).children, context)}</View>;
}

interface Context {
  baseStyle: StyleProp<TextStyle>;
  tagsStyles: TagStyles;
  styles: Record<string, TextStyle>;
}

/** Neighbours that are no blocks share a line of text. */
function drawBlocks(nodes: readonly HtmlNode[], context: Context, marker = ''): ReactNode[] {
  const drawn: ReactNode[] = [];
  let line: HtmlNode[] = [];

  const finishLine = () => {
    const content = drawInline(line, context);
    const isEmpty = line.every(node => node.type === 'text' && !node.data.trim());
    line = [];
    if (isEmpty) return;
    drawn.push(
      <Text key={drawn.length} style={[textObject('regular', 'regular', 'text'), context.baseStyle]}>
        {drawn.length === 0 && marker}
        {content}
      </Text>,
    );
  };

  nodes.forEach((node, index) => {
    if (!isBlock(node)) {
      line.push(node);
      return;
    }
    finishLine();
    const { name, children } = node;
    const isOrdered = isTag(node.parent) && node.parent.name === 'ol';
    const number = nodes.slice(0, index + 1).filter(isBlock).length;
    const bullet = name === 'li' ? (isOrdered ? `${number}. ` : '•  ') : '';
    const inner = { ...context, baseStyle: [context.baseStyle, context.styles[name], context.tagsStyles[name]] };
    drawn.push(
      <View key={drawn.length} style={drawn.length > 0 && name !== 'li' && blocks.next}>
        {drawBlocks(children, inner, bullet)}
      </View>,
    );
  });
  finishLine();
  return drawn;
}

function drawInline(nodes: readonly HtmlNode[], context: Context): ReactNode[] {
  return nodes.map((node, index) => {
    if (node.type === 'text') return joinSpaces(node.data);
    if (!isTag(node) || SILENT.has(node.name)) return null;
    if (node.name === 'br') return '\n';
    const address = node.name === 'a' ? (node.attribs.href ?? '') : '';
    const isLink = /^https?:\/\//.test(address);
    return (
      <Text
        // biome-ignore lint/suspicious/noArrayIndexKey: a text is drawn anew as a whole
        key={index}
        role={isLink ? 'link' : undefined}
        style={[context.styles[node.name], context.tagsStyles[node.name]]}
        onPress={isLink ? () => openAddress(address).catch(captureException) : undefined}
      >
        {drawInline(node.children, context)}
      </Text>
    );
  });
}

function getOwnStyles(): Record<string, TextStyle> {
  const strong = { fontFamily: FONTS().bold };
  return {
    b: strong,
    strong,
    h1: { ...textObject('bold', 'big', 'text') },
    h2: { ...textObject('bold', 'medium', 'text') },
    h3: strong,
    i: { fontStyle: 'italic' },
    em: { fontStyle: 'italic' },
    u: { textDecorationLine: 'underline' },
    a: { textDecorationLine: 'underline' },
  };
}

const blocks = StyleSheet.create({ next: { marginTop: moderateScale(SPACING.tiny) } });
