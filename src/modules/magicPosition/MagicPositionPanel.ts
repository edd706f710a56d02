/*
 * Two fields, page and rankId, decide what is on show. Opening, a higher rank, a waiting reward or
 * an arrow sets them, and draw then rebuilds arrows, bar, salary and award from them and the
 * model. While drawing, the panel keeps the salary rank and the reward on offer, and the tap
 * handlers check these against the model again before they ask the controller for anything. Tasks
 * are shown apart from draw, because their list keeps its old rows as long as the notice manager
 * holds the event.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { Easing, Tween } from "../../engine/time/Tween";
import { Image } from "../../engine/ui/Image";
import type { AttrPair } from "../../utils/attr/attributes";
import { openBagItemTip } from "../bag/BagUtil";
import { AttrUtil } from "../common/AttrUtil";
import { type GroupLine, showAttrGroups } from "../common/attrGroups";
import { CustomClip } from "../common/CustomClip";
import { creatEff } from "../common/creatEff";
import { getIconById, setItemIcon } from "../common/items";
import { XianweiRiseCfg } from "../config/XianweiRiseCfg";
import { ItemRenderNoticeManager } from "../widgets/ItemRenderNoticeManager";
import { MagicPositionCtrl } from "./MagicPositionCtrl";
import { MagicPositionItem } from "./MagicPositionItem";
import { MagicPositionModel, pageOf, pageOfAward } from "./MagicPositionModel";
import { CLAIMABLE, CLAIMED } from "./messages";
import { PRESTIGE } from "./prestige";
import { MagicPositionViewUI, type RankCellUI } from "./ui/MagicPositionViewUI";

type Rank = RowOf<"position_rise">;

const LAST_LIGHT = 15;
const STEPS = [1, 2, 3, 4] as const;
/**
 * Added to ten times the page it gives the rank that a turned page opens on: page 10 leads to 104.
 */
const LAST_STEP = 4;
/** Between two ranks on the bar. */
const NODE_GAP = 122;
const FIRST_RANK = 101;
const GAIN = "#16ba17";
const [FLYING, FLY_MS] = [56, 500];

/** The ladder of ranks, a stage at a time, with its salary, its rewards and what a day asks for more prestige. */
export class MagicPositionPanel extends MagicPositionViewUI {
  private readonly salaryLight = creatEff(null, "btnLight", LAST_LIGHT);
  private readonly awardLight = CustomClip.createClip("qlfhAward", null, false);
  /**
   * Page and rank belong together: whoever changes one sets the other too, since draw takes the
   * ladder from the page and the name, picture and attributes from the rank.
   */
  private page = 0;
  private rankId = 0;
  private salaryRank = FIRST_RANK;
  /**
   * What the reward picture offers now, or null when no row or item was found. Written by
   * drawAward, read by claimAward.
   */
  private award: { readonly item: readonly [itemId: number, count: number]; readonly rankId: number } | null = null;
  private attrs: readonly AttrPair[] = [];
  /**
   * Null when no further rank exists, and then the attribute dialog leaves out its second group.
   */
  private nextAttrs: readonly AttrPair[] | null = null;

