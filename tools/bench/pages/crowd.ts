import { Container, Sprite as DrawnSprite, type Texture } from "pixi.js";
import { Stage } from "../../../src/engine/stage/Stage";
import { timer } from "../../../src/engine/time/Timer";
import { PLAYER } from "../../../src/game/entity/Role";
import { GameCenter } from "../../../src/game/GameCenter";
import { LocomotorComponent } from "../../../src/game/roles/LocomotorComponent";

const FRAMES = 10;
const ROUNDS = 9;
const STRAY = 12;
const ROW = 24;

/** Every picture that is shown, once more and by itself. */
function copyOf(node: Container, into: DrawnSprite[] = []): DrawnSprite[] {
  if (!node.visible || !node.renderable || node.alpha === 0) return into;
  const { texture } = node as { texture?: Texture };
  if (texture) {
    const sprite = new DrawnSprite(texture);
    sprite.setFromMatrix(node.worldTransform);
    if (node instanceof DrawnSprite) sprite.anchor.copyFrom(node.anchor);
    into.push(sprite);
  }
  for (const child of node.children) copyOf(child, into);
  return into;
}

/** All other players set off for some cell nearby. */
function walk(): void {
  const stray = (): number => Math.round((Math.random() * 2 - 1) * STRAY);
  for (const id of GameCenter.instance.roleIds) {
    const role = GameCenter.instance.getRole(id);
    const legs = role?.type === PLAYER ? role.getComponent(LocomotorComponent) : null;
    const cell = legs?.currentCell();
    if (legs && cell) legs.moveToCoordinate({ x: cell.x + stray(), y: cell.y + stray() });
  }
}

/** What a frame of the running game costs, beside the same pictures in bare PixiJS. */
export default function crowd(): { readonly sprites: number; readonly own: number; readonly bare: number } {
  const stage = Stage.instance;
  const renderer = stage._renderer;
  if (!renderer) throw new Error("no renderer");
  // The page's clock is too coarse for one frame.
  const frameTime = (frame: (i: number) => void): number => {
    renderer.gl.readPixels(0, 0, 1, 1, renderer.gl.RGBA, renderer.gl.UNSIGNED_BYTE, new Uint8Array(4));
    const start = performance.now();
    for (let i = 0; i < FRAMES; i++) frame(i);
    return (performance.now() - start) / FRAMES;
  };
  const sprites = copyOf(stage._view);
  const bare = new Container({ sortableChildren: true });
  bare.addChild(...sprites);
  const rounds = Array.from({ length: ROUNDS }, () => {
    walk();
    const own = frameTime(() => {
      timer.advance(16);
      stage.draw();
    });
    const plain = frameTime((i) => {
      for (const sprite of sprites) {
        sprite.y += i < FRAMES / 2 ? 2 : -2;
        sprite.zIndex = Math.floor(sprite.y / ROW);
      }
      renderer.render(bare);
    });
    return { own, plain };
  });
  const median = (times: number[]): number => times.sort((a, b) => a - b)[ROUNDS >> 1] ?? 0;
  return {
    sprites: sprites.length,
    own: median(rounds.map(({ own }) => own)),
    bare: median(rounds.map(({ plain }) => plain)),
  };
}
