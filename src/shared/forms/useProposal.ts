import { useEffect, useState } from 'react';
import { useFormContext } from './useFormContext';

/**
 * Fills in a text field for the person. Whoever has just entered it finds the text selected, so that
 * typing replaces it.
 */
export function useProposal() {
  const { setFieldValue, fields } = useFormContext();
  const [proposal, setProposal] = useState<{ name: string; text: string }>();

  useEffect(() => {
    if (!proposal) return undefined;
    // A browser gives the next field the focus only after the one before has lost it.
    const timer = setTimeout(() => fields.selectText(proposal.name, proposal.text));
    return () => clearTimeout(timer);
  }, [proposal, fields]);

  return (name: string, text: string) => {
    setFieldValue(name, text);
    setProposal({ name, text });
  };
}
