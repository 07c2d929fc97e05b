import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** How long a sheet takes to rise, in milliseconds. */
export const RISE_TIME = 280;

/**
 * Covers new buttons for a moment, so that the second of two quick taps doesn't press a button that the
 * user has not read yet. Every sheet has one. Where buttons change inside a sheet, add another one and
 * give it a new `key` with each change.
 */
export const TapGuard = () => {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), RISE_TIME);
    return () => clearTimeout(timer);
  }, []);
  return isOver ? null : <View style={StyleSheet.absoluteFill} />;
};
