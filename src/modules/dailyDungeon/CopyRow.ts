/*
 * Wraps one of two row views and picks it by whether the copy has material, so that a single list
 * can mix both kinds. Index and data are handed on to the inner view, which does the drawing.
 */
import { layout } from "../../engine/layout/layout";
import { ItemRender } from "../core/ItemRender";
import { DailyDungeonItem } from "./DailyDungeonItem";
import { DailyDungeonItem2 } from "./DailyDungeonItem2";
import { dailyCopies } from "./dailyCopies";
import type { CopyOfDay } from "./ui/DailyDungeonItem1UI";

/** A row of the list: copies that bring a currency look otherwise than those that bring material. */
export class CopyRow extends layout(ItemRender<CopyOfDay>, { width: 660, height: 184 }, []) {
  private row: DailyDungeonItem | DailyDungeonItem2 | null = null;

  override setData(value: CopyOfDay | null): void {
    super.setData(value);
    if (!value) return;
    const Kind = dailyCopies.get(value[0])?.material ? DailyDungeonItem2 : DailyDungeonItem;
    // The inner view is reused while its kind fits the new copy; otherwise the old one is
    // destroyed first, so that two never overlap.
    if (!(this.row instanceof Kind)) {
      this.row?.destroy();
      this.row = this.addChild(Kind.create<DailyDungeonItem | DailyDungeonItem2>());
    }
    this.row.index = this.index;
    this.row.data = value;
  }
}
