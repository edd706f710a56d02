import { Container, Sprite as DrawnSprite, Texture, type ViewContainer } from "pixi.js";
import { Stage } from "../../../src/engine/stage/Stage";
import { timer } from "../../../src/engine/time/Timer";
import { PLAYER } from "../../../src/game/entity/Role";
import { RoleComponent } from "../../../src/game/entity/RoleComponent";
import { GameCenter } from "../../../src/game/GameCenter";
import { LocomotorComponent } from "../../../src/game/roles/LocomotorComponent";
import { CameraComponent } from "../../../src/game/world/CameraComponent";
import { WindowManager } from "../../../src/modules/core/WindowManager";

/** So many columns and rows around the own role they spread, or most names would have no room. */
const FAR = { x: 30, y: 40 };
const FRAME_MS = 16;
const FEW_PIXELS = 0.1;

/** How a picture shows in some frame. */
interface Look {
  readonly visible: boolean;
  readonly x: number;
  readonly y: number;
  readonly scaleX: number;
  readonly scaleY: number;
  readonly depth: number;
  readonly texture: Texture | null;
}

type Change = readonly [copy: Container, look: Look];

const bare = new Container();
/** What stands in bare PixiJS for each shown picture and each render group of the game, and how it looked last. */
const copies = new Map<Container, { readonly copy: Container; look: Look }>();
let film: Change[][] = [];

/** Only the crowd counts: no main screen, the own role stops fighting, and no frame comes between those that are drawn by hand. */
export function prepare(): void {
  WindowManager.instance.closeAll();
  RoleComponent.canExeAI = false;
  // Players' games don't keep a diary of all roles.
  console.debug = () => {};
  globalThis.requestAnimationFrame = () => 0;
  // Without a GPU the processor draws every pixel, and the page's thread would work on waiting for it.
  const renderer = Stage.instance._renderer;
  renderer?.resize(renderer.screen.width, renderer.screen.height, FEW_PIXELS);
}

/** All other players set off for some cell around the own one. */
export function walk(): void {
  const stray = (far: number): number => Math.round((Math.random() * 2 - 1) * far);
  const middle = GameCenter.instance.getMyRole()?.getComponent(LocomotorComponent)?.currentCell();
  if (!middle) throw new Error("the player is nowhere");
  for (const id of GameCenter.instance.roleIds) {
    const role = GameCenter.instance.getRole(id);
    const legs = role?.type === PLAYER ? role.getComponent(LocomotorComponent) : null;
    legs?.moveToCoordinate({ x: middle.x + stray(FAR.x), y: middle.y + stray(FAR.y) });
  }
}

/** Frames of the running game. */
export function ownFrames(count: number): void {
  for (let i = 0; i < count; i++) {
    timer.advance(FRAME_MS);
    Stage.instance.draw();
  }
}

/** Takes down what the next frames of the game change about its pictures, and tells how many it shows. */
export function record(count: number): number {
  let shown = 0;
  film = Array.from({ length: count }, () => {
    ownFrames(1);
    const changes: Change[] = [];
    const seen = new Set<Container>();
    look(Stage.instance._view, bare, 0, depths(), changes, seen);
    for (const [view, known] of copies) {
      if (seen.has(view) || !known.look.visible) continue;
      known.look = { ...known.look, visible: false };
      changes.push([known.copy, known.look]);
    }
    shown = seen.size;
    return changes;
  });
  // A name that went in between took its letters with it.
  film = film.map((changes) => changes.filter(([, { texture }]) => !texture?.destroyed));
  for (const { copy } of copies.values()) if ((copy as DrawnSprite).texture?.destroyed) copy.visible = false;
  return shown;
}

/** The same pictures with the same changes, by nothing but PixiJS. */
export function bareFrames(): void {
  for (const changes of film) {
    for (const [copy, { visible, x, y, scaleX, scaleY, depth, texture }] of changes) {
      copy.visible = visible;
      copy.position.set(x, y);
      copy.scale.set(scaleX, scaleY);
      copy.zIndex = depth;
      if (texture) (copy as DrawnSprite).texture = texture;
    }
    Stage.instance._renderer?.render(bare);
  }
}

/** In which order the things in the world are drawn. */
function depths(): ReadonlyMap<Container, number> {
  const world = GameCenter.instance.world.getComponent(CameraComponent)?.sprite;
  const nodes = Array.from({ length: world?.numChildren ?? 0 }, (_, i) => world?.getChildAt(i));
  return new Map(nodes.flatMap((node) => (node ? [[node._view, node.zOrder] as const] : [])));
}

function look(
  view: Container,
  group: Container,
  above: number,
  order: ReadonlyMap<Container, number>,
  changes: Change[],
  seen: Set<Container>,
): void {
  if (!view.visible || !view.renderable || view.alpha === 0) return;
  const depth = order.get(view) ?? above;
  const texture = textureOf(view);
  let inner = group;
  if (texture || view.isRenderGroup) {
    seen.add(view);
    const { a, d, tx, ty } = view.relativeGroupTransform;
    const { minX, minY, maxX, maxY } = texture
      ? (view as ViewContainer).bounds
      : { minX: 0, minY: 0, maxX: 1, maxY: 1 };
    const { width, height } = texture?.orig ?? { width: 1, height: 1 };
    const now: Look = {
      visible: true,
      x: tx + a * minX,
      y: ty + d * minY,
      scaleX: (a * (maxX - minX)) / width,
      scaleY: (d * (maxY - minY)) / height,
      depth,
      texture,
    };
    let known = copies.get(view);
    if (!known) {
      const copy = texture ? new DrawnSprite(texture) : new Container({ isRenderGroup: true });
      known = { copy: group.addChild(copy), look: { ...now, visible: false } };
      copies.set(view, known);
    }
    if (differ(known.look, now)) changes.push([known.copy, now]);
    known.look = now;
    if (!texture) inner = known.copy;
  }
  for (const child of view.children) look(child, inner, depth, order, changes, seen);
}

function textureOf(view: Container): Texture | null {
  const { texture } = view as { texture?: unknown };
  return texture instanceof Texture ? texture : null;
}

const differ = (a: Look, b: Look): boolean => (Object.keys(a) as (keyof Look)[]).some((key) => a[key] !== b[key]);
