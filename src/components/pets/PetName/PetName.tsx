import { Input } from '@/components/controls/Input/Input';
import { useTexts } from '@/i18n/useTexts';
import { isTooShort, MAX_LENGTH, refusalOf } from './petNames';

type Props = {
  name: string | null | undefined;
  setName: (name: string) => void;
  /** The text under the field. */
  isNameError: string | undefined;
  setError: (error: string | undefined) => void;
  disabled?: boolean;
};

/** The field for a pet's name: it keeps the last text that could be part of one. */
export function PetName({ name, setName, isNameError, setError, disabled }: Props) {
  const { t } = useTexts();

  const change = (text: string) => {
    const refusal = refusalOf(text);
    setName(refusal ? (name ?? '') : text);
    if (refusal) setError(t(refusal));
    else setError(isTooShort(text) ? t('mintNamePhoto.errors.minLength') : undefined);
  };

  return (
    <Input
      label={t('mintNamePhoto.inputLabel')}
      placeholder={t('mintNamePhoto.placeHolder')}
      autoCapitalize="words"
      maxLength={MAX_LENGTH}
      value={name ?? ''}
      onChangeText={change}
      error={isNameError}
      disabled={disabled}
    />
  );
}
