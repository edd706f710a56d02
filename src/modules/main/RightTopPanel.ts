/*
 * Shows the idle income for the player's level and the entries of the rankings, with two timed
 * tips about them. updateRanks is the centre: ranking events and changed functions lead there, and
 * it sets which entries are visible, hands them their rankings, fills the prize tip, stacks the
 * entries and then sends RIGHT_TOP_RANK_SHOW. mainFacts carries the result to RightBottomPanel,
 * which this panel opens and closes along with itself. The order inside matters, since praised and
 * the layout read the visibility that was set before.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import type { Tween } from "../../engine/time/Tween";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { formatItemData } from "../common/items";
import { pownerNumToString } from "../common/numbers";
import { OnhookIncomeCfg } from "../config/OnhookIncomeCfg";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { styleText } from "../itemTip/comp/TipPart";
import { MissionModel } from "../mission/MissionModel";
import { specialAniPoin } from "../preview/actionPreviewModel";
import { sprintRankFacts } from "../sprint_rank/facts";
import { AvatarClip } from "../widgets/AvatarClip";
import { setFlyTarget } from "./entries";
import { FollowLeftTop } from "./FollowLeftTop";
import { mainFacts } from "./facts";
import { float, type RankEntry, showPrize } from "./RankEntry";
import type { Ranking } from "./Ranking";
import { RightTopModel } from "./RightTopModel";
import { CITY_RANKS, rankFacts, SOARING_RANKS, SPRINT_RANKS } from "./rankFacts";
import { SideSlide } from "./SideSlide";
import { TimedTip } from "./TimedTip";
import { RightTopViewUI } from "./ui/RightTopViewUI";

/** Comes and goes with this panel. */
const RIGHT_BOTTOM = 900900;
const BELOW_SAFE = 38;
const AWAY = 755;
const OUTSIDE = -272;
/** States of a ranking's function: players may look at one that is over. */
const [RUNNING, OVER] = [1, 3];
const [ALONE_Y, STEP] = [130, 222];
const IDLE_INCOME = 900900;
/** Opens with the sprints, and is found on their entry. */
const RANKING = 125;
const TIP_MODEL = [145, 230] as const;
const TIP_SCALE = 0.7;
const TIP_SCALES: Readonly<Record<number, number>> = { 1: 0.5, 3: 0.4 };
const REWARD = { width: 80, gap: 10 } as const;

/** The corner below the player's money: what he earns without doing anything, and the rankings that run. */
export class RightTopPanel extends RightTopViewUI {
  private readonly slide = new SideSlide(this, OUTSIDE, "right");
  private readonly corner = new FollowLeftTop(
    this,
    "top",
    () => this.topValue,
    () => this.topValue - AWAY,
    () => this.onUpdateMainUIVisible(),
  );
  private readonly tipModel = AvatarClip.create();
  private tipFloat: Tween<{ y: number }> | null = null;
  private prizeTip!: TimedTip;
  private placeTip!: TimedTip;

  private get topValue(): number {
    return DeviceInfoManager.getTopSafeValue() + BELOW_SAFE;
  }

  private get entries(): readonly RankEntry[] {
    return [this.rankOpenBtn, this.soaringRankOpenBtn, this.cizhouOpenBtn];
  }

