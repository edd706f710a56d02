/*
 * Adapts the shared rank page to the spirit companion by supplying its ids, its skin and its cost
 * rule, and leaves the rest to RideRankPanel. Replies about the rank and news of the whole
 * companion go through updateRank, while a changed skin only changes the figure. The check button
 * holds a setting that RenameModel keeps under the companion's id, so the page reads it from there
 * and stores no copy.
 */
import { GlobalData } from "../../base/GlobalData";
import { STAR_GAINED, SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { WindowManager } from "../core/WindowManager";
import { RenameCtrl } from "../rename/RenameCtrl";
import { RenameModel } from "../rename/RenameModel";
import type { GrowthModel, RankRow } from "../ride/GrowthModel";
import { STARS_OF_RANK } from "../ride/growth";
import { type StarCost, singleUse } from "../ride/rank/RankCost";
import { RideRankPanel } from "../ride/rank/RideRankPanel";
import { TalentComp } from "../talent/TalentComp";
import { companion } from "./companion";
import { PsychicModel } from "./PsychicModel";

const ATTRIBUTES = 510;
/** The kind of packs that it offers, and where. */
const TALENTS = 3;
const TALENTS_AT = [24, 534] as const;

/** How the spirit companion rises. */
export class PsychicRankPanel extends RideRankPanel {
  protected readonly system = companion;

  protected override initialize(): void {
    super.initialize();
    this.btnNotShowRp.label = "自动通灵";
    const talents = TalentComp.create();
    talents.pos(...TALENTS_AT);
    talents.init(TALENTS);
    this.addChild(talents);
    this.regGuideSpr(16, this.conUpGrade.onekeyBtn);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "PSYCHIC_RANK_REPLY", this, this.updateRank);
    this.addAutoListener(dispatcher, "PSYCHIC_INFO", this, this.updateRank);
    this.addAutoListener(dispatcher, "PSYCHIC_CHANGE_SKIN_REPLY", this, this.showCompanion);
  }

  override onOpened(): void {
    super.onOpened();
    this.btnRank.visible = false;
    this.showCompanion();
  }

  override updateRank(): void {
    super.updateRank();
    // Follows the base update, so that a companion without any power offers no button for its
    // total attributes.
    this.compPower.setShowBtnAtt(PsychicModel.instance.fighting > 0);
  }

  protected override showAttributes(): void {
    WindowManager.instance.openDialog(ATTRIBUTES, ["通灵总属性", PsychicModel.instance._attr, true]);
  }

  /** It shows itself in its skin. */
  protected override lookOf(): number {
    return PsychicModel.instance.modelIdUI;
  }

  private showCompanion(): void {
    this.selectShowModel(this.lookOf());
  }

  /** One key lights as soon as there is an item for each use, however many a use takes. */
  protected override costOf(_model: GrowthModel, row: RankRow, blessing: number): StarCost {
    return singleUse(row, blessing, 1);
  }

  protected override celebrateRank(star: number): void {
    // Only a star that completes a rank gets the base celebration. If a rank had 10 stars, star 20
    // would get it and star 21 just the short star effect.
    if (star % STARS_OF_RANK === 0) super.celebrateRank(star);
    else SuccessEffectCtrl.instance.play(STAR_GAINED);
  }

  /**
   * Replaces the base effect with nothing, so a critical gain passes without one on this page.
   */
  protected override showCritEffect(): void {}

  // ---- whether it comes by itself

  protected override showSettings(): void {
    super.showSettings();
    // Any stored value above 0 ticks the button. The id has to be the one that switchRedPoint
    // writes to, or the tick would show another setting.
    this.btnNotShowRp.selected = RenameModel.instance.getSettingInfoByID(this.system.settingRpID) > 0;
  }

  protected override switchRedPoint(): void {
    RenameCtrl.instance.getSettingSetReq(this.system.settingRpID, this.btnNotShowRp.selected ? 1 : 0);
  }
}
