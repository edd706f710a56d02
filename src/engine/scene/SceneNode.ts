import { ColorMatrixFilter } from "pixi.js";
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
  private _flash = 0;
  private light: ColorMatrixFilter | null = null;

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

  /** Lights up everything in the node: 0 is as it is, 1 white. */
  get flash(): number {
    return this._flash;
  }

  set flash(value: number) {
    if (this._flash === value) return;
    const wasLit = this._flash > 0;
    this._flash = value;
    if (value <= 0) {
      this._filters = [];
      return;
    }
    this.light ??= new ColorMatrixFilter();
    this.light.matrix = [1, 0, 0, 0, value, 0, 1, 0, 0, value, 0, 0, 1, 0, value, 0, 0, 0, 1, 0];
    if (!wasLit) this._filters = [this.light];
  }

  private place(): void {
    this.zOrder = this._z * LAYERS + this._layer + this.turn;
  }
}
