import { StyleSheet } from 'react-native';
import { Entrance } from '@/components/Box';
import { LoadingPage } from '@/components/Loading';

/**
 * Covers an inbox while its messages are read again. That is mostly quick, so the layer fades in slowly,
 * and the list below keeps its place.
 */
export const ReadingLayer = () => (
  <Entrance animation="fadeIn" style={StyleSheet.absoluteFill}>
    <LoadingPage />
  </Entrance>
);
