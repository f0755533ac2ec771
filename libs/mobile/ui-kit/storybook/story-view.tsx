/*
 * Shows one story on a stage, with a panel below to change its args, see its calls and read its
 * notes. Choices go into `changed`, which is laid over the page's args at each drawing. Args named
 * like handlers are replaced by loggers, whose calls fill the list of actions.
 */
import { color } from '@sylva/ui-kit/tokens';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Heading } from '../atoms/heading';
import { Text } from '../atoms/text';
import { Choice } from './choice';
import { type Args, type Background, BACKGROUNDS, type StoryPage } from './story';

const PANELS = ['controls', 'actions', 'notes'] as const;
/**
 * The oldest actions beyond this number are dropped.
 */
const MOST_ACTIONS = 20;

/**
 * Shortens an argument for the log. Events are only named, since `JSON.stringify` throws on
 * objects that refer back to themselves. `null` is caught first because its type is "object" too
 * and `in` would fail on it.
 */
const short = (value: unknown) => {
  if (value === null || typeof value !== 'object') return String(value);
  return 'nativeEvent' in value ? 'event' : JSON.stringify(value);
};

/** One story, with what changes it and what it calls. */
export function StoryView({ page }: { page: StoryPage }) {
  const { args = {}, choices = {}, notes = '' } = page;
  // Holds only what the user chose, so the page's own args stay untouched.
  const [changed, setChanged] = useState<Args>({});
  // Not an arg: it colours the stage, and the component does not get it.
  const [background, setBackground] = useState<Background>(page.background ?? 'white');
  const [panel, setPanel] = useState<(typeof PANELS)[number]>('controls');
  const [actions, setActions] = useState<string[]>([]);

  // Puts the newest call first. The updater form keeps every call when a component makes several
  // before the next render.
  const log =
    (name: string) =>
    (...values: unknown[]) =>
      setActions((before) => [`${name}(${values.map(short).join(', ')})`, ...before].slice(0, MOST_ACTIONS));
  // Goes by the names of the args, so a story has to list a handler, even as undefined, to have it
  // logged: `onPress` matches, `once` does not.
  const loggers = Object.keys(args)
    .filter((name) => /^on[A-Z]/.test(name))
    .map((name) => [name, log(name)]);

  // The loggers come last in the args and so replace a handler that the story brings itself.
  return (
    <>
      <View style={[own.stage, { backgroundColor: BACKGROUNDS[background] }]}>
        {page.draw({ ...args, ...changed, ...Object.fromEntries(loggers) })}
      </View>
      <ScrollView style={own.panel} contentContainerStyle={own.content}>
        <Choice label="Panel" options={PANELS} chosen={panel} onChoose={setPanel} />
        {panel === 'controls' && (
          <>
            <Control name="background">
              <Choice
                label="background"
                options={Object.keys(BACKGROUNDS) as Background[]}
                chosen={background}
                onChoose={setBackground}
              />
            </Control>
            {Object.entries(choices).map(([name, options]) => (
              <Control key={name} name={name}>
                <Choice
                  label={name}
                  options={options}
                  chosen={changed[name] ?? args[name]}
                  onChoose={(option) => setChanged({ ...changed, [name]: option })}
                />
              </Control>
            ))}
          </>
        )}
        {panel === 'actions' &&
          actions.map((action, index) => (
            <Text key={actions.length - index} type="caption">
              {action}
            </Text>
          ))}
        {panel === 'notes' && <Notes markdown={notes} />}
      </ScrollView>
    </>
  );
}

const Control = ({ name, children }: { name: string; children: React.ReactNode }) => (
  <View style={own.control}>
    <Text type="caption">{name}</Text>
    {children}
  </View>
);

/**
 * Understands just headings and list items, line by line; other Markdown appears as it is written.
 */
const Notes = ({ markdown }: { markdown: string }) =>
  markdown.split('\n').map((line, index) => {
    // "## Usage" gives "##" and "Usage", and so an `h4`, while a single "#" gives an `h3`. A line
    // that does not match yields null, and the empty array then leaves `heading` undefined.
    const [, hashes, heading] = line.match(/^(#+) (.*)/) ?? [];
    if (heading)
      return (
        <Heading key={index} type={hashes === '#' ? 'h3' : 'h4'} style={own.heading}>
          {heading}
        </Heading>
      );
    // "- Round" becomes "• Round"; an indented item keeps its hyphen, as the pattern matches only
    // at the start of the line.
    return (
      <Text key={index} type="caption">
        {line.replace(/^- /, '• ')}
      </Text>
    );
  });

const own = StyleSheet.create({
  stage: { flex: 1 },
  panel: { flexGrow: 0, height: 220, borderTopWidth: 1, borderColor: color.border },
  content: { gap: 8, padding: 16 },
  control: { gap: 4 },
  heading: { textAlign: 'left' },
});
