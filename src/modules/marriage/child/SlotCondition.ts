import { BornModel } from "../../born/BornModel";
import { DataCfg } from "../../config/DataCfg";
import { SlotConditionUI } from "./ui/SlotConditionUI";

/** What one digit adds to the badge before it. */
const [BADGE, DIGIT] = [96, 24];

/** What opens a place in battle: a rebirth that the player hasn't come to yet, or else an SVIP level. */
export class SlotCondition extends SlotConditionUI {
  show(slot: number): void {
    const { eraLevel = 0, vipLevel = 0 } = DataCfg.getCfgById("marriage_child_pos", slot) ?? {};
    const isBefore = eraLevel > 0 && BornModel.instance.lv < eraLevel;
    this.eraTxt.text = isBefore ? `${Math.floor(eraLevel / 100)}转${eraLevel % 100}阶` : "";
    this.svipBox.visible = !isBefore;
    this.svipClip.value = vipLevel;
    const width = (BADGE + `${vipLevel}`.length * DIGIT) * this.svipBox.scaleX;
    this.svipBox.x = (this.width - width) / 2;
  }
}
