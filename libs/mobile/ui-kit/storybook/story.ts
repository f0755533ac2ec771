import { type ComponentType, createElement, type ReactNode } from 'react';

/** The props that a story gives its component. */
export type Args = Record<string, unknown>;

/** Draws the story, with some of its args changed. */
export type DrawStory = (changed?: Args) => ReactNode;

/** Draws something around a story. */
export type Decorator = (story: DrawStory, context: { args: Args }) => ReactNode;

export const BACKGROUNDS = { white: '#ffffff', background: '#f7f7f7' };
export type Background = keyof typeof BACKGROUNDS;

export interface Story {
  args?: Args;
  /** The values of an arg, to choose from. */
  choices?: Record<string, readonly string[]>;
  /** The first one is the outermost. */
  decorators?: Decorator[];
  background?: Background;
  /** In Markdown. */
  notes?: string;
}

/** What a story file says of its component. */
export interface Description extends Story {
  component: (props: never) => ReactNode;
  render?: (args: Args) => ReactNode;
}

export interface StoryPage extends Story {
  /** Such as "molecules/button". */
  title: string;
  draw: (args: Args) => ReactNode;
}

/** A story file exports its description, and one story under the story's name. */
export type StoryFile = Record<string, Story> & { default: Description };

const FOLDERS = ['tokens', 'atoms', 'molecules', 'components'];
const LETTERS = new Intl.Collator('en', { numeric: true });

const floorOf = ({ title }: StoryPage) => FOLDERS.indexOf(title.split('/')[0]!);

/** Simple components come before those that are built from them. */
const inOrder = (one: StoryPage, other: StoryPage) =>
  floorOf(one) - floorOf(other) || LETTERS.compare(one.title, other.title);

function pageOf(path: string, { default: description, ...stories }: StoryFile): StoryPage {
  const [story = {}] = Object.values(stories);
  const {
    component,
    render = (args) => createElement(component as ComponentType, args),
    ...common
  } = description;
  const decorators = [...(common.decorators ?? []), ...(story.decorators ?? [])];
  const draw = decorators.reduceRight<(args: Args) => ReactNode>(
    (inner, decorate) => (args) => decorate((changed) => inner({ ...args, ...changed }), { args }),
    render,
  );
  return {
    ...common,
    ...story,
    args: { ...common.args, ...story.args },
    title: path.replace(/^\.\/|\.stories\.tsx$/g, ''),
    draw,
  };
}

/** All stories, by the folders and names of their files. */
export const pagesOf = (files: Record<string, StoryFile>): StoryPage[] =>
  Object.entries(files)
    .map(([path, file]) => pageOf(path, file))
    .sort(inOrder);

/** "curiousBlue" as "Curious Blue". */
export const readable = (name: string) =>
  name
    .replace(/([a-z\d])([A-Z])|_/g, '$1 $2')
    .replace(/^./, (first) => first.toUpperCase())
    .trim();
