/*
 * Switches between a button that offers a comment and a text box with a bin beside it. Whether the
 * box is open is kept here, but the text belongs to the caller: it comes in as inputMessage and
 * goes out through onChange. Closing therefore has to ask the caller to empty the text.
 */
import { useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import { Trash } from '#/quarl/icons/Trash';
import { Button } from '#/quarl/old/Button';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { testId } from '#/shared/theme/testIds';
import { TouchableIcon } from '../buttons/TouchableIcon';

type CommentInputProps = {
  /**
   * The text in the box. A caller that doesn't feed back what onChange told it will not see the
   * typing kept here.
   */
  inputMessage?: string;
  inputLabel?: string;
  /** Also told of the empty text when the box is closed. */
  onChange?: (text: string) => void;
  /** The box has been opened. */
  onToggleCommentInput?: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
  errorMessage?: string;
  readOnly?: boolean;
  maxCommentLength?: number;
  testID?: string;
};

/** Lets a merchant answer a reviewer; folded up until there is something to say. */
export function CommentInput({
  inputMessage = '',
  inputLabel,
  onChange,
  onToggleCommentInput,
  onFocus,
  onBlur,
  errorMessage,
  readOnly,
  maxCommentLength,
  testID = 'comment-input',
}: CommentInputProps) {
  const { t } = useTranslation();
  // The box starts folded even if inputMessage already holds a text, which then shows once the box
  // is opened.
  const [isExpanded, setIsExpanded] = useState(false);

  // LayoutAnimation animates the next layout change, so it has to be set up before the state
  // changes.
  const open = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsExpanded(true);
    onToggleCommentInput?.();
  };
  const close = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    // If the caller kept the old text, it would still hold a comment that nobody sees, and the box
    // would show it again when reopened. To the caller, closing looks the same as deleting the
    // text by hand.
    onChange?.('');
    setIsExpanded(false);
  };

  if (!isExpanded) {
    return (
      // The text alone stands near the question, in line with its edge.
      <View alignItems="flex-end" margin={['-8px', '-18px', '-12px', 0]}>
        <Button
          variant="tertiary"
          size="medium"
          onClick={open}
          testID={testId('add-comment-input')}
        >
          {t('commentInput.addComment')}
        </Button>
      </View>
    );
  }
  return (
    <View flexDirection="row" alignItems="flex-end" gap={2}>
      <View flex={1}>
        <TextInput
          label={inputLabel ?? t('commentInput.inputLabel')}
          value={inputMessage}
          onChange={onChange}
          onFocus={onFocus}
          onBlur={onBlur}
          errorText={errorMessage}
          readOnly={readOnly}
          maxLength={maxCommentLength}
          testID={testID}
        />
      </View>
      <TouchableIcon
        name={Trash}
        accessibilityLabel="Remove comment"
        size="medium"
        fill="primary.800"
        onClick={close}
        testID={testId('delete-comment-input')}
      />
    </View>
  );
}
