import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** How long a sheet takes to rise, in milliseconds. */
export const RISE_TIME = 280;

/**
 * Covers what has just appeared: the second of two quick taps would choose what nobody has read yet. A
 * sheet has one; within it, one with a new `key` stands where new buttons take the place of others.
 */
export const TapGuard = () => {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), RISE_TIME);
    return () => clearTimeout(timer);
  }, []);
  return isOver ? null : <View style={StyleSheet.absoluteFill} />;
};
