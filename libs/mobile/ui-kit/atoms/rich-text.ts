import { cloneElement, type ReactElement, type ReactNode } from 'react';

/** For labels and announcements: screen readers would read the tags aloud. */
export const withoutTags = (text: string) => text.replace(/<.*?>/g, '');

/** What replaces each tag: an element that wraps the tag's content, or plain characters. */
export type Tags = Record<string, ReactElement | string>;

/**
 * Draws a text with its tags, such as `<bold>…</bold>` or `<br>`. `fill` replaces the placeholders. It gets only the
 * text between the tags, so a value that looks like a tag stays as it is.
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
