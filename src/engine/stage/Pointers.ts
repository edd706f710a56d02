import type { Node } from "../display/Node";
import { Sprite } from "../display/Sprite";
import { timer } from "../time/Timer";
import { PointerInfo } from "./PointerInfo";

const DOUBLE_CLICK_MS = 300;

interface Press {
  /** Null once the press has become something else, as a drag. */
  target: Sprite | null;
  /** The pressed node and all that it lay in. */
  readonly way: readonly Sprite[];
  readonly right: boolean;
}

/** Turns what the pointers do on the screen into events of the nodes under them. */
export class Pointers {
  /** When the screen told of what is raised now; null: with the frame. */
  time: number | null = null;
  private readonly pressed = new Map<number, Press>();
  private readonly over = new Map<number, Sprite>();
  private lastClick: { target: Sprite; time: number } | null = null;

  constructor(private readonly stage: Sprite) {}

  down(x: number, y: number, id = 0, right = false): void {
    const target = this.find(x, y);
    this.moveOver(id, target, x, y);
    this.pressed.set(id, { target, way: upFrom(target), right });
    this.raise(right ? "rightmousedown" : "mousedown", target, x, y, id);
  }

  move(x: number, y: number, id = 0): void {
    const target = this.find(x, y);
    if (this.pressed.get(id)?.target !== null) this.moveOver(id, target, x, y);
    this.raise("mousemove", target, x, y, id);
  }

  /** A finger leaves the screen; a mouse stays where it is. */
  up(x: number, y: number, id = 0, leaves = true): void {
    const target = this.find(x, y);
    const press = this.pressed.get(id);
    this.pressed.delete(id);
    this.raise(press?.right ? "rightmouseup" : "mouseup", target, x, y, id);
    const pressed = press?.target && this.whatIsLeft(press);
    const clicked = pressed ? common(pressed, target) : null;
    if (clicked) this.click(clicked, press?.right ?? false, x, y, id);
    if (leaves) this.moveOver(id, null, x, y);
  }

  /** A text that was written anew under the finger is gone; what it lay in takes the click. */
  private whatIsLeft({ target, way }: Press): Sprite | null {
    if (target === this.stage) return target;
    return way.find((node) => node !== this.stage && !node.destroyed && node.displayedInStage) ?? null;
  }

  /** The host took the pointer away: released, but no click. */
  cancel(x: number, y: number, id = 0): void {
    this.cancelClick(id);
    this.up(x, y, id);
  }

  wheel(x: number, y: number, delta: number): void {
    this.raise("mousewheel", this.find(x, y), x, y, 0, delta);
  }

  /** The press of this pointer has become a drag: its release is no click any more. */
  cancelClick(id: number): void {
    const press = this.pressed.get(id);
    if (!press) return;
    press.target = null;
    // The pointer means nothing below it any more: what looked pressed rises again.
    this.moveOver(id, null, Sprite.pointer.x, Sprite.pointer.y);
  }

  isPressed(id: number): boolean {
    return this.pressed.has(id);
  }

  private find(x: number, y: number): Sprite {
    Sprite.pointer.x = x;
    Sprite.pointer.y = y;
    return this.stage._hit(x, y) ?? this.stage;
  }

  private click(target: Sprite, right: boolean, x: number, y: number, id: number): void {
    const again = this.lastClick?.target === target && timer.now - this.lastClick.time < DOUBLE_CLICK_MS;
    this.lastClick = again ? null : { target, time: timer.now };
    this.raise(right ? "rightclick" : "click", target, x, y, id);
    if (again && !right) this.raise("doubleclick", target, x, y, id);
  }

  private raise(type: string, target: Sprite, x: number, y: number, id: number, delta = 0): void {
    const info = this.infoOf(type, target, x, y, id, delta);
    // The way up is fixed first: handlers may take nodes off or end them.
    for (const node of upFrom(target)) {
      if (node.destroyed) continue;
      info.currentTarget = node;
      node.event(type, info);
      if (info.isStopped) return;
    }
  }

  private moveOver(id: number, target: Sprite | null, x: number, y: number): void {
    const old = this.over.get(id) ?? null;
    if (old === target) return;
    if (target) this.over.set(id, target);
    else this.over.delete(id);
    const [left, entered] = [old ? upFrom(old) : [], target ? upFrom(target) : []];
    for (const node of left) {
      if (!entered.includes(node) && !node.destroyed) node.event("mouseout", this.infoOf("mouseout", node, x, y, id));
    }
    for (const node of entered) {
      if (!left.includes(node) && !node.destroyed) node.event("mouseover", this.infoOf("mouseover", node, x, y, id));
    }
  }

  private infoOf(type: string, target: Sprite, x: number, y: number, id: number, delta = 0): PointerInfo {
    return new PointerInfo(type, target, x, y, id, this.time ?? timer.now, delta);
  }
}

function upFrom(target: Sprite): Sprite[] {
  const path: Sprite[] = [];
  for (let node: Node | null = target; node; node = node.parent) if (node instanceof Sprite) path.push(node);
  return path;
}

/** A click belongs to the node on which the press and the release meet. */
function common(pressed: Sprite, released: Sprite): Sprite | null {
  if (pressed.contains(released)) return pressed;
  return released.contains(pressed) ? released : null;
}
