import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { captureException } from '#/platform/crashReports';
import { openAddress } from '#/platform/openAddress';
import { type HtmlElement, type HtmlNode, parseHtml } from '#/platform/parseHtml';
import { askParentForLink } from '#/shell/askParentForLink';
import { moderateScale, SPACING } from './scaling';
import { Text } from './Text';
import { FONTS, textObject } from './typography';

/** Tags that begin a new line. All others are drawn within the line, unknown ones as plain text. */
const BLOCKS = ['p', 'div', 'h1', 'h2', 'h3', 'ul', 'ol', 'li', 'blockquote'];
const SILENT = ['script', 'style', 'head', 'title', 'iframe', 'object', 'template'];

type TagStyles = Readonly<Record<string, StyleProp<TextStyle>>>;

export interface HtmlViewProps {
  html: string;
  /** Style of all text. */
  baseStyle?: StyleProp<TextStyle>;
  /** Further styles by tag. */
  tagsStyles?: TagStyles;
  /** Long texts may follow the system's font size; the app's own texts never do. */
  allowFontScaling?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Draws the simple rich texts of the server as native text. */
export function HtmlView({ html, baseStyle, tagsStyles = {}, allowFontScaling = false, style }: HtmlViewProps) {
  const own = getOwnStyles();
  const look: Look = { allowFontScaling, getStyle: tag => [own[tag], tagsStyles[tag]] };
  const textStyle = [textObject('regular', 'regular', 'text'), baseStyle];
  return <View style={style}>{drawBlocks(parseHtml(html), textStyle, look)}</View>;
}

interface Look {
  allowFontScaling: boolean;
  getStyle: (tag: string) => StyleProp<TextStyle>;
}

const isBlock = (node: HtmlNode): node is HtmlElement => typeof node === 'object' && BLOCKS.includes(node.tag);

/** Draws blocks below one another. Neighbours that aren't blocks share a line of text. */
function drawBlocks(nodes: readonly HtmlNode[], textStyle: StyleProp<TextStyle>, look: Look, list = '') {
  const drawn: ReactNode[] = [];
  let line: HtmlNode[] = [];
  let items = 0;

  const finishLine = () => {
    if (line.some(node => typeof node === 'object' || node.trim())) {
      drawn.push(
        <Text key={drawn.length} allowFontScaling={look.allowFontScaling} style={textStyle}>
          {drawInline(line, look)}
        </Text>,
      );
    }
    line = [];
  };

  for (const node of nodes) {
    if (!isBlock(node)) {
      line.push(node);
      continue;
    }
    finishLine();
    const { tag, children } = node;
    const blockStyle = [textStyle, look.getStyle(tag)];
    const content = drawBlocks(children, blockStyle, look, tag);
    if (tag === 'li') items += 1;
    drawn.push(
      tag === 'li' ? (
        <View key={drawn.length} style={styles.item}>
          <Text allowFontScaling={look.allowFontScaling} style={blockStyle}>
            {list === 'ol' ? `${items}. ` : '•  '}
          </Text>
          <View style={styles.itemContent}>{content}</View>
        </View>
      ) : (
        <View key={drawn.length} style={drawn.length > 0 && styles.next}>
          {content}
        </View>
      ),
    );
  }
  finishLine();
  return drawn;
}

function drawInline(nodes: readonly HtmlNode[], look: Look): ReactNode[] {
  return nodes.map((node, index) => {
    // Line breaks of the source are mere spaces.
    if (typeof node === 'string') return node.replace(/[ \t\r\n]+/g, ' ');
    const { tag, address, children } = node;
    if (SILENT.includes(tag)) return null;
    if (tag === 'br') return '\n';
    const isLink = /^https?:\/\//.test(address);
    return (
      <Text
        // biome-ignore lint/suspicious/noArrayIndexKey: a text is drawn anew as a whole
        key={index}
        role={isLink ? 'link' : undefined}
        style={look.getStyle(tag)}
        allowFontScaling={look.allowFontScaling}
        onPress={isLink ? () => askParentForLink(() => openAddress(address).catch(captureException)) : undefined}
      >
        {drawInline(children, look)}
      </Text>
    );
  });
}

function getOwnStyles(): Partial<Record<string, TextStyle>> {
  const strong = { fontFamily: FONTS().bold };
  const slanted = { fontStyle: 'italic' } as const;
  const underlined = { textDecorationLine: 'underline' } as const;
  return {
    b: strong,
    strong,
    h1: textObject('bold', 'big', 'text'),
    h2: textObject('bold', 'medium', 'text'),
    h3: strong,
    i: slanted,
    em: slanted,
    u: underlined,
    a: underlined,
  };
}

const styles = StyleSheet.create({
  next: { marginTop: moderateScale(SPACING.tiny) },
  item: { flexDirection: 'row' },
  itemContent: { flexShrink: 1 },
});
