import { GuTongJingModel } from "../gutongjing/GuTongJingModel";
import type { Finalist } from "./messages";
import { LadderFinalHeadGroupUI } from "./ui/LadderFinalHeadGroupUI";

export type HeadCard = readonly [player: Finalist | null, camp: number, zone: number];

/** One of the four who stand in the final, or his free place. */
export class LadderFinalHeadGroup extends LadderFinalHeadGroupUI {
  show([player, camp, zone]: HeadCard): void {
    this.objCurGroup.visible = false;
    this.txtTitle.text = `${GuTongJingModel.instance.getCrossNameByCrossID(zone, camp)}阵营`;
    this.txtName.text = "虚位以待";
    this.iconHeadBG.visible = player === null;
    this.compHead.visible = player !== null;
    this.compHead.showVip(false);
    if (!player) return;
    const [, , look] = player;
    this.txtName.text = look[5];
    this.compHead.setHeadIcon(look[23], look[1]);
    this.compHead.setHeadBg(look[24]);
  }
}
