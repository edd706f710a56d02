import { Container, Sprite as DrawnSprite, type Texture } from "pixi.js";
import { Stage } from "../../../src/engine/stage/Stage";
import { timer } from "../../../src/engine/time/Timer";
import { PLAYER } from "../../../src/game/entity/Role";
import { GameCenter } from "../../../src/game/GameCenter";
import { LocomotorComponent } from "../../../src/game/roles/LocomotorComponent";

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

let sprites: readonly DrawnSprite[] = [];
const bare = new Container({ sortableChildren: true });

/** Takes the pictures that the game shows now for the comparison, and tells how many there are. */
export function copy(): number {
  sprites = copyOf(Stage.instance._view);
  bare.addChild(...sprites);
  return sprites.length;
}

/** All other players set off for some cell nearby. */
export function walk(): void {
  const stray = (): number => Math.round((Math.random() * 2 - 1) * STRAY);
  for (const id of GameCenter.instance.roleIds) {
    const role = GameCenter.instance.getRole(id);
    const legs = role?.type === PLAYER ? role.getComponent(LocomotorComponent) : null;
    const cell = legs?.currentCell();
    if (legs && cell) legs.moveToCoordinate({ x: cell.x + stray(), y: cell.y + stray() });
  }
}

/** Frames of the running game. */
export function ownFrames(count: number): void {
  for (let i = 0; i < count; i++) {
    timer.advance(16);
    Stage.instance.draw();
  }
}

/** The same pictures, moved and ordered by nothing but PixiJS. */
export function bareFrames(count: number): void {
  for (let i = 0; i < count; i++) {
    for (const sprite of sprites) {
      sprite.y += i < count / 2 ? 2 : -2;
      sprite.zIndex = Math.floor(sprite.y / ROW);
    }
    Stage.instance._renderer?.render(bare);
  }
}