  protected override initialize(): void {
    super.initialize();
    const model = RightTopModel.instance;
    this.top = this.topValue;
    this.zOrder = 2;
    // While this is false, onUpdateMainUIVisible hides the panel whatever the base class says.
    this.corner.isWanted = !DeviceInfoManager.isIOSShenhe();
    // At index 0 the model lies behind the image's other children, and as a child it moves along
    // when the image itself floats.
    this.TipsModeBaselImg.addChildAt(this.tipModel.pos(...TIP_MODEL), 0);
    for (const text of [this.StatementHTML, this.StatementHTML1]) styleText(text, "#ffffff", 24);
    // The tips wrap boxes of the view, so they are made here, after super.initialize, and not with
    // the fields. The callback decides whether there is anything to show: for the prize, no longer
    // once the player has opened a ranking.
    this.prizeTip = new TimedTip(this.TipsBox, ...model.getTimeList(0), () => model.getState() && this.prizeOnShow());
    this.placeTip = new TimedTip(this.TipsTextBox, ...model.getTimeList(1), () => this.showPlace(false));
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "FUNC_OPEN_UPDATE", this, this.funOpenGetSprintRankInfo);
    this.addAutoListener(dispatcher, "ACTION_LEFTTOP_SHOW_ALL_BTN", this, this.corner.follow);
    this.addAutoListener(dispatcher, "MISSION_UPDATE_LV", this, this.updateLv);
    for (const event of [
      "SPRINT_RANK_UPDATE",
      "SOARING_RANK_UPDATE",
      "SOARING_RANK_HUODONG_CHANG",
      "CITY_RANK_UPDATE",
    ] as const) {
      this.addAutoListener(dispatcher, event, this, this.updateRanks);
    }
    for (const event of ["SOARING_RANK_CHANG", "SPRINT_RANK_HUODONG_ALERT"] as const) {
      this.addAutoListener(dispatcher, event, this, (byOwnPoints = false) => {
        // showPlace writes the text before the tip comes up; when it has nothing to say, the tip
        // is not brought forward.
        if (this.showPlace(byOwnPoints)) this.placeTip.startNow();
      });
    }
    for (const event of ["RESIZE_UI", "ACTION_PREVIEW_RESIZE_UI"] as const) {
      this.addAutoListener(dispatcher, event, this, this.setActionPreviewPos);
    }
    for (const [entry, funcId] of [
      [this.rankOpenBtn, SPRINT_RANKS],
      [this.soaringRankOpenBtn, SOARING_RANKS],
      [this.cizhouOpenBtn, CITY_RANKS],
    ] as const) {
      this.addAutoListener(entry, "click", this, this.openRanking, [funcId]);
    }
    this.addAutoListener(this.closeTextBtn, "click", this, this.closePlaceTip);
  }

  protected override setOpenParam(): void {
    this.slide.back();
  }

  override onOpened(): void {
    super.onOpened();
    WindowManager.instance.open(RIGHT_BOTTOM);
    sprintRankFacts.ask();
    // Comes before the tips start, as their callbacks go by the visibility and the texts set here.
    this.updateRanks();
    this.updateLv();
    this.slide.in(() => GlobalData.dispatcher.event("ACTION_PREVIEW_RESIZE_UI"));
    this.prizeTip.start();
    this.placeTip.start();
  }

  override close(): void {
    for (const entry of this.entries) entry.forget();
    this.prizeTip.stop();
    this.placeTip.stop();
    this.tipFloat?.stop();
    WindowManager.instance.close(RIGHT_BOTTOM);
    this.slide.out(() => super.close());
  }

  protected override onDestroy(): void {
    this.slide.stop();
    this.corner.stop();
    this.prizeTip.stop();
    this.placeTip.stop();
    this.tipFloat?.stop();
    super.onDestroy();
  }

  protected override onUpdateMainUIVisible(): void {
    super.onUpdateMainUIVisible();
    this.visible &&= this.corner.isWanted;
  }

  private funOpenGetSprintRankInfo(ids: readonly number[] = []): void {
    this.updateLv();
    this.updateRanks();
    // The tips are brought forward just when the sprint function is among the changed ids and its
    // ranking runs; an event without ids ends here.
    if (!ids.includes(SPRINT_RANKS) || !rankFacts.sprint().isRunning) return;
    this.prizeTip.startNow();
    this.placeTip.startNow();
  }

  // ---- rankings

  private updateRanks(): void {
    const functions = FuncOpenModel.instance;
    const isSprintShown = rankFacts.isSprintOnShow();
    // Also kept in mainFacts, where RightBottomPanel reads it to raise its upper buttons by 60.
    this.rankOpenBtn.visible = mainFacts.isShowOpenRank = isSprintShown;
    this.cizhouOpenBtn.visible = functions.getFuncIsOpen(CITY_RANKS);
    if (isSprintShown) this.rankOpenBtn.show(rankFacts.sprint());
    else this.updateSoaringRank();
    if (this.cizhouOpenBtn.visible) this.cizhouOpenBtn.show(rankFacts.city());
    // praised goes by the visibility of the entries, so it is asked after they are set.
    const [kind, ranking] = this.praised;
    if (ranking?.prize) this.showTipsUI(kind, ranking);
    this.updateLayout();
    // Sent last, as RightBottomPanel answers with a layout that reads ranksShown, which
    // updateLayout has just written.
    GlobalData.dispatcher.event("RIGHT_TOP_RANK_SHOW");
  }

  /** There is no room for it beside the sprint. */
  private updateSoaringRank(): void {
    const state = FuncOpenModel.instance.getFuncStateById(SOARING_RANKS);
    const ranking = rankFacts.soaring();
    this.soaringRankOpenBtn.visible = state === RUNNING || state === OVER;
    if (this.soaringRankOpenBtn.visible) {
      // State 3 keeps the entry but turns isRunning off in a copy, so it shows the over text even
      // if the ranking still calls itself running; the ranking itself is left as it was.
      this.soaringRankOpenBtn.show({ ...ranking, isRunning: ranking.isRunning && state === RUNNING });
    }
  }

  /** The tips speak of the sprint while it is shown, else of the ranking by points. */
  private get praised(): readonly [kind: number, ranking: Ranking | null] {
    if (this.rankOpenBtn.visible) return [0, rankFacts.sprint()];
    return [1, this.soaringRankOpenBtn.visible ? rankFacts.soaring() : null];
  }

  private updateLayout(): void {
    const shown = this.entries.filter(({ visible }) => visible);
    const first = shown.length === 1 ? ALONE_Y : 100;
    for (const [i, entry] of shown.entries()) entry.y = first + i * STEP;
    mainFacts.ranksShown = shown.length;
  }

  private openRanking(funcId: number): void {
    RightTopModel.instance.hasLooked = true;
    // hasLooked keeps the callback from bringing the tip back, and stop deals with the one that
    // may be up now.
    this.prizeTip.stop();
    // The sprints have no row of their own: they stand behind another function.
    if (funcId === SPRINT_RANKS) WindowManager.instance.openByActionId(RANKING);
    else BottomTabCtrl.instance.openTabByFunc(funcId, true);
  }

  // ---- tips

  private prizeOnShow(): boolean {
    return this.praised[1]?.prize != null;
  }

  private showTipsUI(kind: number, { type, prize }: Ranking): void {
    if (!prize) return;
    this.fingClip.value = pownerNumToString(RightTopModel.instance.getZhanLiByType(kind, type));
    this.tipModel.visible = !prize.isPicture;
    this.tipFloat?.stop();
    // Called for a picture as well: the hidden model is of no use then, but the name is. Without a
    // row the former name stays.
    const name = showPrize(this.tipModel, prize, kind === 0 ? (TIP_SCALES[type] ?? TIP_SCALE) : TIP_SCALE);
    if (name) this.txt_tips.text = name;
    if (prize.floats) this.tipFloat = float(prize.isPicture ? this.TipsModeBaselImg : this.tipModel);
    const items = formatItemData(prize.rewards.slice(0, 3));
    const { width, gap } = REWARD;
    // Centres the filled slots: two need 2 * 80 + 10 = 170, so in a box 400 wide they start at 115
    // and 205. Without items the total is -10, but then the slots are hidden.
    const total = items.length * width + (items.length - 1) * gap;
    for (const [i, slot] of [this.reward1, this.reward2, this.reward3].entries()) {
      const item = items[i];
      slot.visible = item !== undefined;
      if (item) slot.data = item;
      slot.x = (this.TipsBox.width - total) / 2 + i * (width + gap);
    }
  }

  /** Says how far the next place is; answers whether there is something to say. */
  private showPlace(byOwnPoints: boolean): boolean {
    const ranking = rankFacts.running();
    if (!ranking || RightTopModel.instance._isCloseShouDong) return false;
    // A leader hears nothing about his own points, nor anything while nobody is behind him; with a
    // second there, changes by others are still told.
    if (ranking.isFirst && (byOwnPoints || !ranking.hasSecond)) return false;
    const lines = ranking.gap();
    if (!lines) return false;
    [this.StatementHTML.innerHTML, this.StatementHTML1.innerHTML] = lines;
    this.StatementHTML1.visible = lines[1] !== "";
    return true;
  }

  private closePlaceTip(): void {
    // From now on showPlace answers false, for the timed tip as well as for the events.
    RightTopModel.instance._isCloseShouDong = true;
    this.placeTip.stop();
  }

  // ---- what comes by itself

  private updateLv(): void {
    const cfg = OnhookIncomeCfg.instance;
    const { curLv } = MissionModel.instance;
    // A level without a row falls back to the one below, for example 80 to 79. When that fails
    // too, the box is hidden and the texts stay as they were.
    const row = cfg.getIncomeCfgByLv(curLv) ?? cfg.getIncomeCfgByLv(curLv - 1);
    this.bg.visible = row !== null && FuncOpenModel.instance.getFuncIsOpen(IDLE_INCOME);
    if (!row) return;
    this.coinTxt.text = `${pownerNumToString(row.copper)}/小时`;
    this.expTxt.text = `${pownerNumToString(row.exp)}/小时`;
  }

  private setActionPreviewPos(): void {
    this.callLater(this.setPosActionPreview);
  }

  private setPosActionPreview(): void {
    // The sprint's own id and the function it opens with both lead to the same entry.
    setFlyTarget(this.rankOpenBtn, [SPRINT_RANKS, RANKING]);
    if (this.bg.visible) setFlyTarget(this.bg, [specialAniPoin.offLine]);
  }
}
