/*
 * Wraps a list of four columns in a drawn line, so that a shop's outer list can scroll by whole
 * lines.
 */
import { List } from "../../engine/ui/List";
import { DrawLine } from "../draw/DrawLine";
import { StoreItem } from "./StoreItem";
import type { Ware } from "./wares";

export const LINE_HEIGHT = 260;
/**
 * `ShopPage` cuts its wares by this same number, so each slice fills one row; the last may be
 * shorter.
 */
export const WARES_A_LINE = 4;

/** Four wares side by side on the counter. */
export class StoreLine extends DrawLine {
  private readonly list = new List();

  protected override initialize(): void {
    super.initialize();
    this.height = LINE_HEIGHT;
    this.bgImg.y = 95;
    this.list.pos(23, 20);
    this.list.size(636, 231);
    this.list.repeatX = WARES_A_LINE;
    this.list.cell = StoreItem;
    this.addChild(this.list);
  }

  override setData(wares: readonly Ware[] | null): void {
    super.setData(wares);
    this.list.array = wares;
  }
}
