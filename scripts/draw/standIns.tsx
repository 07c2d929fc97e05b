/** Lets a script turn the app's drawings into SVG texts. Has to be imported before the drawings. */
import Module from 'node:module';
import { createElement, type ReactNode } from 'react';

type Properties = { children?: ReactNode; [name: string]: unknown };

/**
 * Passes all properties on unchanged, so React writes them as attributes of the SVG element.
 */
const element = (tag: string) => (properties: Properties) => createElement(tag, properties);

/**
 * An export that isn't listed here is undefined for the drawings.
 */
const standIns: Record<string, object> = {
  'react-native-svg': {
    Svg: element('svg'),
    G: element('g'),
    Path: element('path'),
    Circle: element('circle'),
    Ellipse: element('ellipse'),
    Rect: element('rect'),
    Line: element('line'),
    Defs: element('defs'),
    ClipPath: element('clipPath'),
    LinearGradient: element('linearGradient'),
    Stop: element('stop'),
    Text: element('text'),
  },
  'react-native': {
    // Adds no element of its own, so the SVG inside stays the outermost one.
    View: ({ children }: Properties) => children,
    StyleSheet: { create: (styles: object) => styles },
    Platform: { OS: 'web', select: (choices: { web?: unknown }) => choices.web },
  },
};

const loader = Module as unknown as { _load: (request: string, ...rest: unknown[]) => unknown };
/**
 * Kept before it is replaced, because the new function still needs it for all other modules.
 */
const load = loader._load;
// Only the exact names match. A path such as 'react-native/x' is loaded normally.
loader._load = (request, ...rest) => standIns[request] ?? load(request, ...rest);
