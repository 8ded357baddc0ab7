/*
 * Lays out the buttons of both generations of the kit, and the icon buttons, so that their states
 * can be compared side by side. Rows are built from two shared lists, one of sizes and one of
 * variants, and the states that don't depend on size are written out after them. Apart from one
 * example that goes busy on a press, the section is static. The keyboard test looks here for a
 * button named Loading.
 */
import { useState } from 'react';
import { Button } from '#/quarl/Button';
import { IconButton } from '#/quarl/IconButton';
import { ArrowRight } from '#/quarl/icons/ArrowRight';
import { ChevronLeftIcon } from '#/quarl/icons/ChevronLeft';
import { Close } from '#/quarl/icons/Close';
import { Copy } from '#/quarl/icons/Copy';
import { HelpCircleIcon } from '#/quarl/icons/HelpCircle';
import { ShareIcon } from '#/quarl/icons/Share';
import { Button as OldButton } from '#/quarl/old/Button';
import { Example } from '../Example';

/**
 * "as const" keeps the literal names, which a prop with a fixed set of sizes needs; a plain array
 * would widen to string[].
 */
const SIZES = ['xsmall', 'small', 'medium', 'large'] as const;
/**
 * Both generations are drawn from this one list, so a variant added here has to be known to the
 * older and the newer button alike.
 */
const VARIANTS = ['primary', 'secondary', 'tertiary'] as const;

/**
 * For one variant the older row has eight buttons: four sizes, then disabled, loading, an icon
 * with words and an icon alone. The newer row has seven, as it has no icon alone. The props differ
 * between generations: disabled and loading in the older, isDisabled and isLoading in the newer.
 * Where a button has no words, accessibilityLabel gives it the name that assistive technology
 * reads.
 */
export default function Buttons() {
  // Links the two buttons of the busy example. At first it is false: Save can be pressed and
  // Finish is disabled. A press on Save makes it true, which shows "Saving..." and enables Finish,
  // and Finish sets it back. No timer ends the busy state.
  const [isSaving, setIsSaving] = useState(false);
  return (
    <>
      {VARIANTS.map((variant) => (
        <Example key={variant} title={`Older, ${variant}`}>
          {SIZES.map((size) => (
            <OldButton key={size} variant={variant} size={size}>
              {size}
            </OldButton>
          ))}
          <OldButton variant={variant} disabled>
            Disabled
          </OldButton>
          <OldButton variant={variant} loading>
            Loading
          </OldButton>
          <OldButton variant={variant} icon={ArrowRight} iconAlign="right">
            Next
          </OldButton>
          <OldButton variant={variant} icon={Copy} accessibilityLabel="Copy" />
        </Example>
      ))}
      <Example title="Older, shade">
        {VARIANTS.map((variant) => (
          <OldButton key={variant} variant={variant} variantColor="shade">
            {variant}
          </OldButton>
        ))}
        <OldButton
          variant="tertiary"
          variantColor="shade"
          icon={Close}
          accessibilityLabel="Close"
        />
      </Example>
      <Example title="Older, light" isDark>
        {VARIANTS.map((variant) => (
          <OldButton key={variant} variant={variant} variantColor="light" size="small">
            {variant}
          </OldButton>
        ))}
        <OldButton variantColor="light" size="small" disabled>
          Disabled
        </OldButton>
      </Example>
      <Example title="Older, block" direction="column">
        <OldButton block size="large">
          Continue
        </OldButton>
      </Example>
      <Example title="Busy, in its own words">
        <OldButton loading={isSaving} loadingLabel="Saving..." onClick={() => setIsSaving(true)}>
          Save & Next
        </OldButton>
        <OldButton variant="secondary" disabled={!isSaving} onClick={() => setIsSaving(false)}>
          Finish
        </OldButton>
      </Example>
      {VARIANTS.map((variant) => (
        <Example key={variant} title={`Newer, ${variant}`}>
          {SIZES.map((size) => (
            <Button key={size} variant={variant} size={size}>
              {size}
            </Button>
          ))}
          <Button variant={variant} isDisabled>
            Disabled
          </Button>
          <Button variant={variant} isLoading>
            Loading
          </Button>
          <Button variant={variant} icon={ShareIcon}>
            Add
          </Button>
        </Example>
      ))}
      <Example title="Icon buttons">
        <IconButton
          icon={ChevronLeftIcon}
          size="large"
          accessibilityLabel="Go back"
          onClick={() => {}}
        />
        <IconButton icon={HelpCircleIcon} accessibilityLabel="Help" onClick={() => {}} />
        <IconButton icon={HelpCircleIcon} accessibilityLabel="Help" isDisabled onClick={() => {}} />
      </Example>
      <Example title="Icon button on dark ground" isDark>
        <IconButton
          icon={ChevronLeftIcon}
          size="large"
          contrast="high"
          accessibilityLabel="Go back"
          onClick={() => {}}
        />
      </Example>
    </>
  );
}
