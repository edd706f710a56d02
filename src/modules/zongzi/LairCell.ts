/*
 * Draws a boss's head, name and map type in a frame and hides the marks. Subclasses call setData
 * first and then switch on the marks they need, so the order matters.
 */
import { SceneModel } from "../../game/scene/SceneModel";
import { fitLine } from "../common/fitLine";
import { getMonsterIconByID } from "../common/heads";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { type BossOfLayer, ChaoXueBossItemUI } from "./ui/ChaoXueBossItemUI";

const NAME_ROOM = 160;

/** A boss in a frame. Without more being said it carries no marks. */
export class LairCell extends ChaoXueBossItemUI {
  override setData(row: BossOfLayer | null): void {
    super.setData(row);
    // An empty row or a boss without a config leaves the frame as it was.
    const look = row && MonsterResCfg.instance.getCfgById(row.occ);
    if (!look) return;
    this.iconImg.skin = getMonsterIconByID(look.icon);
    fitLine(this.nameTxt, look.name, NAME_ROOM, 20);
    SceneModel.instance.setImgMapType(this.imgMapType, row.mapId);
    this.lvImg.visible = this.zbImg.visible = this.gzImg.visible = this.img_sj_bg.visible = false;
  }

  override setSelected(on: boolean): void {
    super.setSelected(on);
    // An empty cell never shows the selection frame.
    this.selectedImg.visible = on && this.data !== null;
  }

  protected setOpen(isOpen: boolean): void {
    this.grayImg.visible = !isOpen;
    // A locked cell is covered in gray and can't be selected either.
    this.selectEnable = isOpen;
  }
}
