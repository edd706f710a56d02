import type { RowOf } from "../../../content/table";
import { SceneNode } from "../../engine/scene/SceneNode";

export type EffectRow = RowOf<"effect2d">;

let lastGuid = 0;

/** Several effects that play as one. Raises "complete" when the last of them has ended. */
export abstract class Effect2dGroup extends SceneNode {
  /** Negative, so that it is never that of a single effect. */
  readonly guid = --lastGuid;
  protected _data: EffectRow | null = null;
  protected _dir = 0;

  setData(row: EffectRow, dir: number): void {
    this._data = row;
    this._dir = dir;
    this.onData(row);
  }

  protected abstract onData(row: EffectRow): void;
}
