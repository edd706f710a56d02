import { Sprite } from "../display/Sprite";

/** Layers of one depth lie above each other in this order; there are fewer than so many. */
const LAYERS = 64;
const NODES = 1_000_000;

let made = 0;

/**
 * Something that stands in the world. Its parent draws the smallest `z` first, at the same depth the lowest layer,
 * and in the order of their making what is still equal.
 */
export class SceneNode extends Sprite {
  private readonly turn = (made++ % NODES) / NODES;
  private _z = 0;
  private _layer = 0;

  constructor() {
    super();
    this.place();
  }

  get z(): number {
    return this._z;
  }

  set z(value: number) {
    this._z = value;
    this.place();
  }

  get layer(): number {
    return this._layer;
  }

  set layer(value: number) {
    this._layer = value;
    this.place();
  }

  private place(): void {
    this.zOrder = this._z * LAYERS + this._layer + this.turn;
  }
}
