import { StyleSheet } from 'react-native';
import { Entrance } from '@/components/Box';
import { LoadingPage } from '@/components/Loading';

/**
 * Covers an inbox while its messages are read anew, which mostly takes a moment: it fades in, so that
 * nothing flashes, and the list beneath keeps its place.
 */
export const ReadingLayer = () => (
  <Entrance animation="fadeIn" style={StyleSheet.absoluteFill}>
    <LoadingPage />
  </Entrance>
);
