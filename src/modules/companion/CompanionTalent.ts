import { GlobalData } from "../../base/GlobalData";
import { alert, type CancelInfo, ruleHelp } from "../common/alerts";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getIconById } from "../common/items";
import { PARTNER_TYPES } from "../common/partnerTypes";
import { BlendCfg } from "../config/BlendCfg";
import type { CompanionTalent as Row } from "../config/CompanionCfg";
import { SkillCfg } from "../config/SkillCfg";
import { type Talent, talentTip } from "../growthDialogs/liveTips";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { CompanionCtrl } from "./CompanionCtrl";
import { Obstacle } from "./CompanionModel";
import { plainHeads } from "./heads";
import type { TalentNodeVO, TreePlace } from "./TalentTree";
import { CompanionTalentUI } from "./ui/CompanionTalentUI";

const RULES = 20066;
const [GOOD, BAD, PLAIN] = ["#16ba17", "#ef432c", "#ffffff"];

/** The talents of a position as a tree; they cost points that stars bring. */
export abstract class CompanionTalent extends CompanionTalentUI {
  protected abstract get ctrl(): CompanionCtrl;
  /** What else than a yes the question before a reset offers. */
  protected readonly cancelInfo: CancelInfo | null = null;

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { events } = this.ctrl.model.kind;
    this.addAutoListener(GlobalData.dispatcher, events.talents, this, this.refreshGroupData);
    this.addAutoListener(GlobalData.dispatcher, events.talentRaised, this, this.onTalentUpHandler);
    this.addAutoListener(this.btnRefresh, "click", this, this.resetTalentHandler);
    this.addAutoListener(this.btnDetail, "click", this, () => ruleHelp(RULES));
  }

  override onOpened(): void {
    super.onOpened();
    this.refreshGroupData();
    this.ctrl.getTalent();
  }

  /** The heads draw the tree of the one that is chosen. */
  private refreshGroupData(): void {
    let isNew = false;
    this.headGroup.setData({
      headVOList: plainHeads(this.ctrl.model.kind.redPoints.talent),
      selectIndexFuc: (type) => {
        this.updateViewData(type);
        if (isNew) this.tree.scrollTo();
      },
    });
    // What follows are the player's own choices.
    isNew = true;
  }

  private updateViewData(type: number): void {
    const { cfg } = this.ctrl.model;
    this.bg.skin = `partner_talent/bg_tianfu_${type}.png`;
    const rows = (cfg.talentArr[type - 1] ?? []).flatMap((slotId) => this.shownRow(slotId) ?? []);
    this.tree.showTalents(rows.flatMap((row) => this.placeOf(row) ?? []));
    talentTip.refresh();
    const points = this.ctrl.model.getPetTalentPoint(rows[0]?.costItemId[0] ?? 0);
    this.pointTxt.text = `${PARTNER_TYPES[type - 1]}天赋点:${points}`;
  }

  private levelOf(slotId: number): number {
    return this.ctrl.model.talents.get(slotId)?.level ?? 0;
  }

  /** That of the level; what isn't learnt shows its first one. */
  private shownRow(slotId: number): Row | null {
    return this.ctrl.model.cfg.getTalentCfg(slotId, this.levelOf(slotId) || 1);
  }

  private placeOf(row: Row): TreePlace | null {
    const { slotId, column, reqId } = row;
    const node = this.getTalentItemData(row);
    return node && { ...{ slotId, row: row.row, column, reqId }, isLearnt: this.levelOf(slotId) > 0, node };
  }

  /** Nothing for a talent whose skill no table knows. */
  private getTalentItemData({ slotId, skill, type }: Row): TalentNodeVO | null {
    const { model } = this.ctrl;
    const [skillID = 0] = skill;
    if (!SkillCfg.instance.getCfgById(skillID)) {
      console.error(`天赋所对应的技能不存在,技能ID:${skillID}`);
      return null;
    }
    const level = this.levelOf(slotId);
    return {
      skillID,
      showGray: level === 0,
      level: `${level}/${model.cfg.getTopTalentLevel(slotId)}`,
      type,
      showRedDot: model.checkCanUpTalent(slotId) === Obstacle.none,
      tipVO: () => this.tipOf(slotId),
    };
  }

  private tipOf(slotId: number): Talent | null {
    const row = this.shownRow(slotId);
    const level = this.levelOf(slotId);
    if (!row) return null;
    return {
      skill: row.skill[0] ?? 0,
      level,
      condition: this.conditionOf(row, this.ctrl.model.cfg.getTalentCfg(slotId, level + 1)),
      isFull: this.ctrl.model.checkCanUpTalent(slotId) === Obstacle.top,
      activateOrUp: () => this.ctrl.upTalkent(slotId),
    };
  }

  /** What has to be learnt before, and the points that it takes. */
  private conditionOf({ reqId }: Row, next: Row | null): string {
    if (!next || reqId === 0) return "";
    const { model } = this.ctrl;
    const [skillId = 0] = model.cfg.getTalentCfg(reqId, next.reqLevel)?.skill ?? [];
    const required = SkillCfg.instance.getCfgById(skillId);
    if (!required) {
      console.error(`天赋所对应的技能不存在,技能ID:${skillId}`);
      return "";
    }
    const level = this.levelOf(reqId);
    const [point = 0, needed = 0] = next.costItemId;
    const held = model.getPetTalentPoint(point);
    const isLearnt = level > 0 && level >= next.reqLevel;
    return [
      formatHtmlStrByColor(PLAIN, `前置条件：${required.name}`),
      formatHtmlStrByColor(isLearnt ? GOOD : BAD, `（${Math.min(level, next.reqLevel)}/${next.reqLevel}）`),
      "<br/><br/>",
      formatHtmlStrByColor(PLAIN, "需要天赋："),
      formatHtmlStrByColor(held >= needed ? GOOD : BAD, `${held}/${needed}`),
    ].join("");
  }

  private onTalentUpHandler(code: number): void {
    if (code === 0) SystemNoticeManager.instance.addNotice("升级成功");
  }

  private resetTalentHandler(): void {
    const { model } = this.ctrl;
    const type = this.headGroup.curSelectIndex;
    if (!(model.cfg.talentArr[type - 1] ?? []).some((slotId) => this.levelOf(slotId) > 0)) {
      SystemNoticeManager.instance.addNotice("当前没有可重置的天赋", true);
      return;
    }
    const [itemId = 0, count = 0] = BlendCfg.instance.getIntParam(model.kind.resetCost) ?? [];
    const icon = `<img src='${getIconById(itemId)}' width='40' height='40'/>`;
    const reset = [() => this.ctrl.resetTalkent(type)] as const;
    alert("提示", `是否花费${count}${icon}重置该天赋技能?`, reset, this.cancelInfo);
  }
}
