import { readNote } from '#/core/formats/text';
import { View } from '#/quarl/old/View';
import { Section } from './Section';

/** The notes that a merchant attached to a payment or refund; nothing when there are none. */
export function NotesRow({ notes }: { notes?: Record<string, unknown> | null }) {
  const entries = Object.entries(notes ?? {});
  if (entries.length === 0) return null;
  return (
    <Section.ListItem>
      <Section.ListItem.Title>Notes</Section.ListItem.Title>
      <View gap={1}>
        {entries.map(([title, text]) => (
          <View key={title}>
            <Section.ListItem.SubTitle>{title}</Section.ListItem.SubTitle>
            <Section.ListItem.Content>{readNote(text) ?? '-'}</Section.ListItem.Content>
          </View>
        ))}
      </View>
    </Section.ListItem>
  );
}
