import type { Engine } from './Engine';

/** A native view, as React Native's renderer describes it. */
export interface ViewNode {
  /** The same for all descriptions of one view. */
  readonly tag: number;
  readonly name: string;
  readonly props: ViewProps;
  readonly children: ViewNode[];
  readonly instance: unknown;
}

interface ViewProps {
  readonly [name: string]: unknown;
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

/** The native side of React Native's renderer: it keeps the views, draws nothing, and tells their events. */
export class Screen {
  private readonly trees = new Map<number, ViewNode[]>();
  private readonly commits: Commit[] = [];
  private readonly commands: Command[] = [];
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

  /** The outermost views. */
  roots(): ViewNode[] {
    return [...this.trees.values()].flat();
  }

  /** All views, each before what lies in it. */
  views(): ViewNode[] {
    return this.roots().flatMap(withAllInside);
  }

  /** How the view is now, if it is still there. */
  current(view: ViewNode): ViewNode | undefined {
    return this.views().find(({ tag }) => tag === view.tag);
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

  private manager() {
    const copy = (view: ViewNode, children: ViewNode[], props: ViewProps = {}): ViewNode => ({
      ...view,
      children: [...children],
      props: { ...view.props, ...props },
    });
    const later = (call: (...frame: number[]) => void, ...frame: number[]) =>
      setTimeout(() => call(...frame), 1);
    const nothing = () => undefined;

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
      cloneNode: (view: ViewNode) => copy(view, view.children),
      // New children are appended afterwards.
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
        const all = this.views();
        for (const listener of this.commits) listener(all);
      },
      findShadowNodeByTag_DEPRECATED: (tag: number) =>
        this.views().find((view) => view.tag === tag) ?? null,
      registerEventHandler: (handler: typeof this.handleEvent) => {
        this.handleEvent = handler;
      },
      dispatchCommand: (view: ViewNode, name: string, args: unknown[]) => {
        for (const listener of this.commands) listener(view, name, args);
      },
      measure: (_: ViewNode, call: () => void) => later(call, 0, 0, 390, 50, 0, 0),
      measureInWindow: (_: ViewNode, call: () => void) => later(call, 0, 0, 390, 50),
      measureLayout: (_: ViewNode, _other: ViewNode, _fail: unknown, call: () => void) =>
        later(call, 0, 0, 390, 50),
      getBoundingClientRect: () => [0, 0, 390, 50],
      hasPointerCapture: () => false,
      setNativeProps: nothing,
      setIsJSResponder: nothing,
      sendAccessibilityEvent: nothing,
      configureNextLayoutAnimation: nothing,
      unstable_DefaultEventPriority: 32,
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 8,
      unstable_IdleEventPriority: 268_435_456,
      unstable_getCurrentEventPriority: () => 32,
    };
  }

  /** What the native views throw for, or drop. */
  private check(view: string, props: ViewProps): void {
    const role = props.accessibilityRole;
    if (role && !roles.includes(role.toLowerCase())) {
      this.complain(`${view} has the unknown accessibilityRole "${role}"`);
    }
    for (const [name, value] of Object.entries(props)) {
      const isNumber = typeof value !== 'number' || Number.isFinite(value);
      const isColor = typeof value !== 'string' || !/[cC]olor$/.test(name);
      const isEvent = typeof value !== 'function' || /^on[A-Z]/.test(name);
      if (!isNumber || !isColor || !isEvent) {
        this.complain(`${view} takes no ${typeof value} ${value} as its ${name}`);
      }
    }
  }
}

export const withAllInside = (view: ViewNode): ViewNode[] => [
  view,
  ...view.children.flatMap(withAllInside),
];

export const isText = ({ name }: ViewNode): boolean => /^RCT(Virtual)?Text$/.test(name);
export const isTextField = ({ name }: ViewNode): boolean => /TextInput/.test(name);
export const isDialog = ({ name, props }: ViewNode): boolean =>
  /ModalHostView/.test(name) && props.visible !== false;

/** All that is written in a view. */
export const textOf = (view: ViewNode): string =>
  view.name === 'RCTRawText' ? (view.props.text ?? '') : view.children.map(textOf).join('');

const roles =
  'none button dropdownlist togglebutton link search image imagebutton keyboardkey text adjustable summary header alert checkbox combobox menu menubar menuitem progressbar radio radiogroup scrollbar spinbutton switch tab tablist timer list grid pager scrollview horizontalscrollview viewgroup webview drawerlayout slidingdrawer iconmenu toolbar'.split(
    ' ',
  );
