import type { ProfilerManager } from "../base/assets/ProfilerManager";
import type { Node } from "../engine/display/Node";
import { Sprite } from "../engine/display/Sprite";
import { Stage } from "../engine/stage/Stage";
import { Text } from "../engine/text/Text";
import { Image } from "../engine/ui/Image";
import type { Traffic } from "../net/Channel";

export interface PageRect {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

export interface SeenRole {
  readonly id: number;
  readonly x: number;
  readonly y: number;
  readonly life: number;
  readonly isDead: boolean;
}

/** What the console and browser checks know of the running game. */
export interface GameHandle {
  /** Every text that can be seen now, from top to bottom. */
  texts(): string[];
  /** Where the topmost text stands that says exactly this. */
  textRect(words: string): PageRect | null;
  /**
   * Where the field "Class.field" of the topmost shown view of that class stands on the page; "Class" for the view,
   * "Class#0" for the first of several.
   */
  rect(name: string): PageRect | null;
  open(windowId: number, param?: unknown): void;
  /** Closes a window, and the dialogs over it. */
  close?(windowId: number): void;
  /** The map that is played on, and who is in view there. */
  scene?(): { readonly mapId: number; readonly roles: readonly number[] };
  /** How those in view are: the cell that each stands on, and his life. */
  roles?(): readonly SeenRole[];
  /** Where the middle of a cell of that map shows on the page. */
  cellOnPage?(column: number, row: number): { readonly x: number; readonly y: number };
  /** The last messages to and from the game server. */
  readonly messages: readonly Traffic[];
  /** Sends the request that a tester writes as "id#type$value#type$value ...". */
  gm?(command: string): void;
  /** Runs one of the testers' own functions, see `GMModel`. */
  test?(name: string, value?: string | number): void;
  /** Tells which textures the GPU holds. */
  readonly profiler?: typeof ProfilerManager;
  /** The panel with frame rate and memory; 1 adds the limits of the GPU, 2 its compressed formats, null hides it. */
  stat?(mode?: 0 | 1 | 2 | null): void;
  /** Saves the list of all files that were asked for. */
  printLog?(): void;
}

const MOST_MESSAGES = 2000;
const MOST = 0.9;

const messages: Traffic[] = [];

/** The road to the windows; the game itself opens it. */
export const handle: { -readonly [K in keyof GameHandle]: GameHandle[K] } = {
  texts,
  textRect,
  rect,
  open: () => {},
  messages,
};

/** Puts the handle into the page as `game`. Formal builds have none. */
export function installHandle(): void {
  Object.assign(globalThis, { game: handle });
}

export function watchTraffic(traffic: Traffic): void {
  messages.push(traffic);
  if (messages.length > MOST_MESSAGES) messages.shift();
}

function texts(): string[] {
  const shown = seen().flatMap((node) => {
    const rect = node instanceof Text && node.text.trim() !== "" ? pageRect(node) : null;
    return rect ? [{ text: (node as Text).text, rect }] : [];
  });
  return shown.sort((a, b) => a.rect.y - b.rect.y || a.rect.x - b.rect.x).map(({ text }) => text);
}

function textRect(words: string): PageRect | null {
  const same = seen().filter((node) => node instanceof Text && node.text === words);
  return same.reduce<PageRect | null>((found, node) => pageRect(node) ?? found, null);
}

function rect(name: string): PageRect | null {
  const [owner = "", field] = name.split(".");
  const [className = "", place] = owner.split("#");
  const nodes = seen();
  const views = nodes.filter((node) => isA(node, className));
  const view = place ? views[Number(place)] : views.at(-1);
  const target = field && view ? (view as unknown as Record<string, unknown>)[field] : view;
  return target instanceof Sprite && nodes.includes(target) ? pageRect(target) : null;
}

/** All nodes that can be seen, the topmost last. A picture that fills the screen hides what lies below it. */
function seen(): Sprite[] {
  let nodes: Sprite[] = [];
  walk(Stage.instance, (node) => {
    if (node instanceof Image && node.source && node.alpha === 1 && fillsScreen(node)) {
      nodes = nodes.filter((below) => below.contains(node));
    }
    nodes.push(node);
  });
  return nodes;
}

/** But for a strip at its end, where the bar of all windows stands. */
function fillsScreen(node: Sprite): boolean {
  const { width, height } = Stage.instance;
  if (node.width < width || node.height < height * MOST) return false;
  const { x, y } = node.localToGlobal({ x: 0, y: 0 });
  return x <= 0 && y <= height * (1 - MOST);
}

/** Visits all visible nodes, the topmost last. */
function walk(node: Sprite, visit: (node: Sprite) => void): void {
  if (!node.visible || node.alpha === 0) return;
  visit(node);
  for (let i = 0; i < node.numChildren; i++) {
    const child = node.getChildAt(i);
    if (child instanceof Sprite) walk(child, visit);
  }
}

function isA(node: Sprite, className: string): boolean {
  for (let type = node.constructor; type !== Object; type = Object.getPrototypeOf(type)) {
    if (!type?.name) return false;
    if (type.name === className) return true;
  }
  return false;
}

/** The part of a node that lies inside the stage and inside all scroll rectangles above it. */
function pageRect(target: Sprite): PageRect | null {
  let [left, top] = [0, 0];
  let [right, bottom] = [Stage.instance.width, Stage.instance.height];
  const within = (node: Sprite, x: number, y: number, width: number, height: number): void => {
    const corners = [
      [x, y],
      [x + width, y],
      [x, y + height],
      [x + width, y + height],
    ].map(([px = 0, py = 0]) => node.localToGlobal({ x: px, y: py }));
    left = Math.max(left, Math.min(...corners.map((corner) => corner.x)));
    right = Math.min(right, Math.max(...corners.map((corner) => corner.x)));
    top = Math.max(top, Math.min(...corners.map((corner) => corner.y)));
    bottom = Math.min(bottom, Math.max(...corners.map((corner) => corner.y)));
  };
  within(target, 0, 0, target.width, target.height);
  for (let node: Node | null = target; node; node = node.parent) {
    const scroll = node instanceof Sprite ? node.scrollRect : null;
    if (scroll && node instanceof Sprite) within(node, scroll.x, scroll.y, scroll.width, scroll.height);
  }
  if (right <= left || bottom <= top) return null;
  const start = Stage.instance.toPage(left, top);
  const end = Stage.instance.toPage(right, bottom);
  return { x: start.x, y: start.y, width: end.x - start.x, height: end.y - start.y };
}