  protected override initialize(): void {
    super.initialize();
    this.list.itemRender = MagicPositionItem;
    this.list.spaceY = 6;
    // The handler gets just a cell and its index, so drawRank looks the row up in ranks again;
    // both must go by the same page.
    this.listStage.renderHandler = (cell: RankCellUI, index) => this.drawRank(cell, index);
    this.salaryLight.pos(-5, -9).scale(0.7, 0.9);
    this.salaryLight.mouseEnabled = this.awardLight.mouseEnabled = false;
    this.getBtn.addChild(this.salaryLight);
    this.awardLight.pos(-79, -79);
    this.showAward.addChild(this.awardLight);
    this.compPower.setAttCallBack(() => this.showAttributes());
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "MAGIC_POSITION_UPDATE", this, this.update);
    this.addAutoListener(dispatcher, "MAGIC_POSITION_TASK_UPDATE", this, this.showTasks);
    // Draws only when the jump has really changed the page.
    this.addAutoListener(dispatcher, "MAGIC_POSITION_JUMP", this, () => this.jump() && this.draw());
    this.addAutoListener(this.leftBtn, "click", this, () => this.turn(-10));
    this.addAutoListener(this.rightBtn, "click", this, () => this.turn(10));
    this.addAutoListener(this.getBtn, "click", this, this.claimSalary);
    this.addAutoListener(this.showAward, "click", this, this.claimAward);
  }

  override onOpened(): void {
    super.onOpened();
    // The own rank comes first because jump compares its target with the current page and may
    // replace it. Drawing waits until both fields are settled.
    this.showOwnRank();
    this.jump();
    this.showPower();
    this.showTasks();
    this.list.scrollTo(0);
    this.draw();
  }

  protected override onCloseed(): void {
    ItemRenderNoticeManager.instance.stop();
    this.salaryLight.stop();
    this.awardLight.stop();
    super.onCloseed();
  }

  private update(): void {
    this.showPower();
    // Without a higher rank the page stays where the player has turned to, so a claim doesn't
    // throw him back to his own stage.
    if (MagicPositionModel.Instance.isLevelUp) this.showOwnRank();
    this.draw();
    this.showTasks();
  }

  private showOwnRank(): void {
    this.rankId = MagicPositionModel.Instance.position;
    this.page = pageOf(this.rankId);
  }

  /** Goes to the page of the first reward that waits; answers whether that is another one. */
  private jump(): boolean {
    const waiting = MagicPositionModel.Instance._award.find(([, state]) => state === CLAIMABLE);
    // The reward of rank 101 would belong to page 0, which doesn't exist; the check below refuses
    // it just as it refuses "nothing waits".
    const page = waiting ? pageOfAward(waiting[0]) : 0;
    if (page <= 0 || page === this.page) return false;
    this.page = page;
    this.rankId = page * 10 + LAST_STEP;
    return true;
  }

  private turn(by: number): void {
    this.page = stageAt(this.page, by);
    const { position } = MagicPositionModel.Instance;
    // On the player's own page his own rank is shown, elsewhere the last one: from rank 203 a turn
    // back to page 10 shows 104.
    this.rankId = this.page === pageOf(position) ? position : this.page * 10 + LAST_STEP;
    this.draw();
  }

  private showPower(): void {
    const { position } = MagicPositionModel.Instance;
    this.compPower.setValue(XianweiRiseCfg.instance.getCfgById(position)?.fight ?? 0);
  }

  // ---- the page

  private get ranks(): Rank[] {
    // Built anew at each read from the current page. A step without a row is dropped, so the array
    // can be shorter than four.
    return STEPS.flatMap((step) => XianweiRiseCfg.instance.getCfgById(this.page * 10 + step) ?? []);
  }

  private draw(): void {
    const row = XianweiRiseCfg.instance.getCfgById(this.rankId);
    // Without a row for the rank, everything stays as it was drawn before.
    if (!row) return;
    this.listStage.array = this.ranks;
    this.drawArrows();
    this.positionName.skin = `resources/icon/position/${row.panelPic}.png`;
    this.positionText.text = row.name;
    this.attrs = row.attrs;
    const next = this.rankId < XianweiRiseCfg.instance.maxLv ? this.nextOf(this.rankId) : null;
    this.nextAttrs = next?.attrs ?? null;
    // Comes after drawArrows and overrides its choice for the right arrow: the highest rank hides
    // it, another rank with a successor shows it.
    if (this.rankId >= XianweiRiseCfg.instance.maxLv) this.rightBtn.visible = false;
    else if (next) this.rightBtn.visible = true;
    this.drawProgress();
    this.drawSalary();
    this.drawAward();
  }

  private nextOf(rankId: number): Rank | null {
    return XianweiRiseCfg.instance.getXianweiRiseByLevel(rankId, 1);
  }

  private drawRank(cell: RankCellUI, index: number): void {
    const row = this.ranks[index];
    if (!row) return;
    // Strictly more than the rank before asks for: with 200 prestige and steps of 100, rank 102 is
    // lit and 103 is not.
    const isReached = MagicPositionModel.Instance.haveNum > thresholdBefore(row.id);
    cell.nameTxt.text = row.name;
    cell.nameTxt.color = isReached ? "#ffd592" : "#b8bfc9";
    cell.seleImg.visible = isReached;
  }

  private drawArrows(): void {
    const { minLvStage, maxLvStage } = XianweiRiseCfg.instance;
    const isFirst = this.page === minLvStage;
    const isLast = this.page === maxLvStage;
    // The stage right after the player's own is as far as he can look ahead; there the right arrow
    // is disabled, unless it is the first or last stage.
    const isAhead = this.page === stageAt(pageOf(MagicPositionModel.Instance.position), 10);
    this.leftBtn.visible = !isFirst;
    this.rightBtn.visible = isFirst || !isLast;
    this.rightBtn.disabled = !isFirst && !isLast && isAhead;
    [this.rp1.visible, this.rp2.visible] = MagicPositionModel.Instance.checkStage(this.page);
  }

  private drawProgress(): void {
    const { haveNum } = MagicPositionModel.Instance;
    const { ranks } = this;
    // The first rank whose threshold is still above the player's prestige. Past them all the last
    // one stays, which gives texts such as (900/800).
    const goal = ranks.find(({ prestige }) => prestige > haveNum) ?? ranks.at(-1);
    this.numShow.text = `(${haveNum}/${goal?.prestige ?? 0})`;
    // Five nodes for four ranks: the threshold before the stage opens the bar, so each stage
    // starts from an empty one.
    const nodes = [thresholdBefore(ranks[0]?.id ?? 0), ...ranks.map(({ prestige }) => prestige)];
    const [start = 0] = nodes;
    // Index of the first node not yet passed, or -1 beyond the last. Index 0 never gets to the
    // division, as the width is 0 up to the start.
    const reached = nodes.findIndex((threshold) => haveNum <= threshold);
    const [from = 0, to = 0] = nodes.slice(reached - 1, reached + 1);
    // Whole gaps behind the player plus his share of the current one. Nodes 400, 500, 600, 700,
    // 800 and 550 prestige give index 2, so (1 + 50 / 100) * 122 = 183.
    const width =
      haveNum <= start
        ? 0
        : reached < 0
          ? LAST_STEP * NODE_GAP
          : (reached - 1 + (haveNum - from) / (to - from)) * NODE_GAP;
    this.proImg.width = width;
    // Nine slices can't be as thin as nothing.
    this.proImg.visible = width > 0;
  }

  private drawSalary(): void {
    const model = MagicPositionModel.Instance;
    // The first salary that can be claimed, otherwise the last in the list; an empty list falls
    // back to rank 101.
    const salary = model.dailyAward.find(([, state]) => state === CLAIMABLE) ?? model.dailyAward.at(-1);
    this.salaryRank = salary?.[0] ?? FIRST_RANK;
    const items = XianweiRiseCfg.instance.getCfgById(this.salaryRank)?.salaries ?? [];
    for (const [i, slot] of [this.salaryItem1, this.salaryItem2].entries()) {
      const [itemId, count] = items[i] ?? [0, 0];
      slot.nameVisible = false;
      if (itemId > 0) slot.data = [itemId, count, 0, null];
    }
    const canClaim = model.checkHasDaily(this.salaryRank);
    this.getBtn.visible = canClaim;
    this.hasGet.visible = !canClaim;
    if (canClaim) this.salaryLight.play();
    else this.salaryLight.stop();
  }

  private drawAward(): void {
    const model = MagicPositionModel.Instance;
    const next = XianweiRiseCfg.instance.getNextAwardCfgByLv(this.page * 10 + 1);
    // The stage's first rank is left out because its reward stands on the page before. For the
    // same reason the next reward row after that rank's stage start is added at the end.
    const candidates = [...this.ranks.slice(1), ...(next ? [next] : [])];
    // The earliest claimable reward wins. When none waits, the last candidate is shown as claimed
    // or as a goal.
    const shown = candidates.find(({ id }) => model.checkAward(id) === CLAIMABLE) ?? candidates.at(-1);
    const item = shown?.rewards[0];
    const state = shown ? model.checkAward(shown.id) : 0;
    this.award = shown && item ? { item, rankId: shown.id } : null;
    this.showAward.skin = item ? getIconById(item[0]) : "";
    this.ylqImg.visible = state === CLAIMED;
    this.rpImg.visible = this.awardLight.visible = state === CLAIMABLE;
    if (state === CLAIMABLE) this.awardLight.play();
    else this.awardLight.stop();
  }

  // ---- tasks

  /** A row whose reward has come goes out and returns as the next task. */
  private showTasks(): void {
    const rows = ItemRenderNoticeManager.instance;
    // Has to be read before holds is asked, so that it tells whether a row was already playing
    // when this news came. Prestige then flies only if none was.
    const isOnItsWay = rows.isPlaying;
    if (rows.holds(this.list.items, "MAGIC_POSITION_TASK_UPDATE")) {
      if (!isOnItsWay) this.flyPrestige();
      return;
    }
    const { tasks } = MagicPositionModel.Instance;
    this.list.datas = tasks;
    this.restTxt.visible = tasks.length === 0;
  }

  /** What a task has brought goes from its row to the bar. */
  private flyPrestige(): void {
    const image = new Image();
    setItemIcon(image, PRESTIGE, false);
    image.size(FLYING, FLYING);
    // The model keeps a point of the stage, while the image becomes a child of this panel and
    // needs its coordinates.
    const { x, y } = this.globalToLocal(MagicPositionModel.Instance.showPoint);
    this.addChild(image.pos(x, y));
    // Aims at the current end of the filled bar, with half the image's size taken off to centre it
    // there. The image lives just for this flight and destroys itself at the end.
    new Tween<Image>(image)
      .to({ x: this.proImg.x + this.proImg.width - FLYING / 2, y: this.proImg.y - FLYING / 2 }, FLY_MS)
      .easing(Easing.Quadratic.In)
      .onComplete(() => image.destroy())
      .start();
  }

  // ---- what the player taps

  private claimSalary(): void {
    if (MagicPositionModel.Instance.checkHasDaily(this.salaryRank)) {
      MagicPositionCtrl.instance.getDailyAward(this.salaryRank);
    }
  }

  private claimAward(): void {
    if (!this.award) return;
    const { item, rankId } = this.award;
    // Asked afresh at the tap. A claimable reward is requested, a claimed one does nothing, and
    // for any other state the item's tip opens.
    const state = MagicPositionModel.Instance.checkAward(rankId);
    if (state === CLAIMABLE) MagicPositionCtrl.instance.GetPositionAward(rankId);
    else if (state !== CLAIMED) openBagItemTip([item[0], item[1], 0, null]);
  }

  private showAttributes(): void {
    const gains = this.nextAttrs?.map(([attrId, value], i): GroupLine => {
      // Attributes are paired by their place in the two rows, not by id, so both rows must list
      // them in the same order. From 40 to 50 shows +10; an attribute without a counterpart counts
      // in full.
      const [, text] = AttrUtil.getResultByAttr([attrId, value - (this.attrs[i]?.[1] ?? 0)]);
      return [attrId, `+${text}`, GAIN];
    });
    showAttrGroups({
      title: "封号属性",
      wheight: 634,
      datas: [
        { gname: "当阶属性", datas: this.attrs, posX: 61 },
        ...(gains ? [{ gname: "下阶属性", datas: gains, posX: 61 }] : []),
      ],
    });
  }
}

/**
 * Zero when no rank comes before, so the bar of the first stage begins at no prestige.
 */
const thresholdBefore = (rankId: number): number => XianweiRiseCfg.instance.getPrevCfgById(rankId)?.prestige ?? 0;

/** The page so many further on, or the same when there is none. */
const stageAt = (page: number, by: number): number => XianweiRiseCfg.instance.getStageIndex(page, by);
