import type { Engine } from './Engine';
import { refusalsOf } from './refusals';

/** React Native's description of a native view. */
export interface ViewNode {
  /** The id of the view. It stays the same when the description changes. */
  readonly tag: number;
  readonly name: string;
  readonly props: ViewProps;
  readonly children: ViewNode[];
  readonly instance: unknown;
}

export interface ViewProps {
  readonly [name: string]: unknown;
  readonly accessible?: boolean;
  readonly accessibilityElementsHidden?: boolean;
  readonly accessibilityLabel?: string;
  readonly accessibilityRole?: string;
  readonly accessibilityState?: {
    readonly busy?: boolean;
    readonly checked?: boolean | 'mixed';
    readonly disabled?: boolean;
    readonly selected?: boolean;
  };
  readonly importantForAccessibility?: string;
  readonly maxLength?: number;
  readonly placeholder?: string;
  readonly role?: string;
  readonly testID?: string;
  readonly text?: string;
  readonly visible?: boolean;
}

type Commit = (views: ViewNode[]) => void;
type Command = (view: ViewNode, name: string, args: unknown[]) => void;
type Focus = (view: ViewNode) => void;

/** Replaces the native part of React Native's renderer. Stores the views and sends events, draws nothing. */
export class Screen {
  private readonly trees = new Map<number, ViewNode[]>();
  private shown = new Map<number, ViewNode>();
  private readonly commits: Commit[] = [];
  private readonly commands: Command[] = [];
  private readonly focuses: Focus[] = [];
  /** The view that the app has chosen to react to the finger on the screen. */
  responder?: ViewNode;
  private handleEvent?: (instance: unknown, type: string, payload: unknown) => void;

  constructor(
    private readonly engine: Engine,
    private readonly complain: (fault: string) => void,
  ) {
    engine.globals.nativeFabricUIManager = this.manager();
    engine.globals.__nativeComponentRegistry__hasComponent = () => true;
    engine.globals.RN$LegacyInterop_UIManager_getConstants = () => ({});
    engine.globals.RN$LegacyInterop_UIManager_getConstantsForViewManager = () => null;
    engine.globals.RN$LegacyInterop_UIManager_getDefaultEventTypes = () => ({});
  }

  /** The top views, which contain all others. */
  roots(): ViewNode[] {
    return [...this.trees.values()].flat();
  }

  /** All views. Each view comes before the views inside it. */
  views(): ViewNode[] {
    return [...this.shown.values()];
  }

  /** The latest description of the view. Undefined if the view is gone. */
  current(view: ViewNode): ViewNode | undefined {
    return this.shown.get(view.tag);
  }

  tell(view: ViewNode, type: string, payload: object = {}): void {
    this.handleEvent?.(view.instance, type, this.engine.toApp({ target: view.tag, ...payload }));
  }

  onCommit(listener: Commit): void {
    this.commits.push(listener);
  }

  onCommand(listener: Command): void {
    this.commands.push(listener);
  }

  /** The listener is called when the app moves the screen reader's focus to a view. */
  onFocus(listener: Focus): void {
    this.focuses.push(listener);
  }

  private manager() {
    const copy = (view: ViewNode, children: ViewNode[], props: ViewProps = {}): ViewNode => ({
      ...view,
      children: [...children],
      props: withoutGone({ ...view.props, ...props }),
    });

    return {
      createNode: (
        tag: number,
        name: string,
        _root: number,
        props: ViewProps | null,
        instance: unknown,
      ) => {
        this.check(name, props ?? {});
        return { tag, name, props: props ?? {}, children: [], instance };
      },
      // React Native adds the new children afterwards.
      cloneNodeWithNewChildren: (view: ViewNode) => copy(view, []),
      cloneNodeWithNewProps: (view: ViewNode, props: ViewProps) => {
        this.check(view.name, props);
        return copy(view, view.children, props);
      },
      cloneNodeWithNewChildrenAndProps: (view: ViewNode, props: ViewProps) => {
        this.check(view.name, props);
        return copy(view, [], props);
      },
      appendChild: (view: ViewNode, child: ViewNode) => {
        view.children.push(child);
        return view;
      },
      createChildSet: () => [],
      appendChildToSet: (set: ViewNode[], child: ViewNode) => void set.push(child),
      completeRoot: (root: number, views: ViewNode[]) => {
        this.trees.set(root, views);
        const all = this.roots().flatMap(withAllInside);
        this.shown = new Map(all.map((view) => [view.tag, view]));
        for (const listener of this.commits) listener(all);
      },
      findShadowNodeByTag_DEPRECATED: (tag: number) => this.shown.get(tag) ?? null,
      registerEventHandler: (handler: typeof this.handleEvent) => {
        this.handleEvent = handler;
      },
      dispatchCommand: (view: ViewNode, name: string, args: unknown[]) => {
        for (const listener of this.commands) listener(view, name, args);
      },
      setIsJSResponder: (view: ViewNode, isResponder: boolean) => {
        this.responder = isResponder ? view : undefined;
      },
      sendAccessibilityEvent: (view: ViewNode, type: string) => {
        if (type === 'focus') for (const listener of this.focuses) listener(view);
      },
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 8,
      unstable_IdleEventPriority: 268_435_456,
      unstable_getCurrentEventPriority: () => 32,
    };
  }

  private check(view: string, props: ViewProps): void {
    for (const refusal of refusalsOf(view, props)) this.complain(refusal);
  }
}

/** React gives null for a property that is gone, such as the label of a button that now has a text. */
const withoutGone = (props: ViewProps): ViewProps =>
  Object.fromEntries(Object.entries(props).filter(([, value]) => value !== null));

export function withAllInside(view: ViewNode): ViewNode[] {
  const all: ViewNode[] = [];
  const add = (one: ViewNode) => {
    all.push(one);
    one.children.forEach(add);
  };
  add(view);
  return all;
}

export const isText = ({ name }: ViewNode): boolean => /^RCT(Virtual)?Text$/.test(name);
export const isTextField = ({ name }: ViewNode): boolean => /TextInput/.test(name);
export const isDialog = ({ name, props }: ViewNode): boolean =>
  /ModalHostView/.test(name) && props.visible !== false;

/** The whole text inside a view. */
export const textOf = (view: ViewNode): string =>
  view.name === 'RCTRawText' ? (view.props.text ?? '') : view.children.map(textOf).join('');
