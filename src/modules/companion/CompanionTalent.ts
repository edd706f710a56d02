/*
 * Draws the talent tree of the chosen position, tells how many points are left and offers to reset
 * that position. The head group drives it: each choice runs updateViewData, which turns the slots
 * of that position into places for the tree. The object from owner links the talents to the model,
 * which knows levels, costs and obstacles, and to the controller, which raises them. Opening draws
 * what the model holds and then calls getTalent; the talents event draws again.
 */
import { GlobalData } from "../../base/GlobalData";
import { alert, type CancelInfo, ruleHelp } from "../common/alerts";
import { getIconById } from "../common/items";
import { PARTNER_TYPES } from "../common/partnerTypes";
import { BlendCfg } from "../config/BlendCfg";
import type { CompanionTalent as Row } from "../config/CompanionCfg";
import { talentTip } from "../growthDialogs/liveTips";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { CompanionCtrl } from "./CompanionCtrl";
import { plainHeads } from "./heads";
import { type TalentOwner, talentPlaces } from "./talentPlaces";
import { CompanionTalentUI } from "./ui/CompanionTalentUI";

const RULES = 20066;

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
      // setData calls this at once for the current head, while isNew is still false, so new data
      // redraws the tree without moving it. Later choices find isNew true and call scrollTo.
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
    // Positions count from 1 and the list from 0. A position without talents gives an empty tree.
    const slots = cfg.talentArr[type - 1] ?? [];
    this.tree.showTalents(talentPlaces(this.owner, slots));
    talentTip.refresh();
    // The first slot's first level tells which item serves as points, so the text relies on a
    // position's talents sharing one kind of point.
    const [point = 0] = cfg.getTalentCfg(slots[0] ?? 0, 1)?.costItemId ?? [];
    const points = this.ctrl.model.getPetTalentPoint(point);
    this.pointTxt.text = `${PARTNER_TYPES[type - 1]}天赋点:${points}`;
  }

  private levelOf(slotId: number): number {
    return this.ctrl.model.talents.get(slotId)?.level ?? 0;
  }

  private get owner(): TalentOwner<Row> {
    const { ctrl } = this;
    const { model } = ctrl;
    return {
      rowOf: (slotId, level) => model.cfg.getTalentCfg(slotId, level),
      topOf: (slotId) => model.cfg.getTopTalentLevel(slotId),
      levelOf: (slotId) => this.levelOf(slotId),
      obstacleOf: (slotId) => model.checkCanUpTalent(slotId),
      pointsFor: ({ costItemId: [point = 0, needed = 0] }) => [model.getPetTalentPoint(point), needed],
      raise: (slotId) => ctrl.upTalkent(slotId),
    };
  }

  private onTalentUpHandler(code: number): void {
    if (code === 0) SystemNoticeManager.instance.addNotice("升级成功");
  }

  private resetTalentHandler(): void {
    const { model } = this.ctrl;
    const type = this.headGroup.curSelectIndex;
    // One slot above level 0 is enough to ask; otherwise the player gets a notice and no question.
    if (!(model.cfg.talentArr[type - 1] ?? []).some((slotId) => this.levelOf(slotId) > 0)) {
      SystemNoticeManager.instance.addNotice("当前没有可重置的天赋", true);
      return;
    }
    const [itemId = 0, count = 0] = BlendCfg.instance.getIntParam(model.kind.resetCost) ?? [];
    const icon = `<img src='${getIconById(itemId)}' width='40' height='40'/>`;
    // The position was read before the question opens, so the answer resets that one even if
    // another head is chosen meanwhile.
    const reset = [() => this.ctrl.resetTalkent(type)] as const;
    alert("提示", `是否花费${count}${icon}重置该天赋技能?`, reset, this.cancelInfo);
  }
}
