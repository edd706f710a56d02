/*
 * Makes the item slot round by masking the icon and using a round frame. The base class sets its
 * square frame whenever an item or null is drawn, so the round one is put on after each such call,
 * and once at the start for the empty slot. The prize mark is independent of the item and stays
 * until it is switched off.
 */
import { Image } from "../../engine/ui/Image";
import { setHeadIconMask } from "../common/heads";
import { getItemQualityById } from "../common/items";
import { getIconQualityBGRound } from "../common/qualityPictures";
import type { ItemRecord } from "../player/messages";
import { BaseItem } from "./BaseItem";

/**
 * The mask reaches from 10 to 90 in both directions of the icon's square of 100.
 */
const [MIDDLE, RADIUS] = [50, 40];

/** A round item slot, as wheels and medallions have it. */
export class CircularBaseItem extends BaseItem {
  private prizeImg: Image | null = null;

  protected override initialize(): void {
    super.initialize();
    setHeadIconMask(this._icon, MIDDLE, MIDDLE, RADIUS);
    this.showFrame(null);
  }

  /** Marks one of the great prizes. */
  setShowBigPrize(on: boolean): void {
    // Nothing is made just to be hidden.
    if (!on && !this.prizeImg) return;
    this.prizeImg ??= this.addChild(prizeMark());
    this.prizeImg.visible = on;
  }

  protected override setDataSource(item: ItemRecord | null): void {
    super.setDataSource(item);
    this.showFrame(item);
  }

  private showFrame(item: ItemRecord | null): void {
    this._qualityBg.skin = getIconQualityBGRound(item ? getItemQualityById(item[0]) : 0);
  }
}

function prizeMark(): Image {
  const mark = new Image();
  mark.skin = "common/img_draw_dajiang.png";
  mark.pos(18, -12).size(64, 32);
  mark.mouseEnabled = false;
  return mark;
}
