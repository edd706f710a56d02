/*
 * Draws one row made by rowsFor in advancing.ts: a piece with its sect and role pictures and marks
 * for worn, chosen and locked. It decides nothing about the choice itself and takes slot and lock
 * as given.
 */
import { getSixItemClassById, getSixItemTypeById } from "../common/itemIds";
import { SixKarmaCfg } from "../config/SixKarmaCfg";
import { PlayerModel } from "../player/PlayerModel";
import { sectPicture } from "./sectPicture";
import { type Advancing, SixSectsUpItemUI } from "./ui/SixSectsUpItemUI";

const PARTS = [1, 2, 3, 4, 5, 6, 7, 8];
/** Attack, defence and two kinds of support. */
const ROLES = [
  "immortal/icon_partner_gongji.png",
  "immortal/icon_partner_fangyu.png",
  "immortal/icon_partner_fuzhu.png",
  "immortal/icon_partner_fuzhu.png",
];

/** A piece in the list of those that can advance. */
export class SixSectsUpItem extends SixSectsUpItemUI {
  protected override initialize(): void {
    super.initialize();
    this.item.needTip = false;
  }

  override setData(row: Advancing | null): void {
    super.setData(row);
    if (!row) return;
    const [itemId, count, slot, isLocked] = row;
    this.item.dataSource = [itemId, count, 0, null];
    this.typeImg.skin = sectPicture(SixKarmaCfg.instance.getEquipTabTitle(getSixItemTypeById(itemId)));
    // Classes count from 1 and the pictures from 0; a class outside 1 to 4 leaves the picture
    // empty.
    this.classImg.skin = ROLES[getSixItemClassById(itemId) - 1] ?? "";
    // Compares item ids, so each piece of the same id as a worn one gets the mark.
    this.wearImg.visible = PARTS.some((part) => PlayerModel.instance.getEquipByPart(part)?.[0] === itemId);
    // Slot 0 holds the piece that advances and counts as chosen; -1 means not chosen.
    this.chosenImg.visible = slot >= 0;
    this.lockImg.visible = isLocked;
    // rowsFor never locks a chosen piece, so it can still be tapped to take it out.
    this.selectEnable = !isLocked;
  }
}
