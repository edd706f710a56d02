import { SceneModel } from "../../game/scene/SceneModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { type BossLayer, ShijieBossItemUI } from "./ui/ShijieBossItemUI";

/** How a layer stands to the player. */
export interface LayerLook {
  /** The pictures that name it: as it lies there, and chosen. */
  readonly name: string;
  readonly chosenName: string;
  readonly isOpen: boolean;
  /** What is said to those who tap it in vain; nothing to those who have left it behind. */
  readonly lock: string;
}

/** A layer of bosses that is open, or not yet, or not any more. */
export class LayerCell extends ShijieBossItemUI {
  private lock = "";

  protected lookOf(_row: BossLayer): LayerLook {
    throw new Error("nobody says what the layer looks like");
  }

  override setData(row: BossLayer | null): void {
    super.setData(row);
    if (!row) return;
    const { name, chosenName, isOpen, lock } = this.lookOf(row);
    this.icon_jieshu.skin = this.icon_jieshu_hui.skin = name;
    this.icon_jieshu_huang.skin = chosenName;
    this.grayImg.visible = !isOpen;
    this.selectEnable = isOpen;
    this.lock = lock;
    SceneModel.instance.setImgMapType(this.imgMapType, row.mapId);
    this.imgMapType.gray = !isOpen;
  }

  override setSelected(on: boolean): void {
    super.setSelected(on);
    this.selectedImg.visible = on;
  }

  override clickHandler(): void {
    super.clickHandler();
    if (this.lock) SystemNoticeManager.instance.addNotice(this.lock, true);
  }
}
