/*
 * Shows the present and next effect of one sect skill, its level and current limit, and lets it be
 * raised. Subclasses supply the kind, the opening parameter the sect; updateView reads everything
 * else afresh from SixSectsModel, SixSectsCtrl and the config whenever the dialog opens or one of
 * three server events arrives. For the soul skill there is also a way to the level rewards.
 */
import { GlobalData } from "../../base/GlobalData";
import { POWER_SKILL, SixKarmaCfg, SOUL_SKILL } from "../config/SixKarmaCfg";
import { SkillCfg } from "../config/SkillCfg";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { SixSectsCtrl } from "./SixSectsCtrl";
import { SixSectsModel } from "./SixSectsModel";
import { SixSectsSkillUI } from "./ui/SixSectsSkillUI";

/**
 * The id under which feature.ts registers SixSectsLevelRewardAlert.
 */
const LEVEL_REWARDS = 901653;

const titles: Readonly<Record<number, string>> = { [SOUL_SKILL]: "六道魂技", [POWER_SKILL]: "六道之力" };
/** What lets a skill rise. */
const conditions: Readonly<Record<number, string>> = {
  [SOUL_SKILL]: "每穿戴一件该派魂装，可提升一级",
  [POWER_SKILL]: "每穿戴一件红色及以上的该派魂装，可提升一级",
};

/** One of the two skills of a sect; it is opened with the sect. */
export abstract class SixSectsSkillAlert extends SixSectsSkillUI {
  /**
   * Indexes titles and conditions and is sent with the request, so a new kind needs an entry in
   * both tables; without one the texts stay empty.
   */
  protected abstract readonly kind: number;
  private type = 0;

  protected override setOpenParam(type: number | null): void {
    this.type = type ?? 0;
    // Before the dialog is on stage, drawing is left to onOpened; a dialog already shown has to
    // change to the new sect here.
    if (this.displayedInStage) this.updateView();
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const event of ["SIX_DAO_EQUIP_POS_REPLY", "SIX_DAO_EQUIP_POS_NODE_UPDATE", "SIX_DAO_REWARD_REPLY"] as const) {
      this.addAutoListener(dispatcher, event, this, this.updateView);
    }
    this.addAutoListener(this.btnUpgrade, "click", this, this.upgrade);
    this.addAutoListener(this.btnReward, "click", this, this.openRewards);
  }

  override onOpened(): void {
    super.onOpened();
    this.updateView();
  }

  private updateView(): void {
    const { type, kind } = this;
    const model = SixSectsModel.instance;
    const level = model.getSkillLevelBySkillType(type, kind);
    // A level without a suit row is looked up as skill 0. A missing result for now is shown as not
    // learned yet, one for next as the highest level.
    const skillAt = (at: number) =>
      SkillCfg.instance.getCfgById(SixKarmaCfg.instance.getCfgSuitLevel(type, kind, at)?.skill ?? 0);
    const [now, next] = [skillAt(level), skillAt(level + 1)];
    // At level 0 the name and icon can come from level 1, so that an unlearned skill still has a
    // face, in grey.
    const shown = now ?? next;
    this.titleTxt.text = titles[kind] ?? "";
    this.iconImg.skin = `resources/icon/skill/${shown?.icon}.png`;
    this.iconImg.gray = level === 0;
    this.nameTxt.text = `${SixKarmaCfg.instance.getEquipTabName(type)}·${shown?.name ?? ""}`;
    this.levelTxt.text = `等级：${level}　当前上限：${model.getSkillCurMaxLevelBySkillType(type, kind)}`;
    this.nowTxt.text = now?.des ?? "尚未领悟";
    this.nextTxt.text = next?.des ?? "已达最高等级";
    this.hintTopTxt.text = next ? (conditions[kind] ?? "") : "";
    this.btnUpgrade.visible = !!next;
    const canRaise = SixSectsCtrl.instance.canRaiseSkill(type, kind);
    this.btnUpgrade.gray = !canRaise;
    this.upgradeRp.visible = canRaise;
    // The reward dialog leads back to the soul skill dialog, so just that kind offers it.
    this.btnReward.visible = kind === SOUL_SKILL;
    this.rewardRp.visible = SixSectsCtrl.instance.checkLevelRewardRp();
    this.arrange();
  }

  /** A button that is alone stands in the middle. */
  private arrange(): void {
    const shown = [this.btnReward, this.btnUpgrade].filter(({ visible }) => visible);
    // Two buttons stand at 110 and 360, the rewards on the left; a single one stands at 235.
    for (const [i, button] of shown.entries()) button.x = shown.length === 1 ? 235 : 110 + i * 250;
  }

  private upgrade(): void {
    const { type, kind } = this;
    // The grey button still takes clicks, so the check is repeated here and a refusal names the
    // condition.
    if (SixSectsCtrl.instance.canRaiseSkill(type, kind)) SixSectsCtrl.instance.reqSixdaoSkillUpLv(type, kind);
    else SystemNoticeManager.instance.addNotice(conditions[kind] ?? "", true);
  }

  private openRewards(): void {
    this.close();
    // The sect goes along so that the reward dialog can reopen this one with it when closed.
    WindowManager.instance.openDialog(LEVEL_REWARDS, this.type);
  }
}
