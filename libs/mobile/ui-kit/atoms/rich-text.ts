import { cloneElement, type ReactElement, type ReactNode } from 'react';

/** For those who listen. */
export const withoutTags = (text: string) => text.replace(/<.*?>/g, '');

/** What stands in a text for each tag: an element around the tag's content, or other characters. */
export type Tags = Record<string, ReactElement | string>;

/**
 * Draws the tags of a text, such as `<bold>…</bold>` or `<br>`. `fill` sees only what stands between
 * them, so what it puts in for a placeholder never counts as a tag.
 */
export function richText(text: string, tags: Tags, fill: (text: string) => string): ReactNode[] {
  const tag = new RegExp(`<(${Object.keys(tags).join('|')}) ?(?:/>|>(?:([^]*?)</\\1>)?)`, 'g');
  const nodes: ReactNode[] = [];
  let end = 0;
  let before = '';
  for (const { 0: whole, 1: name = '', 2: content = '', index } of text.matchAll(tag)) {
    const between = text.slice(end, index);
    const isNextParagraph = name === 'p' && before === 'p' && !between.trim();
    nodes.push(isNextParagraph ? '\n\n' : fill(between));
    const drawn = tags[name]!;
    nodes.push(
      typeof drawn === 'string'
        ? drawn
        : cloneElement(drawn, { key: index }, ...(content ? richText(content, tags, fill) : [])),
    );
    end = index + whole.length;
    before = name;
  }
  return [...nodes, fill(text.slice(end))];
}
