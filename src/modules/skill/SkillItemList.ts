/*
 * Fills a view's icons from the table of skills that a function teaches. Each event in `CHANGES`
 * leads to `updateSkillView`, which pairs rows with icons by position and gives each a fresh
 * `SkillTipInfo`. Level comes from `PlayerModel`, and whether the skill can be paid for from the
 * bag. The same pass notices when the skill noted in `SkillModel` has arrived and celebrates it.
 */
import { GlobalData } from "../../base/GlobalData";
import { getPropCountById } from "../common/costs";
import { getSkillPureIdById } from "../common/itemIds";
import { ACTIVATED, SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { SkillActiveCfg } from "../config/SkillActiveCfg";
import { WindowManager } from "../core/WindowManager";
import { PlayerModel } from "../player/PlayerModel";
import { SkillModel } from "./SkillModel";
import { SkillTipInfo } from "./SkillTipInfo";

const RISEN = "resources/icon/title/font_shengjichenggong.png";
const TIPS = [1010, 1009];
/**
 * The bag counts too, since more or fewer items change which skills can be paid for.
 */
const CHANGES = ["SKILL_INITED", "SKILL_UPDATE", "BAG_UPDATE"] as const;

interface Slot {
  skillInfo: SkillTipInfo | null;
}

/**
 * The skills that a function teaches for items, on the icons of a view:
 *
 *     this.skills.setSkillList([this.skill1, this.skill2, this.skill3]);
 *     this.skills.funcId = 299;
 *     this.skills.title = "宠物技能";
 *     this.skills.init();
 *
 * The view ends it with itself.
 */
export class SkillItemList {
  type = 1;
  funcId = 0;
  title = "";
  private _subKey = 0;
  private slots: readonly Slot[] = [];

  get subKey(): number {
    return this._subKey;
  }

  /**
   * Draws at once, unlike `funcId` and `title`, which are plain fields and show at the next
   * update.
   */
  set subKey(value: number) {
    this._subKey = value;
    this.updateSkillView();
  }

  setSkillList(slots: readonly Slot[]): void {
    this.slots = slots;
  }

  init(): void {
    // Drops earlier listeners first, so a second `init` doesn't subscribe twice.
    this.close();
    for (const change of CHANGES) GlobalData.dispatcher.on(change, this, this.updateSkillView);
    this.updateSkillView();
  }

  close(): void {
    for (const change of CHANGES) GlobalData.dispatcher.off(change, this, this.updateSkillView);
  }

  destroy(): void {
    this.close();
    this.slots = [];
  }

  /** Icons without a skill of their own stay as they are. */
  updateSkillView(): void {
    const rows = SkillActiveCfg.instance.getSkillListCfgByFuncId(this.funcId, this.subKey);
    for (const [i, slot] of this.slots.entries()) {
      const row = rows[i];
      // Rows are matched from the start, so the first icon without one ends the work.
      if (!row) break;
      const info = this.getSkillTipInfo(row.id);
      slot.skillInfo = info;
      // The level check matters: the bag may change before the skill comes, and such an update
      // must not celebrate yet.
      if (info.skill[1] > 0 && row.id === SkillModel.instance.skillIdActive) this.celebrate(info.skill[1]);
    }
  }

  getSkillTipInfo(skillId: number): SkillTipInfo {
    const info = new SkillTipInfo();
    info.type = this.type;
    info.title = this.title;
    info.isActiveByItem = true;
    const skillClass = getSkillPureIdById(skillId);
    // Skills are stored by class, not by full id; one that isn't in the list counts as level 0.
    const level = PlayerModel.instance.skills.find(([known]) => known === skillClass)?.[1] ?? 0;
    // Points are 1 only for an unlearnt skill that can be paid for. With 10 items held, a cost of
    // 10 gives [id, 0, 1] and a cost of 20 gives [id, 0, 0].
    info.skill = [skillId, level, level <= 0 && this.isItemEnough(skillId) ? 1 : 0];
    return info;
  }

  isItemEnough(skillId: number): boolean {
    // No row or no cost yields item 0 and so false: such a skill never beckons.
    const [itemId = 0, needed = 0] = SkillActiveCfg.instance.getSkillById(skillId)?.cost ?? [];
    return itemId > 0 && getPropCountById(itemId) >= needed;
  }

  /** The skill that the player has just paid for has come. */
  private celebrate(level: number): void {
    // Cleared first, so that later updates of the same skill play no second banner.
    SkillModel.instance.skillIdActive = 0;
    const banner = SuccessEffectCtrl.instance;
    banner.play(level === 1 ? ACTIVATED : RISEN, () => banner.play(""));
    for (const tip of TIPS) WindowManager.instance.close(tip);
  }
}
