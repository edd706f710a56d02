/*
 * Draws one beast slot in one of three states: locked, open without a beast, or held by a beast
 * with its picture, quality and name. Setting data reads the slot from BeastCtrl and the opening
 * condition from the beast_position table, then refreshes the red dot, which RED_POINT events
 * refresh as well.
 */
import { GlobalData } from "../../base/GlobalData";
import { getColorByQuality } from "../common/colours";
import { numToUpperCase } from "../common/numbers";
import { getBgByQuality } from "../common/qualityPictures";
import { DataCfg } from "../config/DataCfg";
import { BeastCtrl } from "./BeastCtrl";
import { beastPicture } from "./beastPicture";
import { beastOf } from "./beastRules";
import { BeastSlotItemUI } from "./ui/BeastSlotItemUI";

const PLAIN = "#ffffff";

/** A slot with the beast that fights in it. */
export class BeastSlotItem extends BeastSlotItemUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RED_POINT", this, this.showDot);
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.selectImg.visible = value;
  }

  override setData(slotId: number | null): void {
    super.setData(slotId);
    const slot = BeastCtrl.instance.getBeastSlotByID(slotId ?? 0);
    const beast = beastOf(slot?.[2] ?? 0);
    // The fifth field is looked up as a beast id, and that beast's riseStage is the stage shown.
    // Without a match it is 0, which hides the level badge.
    const stage = beastOf(slot?.[4] ?? 0)?.riseStage ?? 0;
    this.qualityImg.visible = this.iconImg.visible = this.gradeItem.visible = this.battleImg.visible = !!beast;
    // No slot record means locked; a record without a beast shows conditionTxt instead.
    this.lockImg.visible = this.unBattleTxt.visible = !slot;
    this.conditionTxt.visible = !!slot && !beast;
    this.levelBg.visible = this.levelTxt.visible = stage > 0;
    this.levelTxt.text = `${stage}阶`;
    this.nameTxt.text = beast?.name ?? `神兽位${numToUpperCase(slotId ?? 0)}`;
    this.nameTxt.color = beast ? getColorByQuality(beast.quality) : PLAIN;
    if (beast) {
      this.qualityImg.skin = getBgByQuality(beast.quality);
      this.iconImg.skin = beastPicture(beast.img);
      this.gradeItem.showEffectLv(beast.quality);
    }
    const era = DataCfg.getCfgById("beast_position", slotId ?? 0)?.eraLimit ?? 0;
    this.unBattleTxt.text = era > 0 ? `${numToUpperCase(era)}转开启` : "未开启";
    this.showDot();
  }

  private showDot(): void {
    const ctrl = BeastCtrl.instance;
    const hints = [
      ctrl.beastEquipUpgradeRedData,
      ctrl.beastEquipWearRedData,
      ctrl.beastBattleRedData,
      ctrl.beastJuexingRedData,
      ctrl.beastUnlockRedData,
    ];
    // The test is for the key, whatever its value, so an entry must be absent to count as no hint.
    this.redDot.visible = hints.some((hint) => (this.data ?? 0) in hint);
  }
}
