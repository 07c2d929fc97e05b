import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { theme } from '@/theme';

/** The second press has to come within this many milliseconds. */
const TIME_TO_CONFIRM = 3000;

/** Removes a picture only at the second press, so that no picture is lost by accident. */
export const RemoveButton = ({ onRemove }: { onRemove: () => void }) => {
  const [isAsking, setIsAsking] = useState(false);
  useEffect(() => {
    if (!isAsking) return;
    const timer = setTimeout(() => setIsAsking(false), TIME_TO_CONFIRM);
    return () => clearTimeout(timer);
  }, [isAsking]);

  const press = () => {
    setIsAsking(!isAsking);
    if (isAsking) onRemove();
  };
  const label = isAsking ? 'Confirma ?' : 'Remover';
  return (
    <Button
      fullWidth
      variant="terciary"
      label={label}
      accessibilityLabel={label}
      onPress={press}
      style={[styles.button, isAsking && styles.warning]}
    />
  );
};

const styles = StyleSheet.create({
  button: { paddingVertical: 4 },
  warning: { backgroundColor: theme.v2.palette.supportWarning[100] },
});
