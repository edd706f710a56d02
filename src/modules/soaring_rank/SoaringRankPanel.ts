/*
 * Shows the ranking by points with its banner, countdown, list, task and the player ahead. It
 * keeps little of its own beyond the switch between this round and the previous one; the rest is
 * read from SoaringRankModel whenever one of its events arrives. Opening draws what is already
 * known and asks for the list, and the answer draws it again. Clicks go to the server through
 * SoaringRankCtrl or lead to the window where points are earned.
 */
import { GlobalData } from "../../base/GlobalData";
import { CrossRankItem } from "../activity_cizhou/CrossRankItem";
import { canAddItemsByBagIdCount } from "../bag/BagUtil";
import { showCard } from "../chat/showCard";
import { ruleHelp } from "../common/alerts";
import { formatItemData, getNameByItemId } from "../common/items";
import { timestampToDateMillSec } from "../common/timeFormats";
import { DataCfg } from "../config/DataCfg";
import { RankEmailCfg } from "../config/RankEmailCfg";
import { SoaringRankCfg } from "../config/SoaringRankCfg";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { fillSlots } from "../item/fillSlots";
import { PlayerModel } from "../player/PlayerModel";
import type { RankRow } from "../rankingList/messages";
import { BY_POINTS_FROM } from "../sprint_rank/types";
import { ClaimState } from "../widgets/Claimable";
import { claimLook } from "../widgets/claimLook";
import { EndCountdown } from "../widgets/EndCountdown";
import type { SoaringNode } from "./messages";
import { SoaringRankCtrl } from "./SoaringRankCtrl";
import { SoaringRankModel } from "./SoaringRankModel";
import { SoaringRankPanelUI } from "./ui/SoaringRankPanelUI";

const SOARING = 164;
const LAST_PLACE = 50;
/**
 * Milliseconds for which the refresh button rests after a click.
 */
const BETWEEN_LOOKS = 5000;
/** Secret arts open on their second page. */
const [ARTS, ARTS_PAGE] = [15, 2];

/**
 * Brings a node into the order the shared list expects: [3, "N", 500, 77] becomes id 77 first, the
 * name third, place 3 fifth and 500 points sixth. The fields this ranking has no values for are 0.
 */
const rowOf = ([place, name, score, id]: SoaringNode): RankRow => [id, 0, name, 0, place, score, 0, 0, 0, 0];

/** The ranking by points of the line that has its days. */
export class SoaringRankPanel extends SoaringRankPanelUI {
  private countdown!: EndCountdown;
  /**
   * Chooses the source of the list only; task, countdown and own place stay with the running
   * round.
   */
  private showsYesterday = false;

  protected override initialize(): void {
    super.initialize();
    this.countdown = new EndCountdown(this.activityText1, this.activityText);
    this.list.itemRender = CrossRankItem;
    this.list.spaceY = 7;
    this.list.selectEnable = true;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    // A change of the task redraws just its part and the player's score; the other two events
    // redraw the whole panel.
    this.addAutoListener(dispatcher, "SOARING_RANK_LIONQU_UPDATE", this, this.showTaskReward);
    this.addAutoListener(dispatcher, "SOARING_RANK_UPDATE", this, this.showUI);
    this.addAutoListener(dispatcher, "SOARING_RANK_ITEM_UPDATE", this, this.showUI);
    this.addAutoListener(this.sureBtn, "click", this, this.sureBtnHandler);
    this.addAutoListener(this.instructionsBtn, "click", this, () => ruleHelp(SOARING));
    this.addAutoListener(this.updateBtn, "click", this, this.updateBtnHandler);
    this.addAutoListener(this.historyBtn, "click", this, this.showOther);
    // Falls back to 0 when nothing is selected or nobody holds the place.
    this.addAutoListener(this.list, "select", this, () => showCard(this.list.selectedData?.place[1]?.[0] ?? 0));
  }

  protected override removeListeners(): void {
    // Stops the pending timer, so a button left resting isn't released by it any more. That is why
    // onOpened calls letLook itself.
    this.clearTimer(this, this.letLook);
    super.removeListeners();
  }

  override onOpened(): void {
    if (this.titleTxt) this.titleTxt.text = "积分冲榜";
    super.onOpened();
    this.showsYesterday = false;
    this.letLook();
    this.list.scrollTo(0);
    SoaringRankCtrl.instance.getFeishengRank();
    this.showUI();
  }

  private showUI(): void {
    this.showUPUiTip();
    this.setActivitiTime();
    this.showIntegralDescriptionText();
    this.showList();
    this.showTaskReward();
  }

  // ---- what is ranked

  private showUPUiTip(): void {
    const { curType } = SoaringRankModel.instance;
    // Type 0 falls back to the first picture; type 3 gives banner_hxph_banner03.png.
    this.imgBanner.skin = `hexuanpaihang/banner_hxph_banner0${curType || 1}.png`;
    this.NowRankTypeImg.skin = `hexuanpaihang/img_hxph_banner0${curType || 1}.png`;
    this.TomorrowRankTypeText.text = "";
    // The server's clock at the moment of drawing, so each redraw moves it on.
    this.updateTimeText.text = `上次更新:${timestampToDateMillSec(GlobalData.serverTime, "hh:mm:ss")}`;
  }

  private showIntegralDescriptionText(): void {
    const item = SoaringRankCfg.instance.getCfgsByGrade(SoaringRankModel.instance.curType, 0)?.scoreItem ?? 0;
    this.integralDescriptionText.text = item > 0 ? `消耗1个 ${getNameByItemId(item)} 获得10积分` : "";
    // Follows the text, so the text has to be set first: at x 40 with a width of 200 the button
    // goes to 248.
    this.instructionsBtn.x = this.integralDescriptionText.x + this.integralDescriptionText.textWidth + 8;
  }

  private showList(): void {
    const model = SoaringRankModel.instance;
    // Type and nodes have to come from the same round, since the type picks the reward rows the
    // nodes are matched with.
    const [type, nodes] = this.showsYesterday
      ? [model.historyType, [...model.historyRankArr.values()]]
      : [model.curType, [...model.nodeList.values()]];
    const places = RankEmailCfg.instance.getRankListData(BY_POINTS_FROM + type, nodes.map(rowOf), 1);
    this.list.datas = places.map((place) => ({ place, valueName: "积分" }));
    // Names where a click leads, not what is on show.
    this.historyBtn.label = this.showsYesterday ? "本轮" : "上轮";
  }

  private showOther(): void {
    this.showsYesterday = !this.showsYesterday;
    // Asked anew with each switch to the previous round. What is already known is drawn at once,
    // and the answer draws again through SOARING_RANK_UPDATE.
    if (this.showsYesterday) SoaringRankCtrl.instance.getFeishengRankHistory();
    this.list.scrollTo(0);
    this.showList();
  }

  /**
   * The button rests for 5 seconds whether or not an answer has come.
   */
  private updateBtnHandler(): void {
    this.updateBtn.disabled = true;
    this.timerOnce(BETWEEN_LOOKS, this, this.letLook);
    SoaringRankCtrl.instance.getFeishengRank();
  }

  private letLook(): void {
    this.updateBtn.disabled = false;
  }

  // ---- the task

  private get task() {
    return DataCfg.getCfgById("soaring_task", SoaringRankModel.instance.taskId);
  }

  private showTaskReward(): void {
    const { task } = this;
    const { param } = SoaringRankModel.instance;
    // Without a row for the task the target is 0 and the slots get an empty list.
    const target = task?.target[0] ?? 0;
    fillSlots([this.rushReward1, this.rushReward2, this.rushReward3, this.rushReward4], task?.rewards ?? []);
    // Colours the count only; whether the reward can be claimed goes by the state the server
    // sends.
    const colour = param >= target ? "#16ba17" : "#FF3e3e";
    this.StatementHTML.innerHTML = `<span style='color:#fbe6b4'>积分达到${target}可领取</span> <span style='color:${colour}'>(${param}/${target})</span>`;
    this.setBtnSure();
    this.showMySocre();
  }

  /**
   * Exactly one of the three is visible: the end mark if the ranking is over, otherwise the
   * claimed mark or the button. Being over outweighs an unclaimed reward.
   */
  private setBtnSure(): void {
    const { state, endFlag } = SoaringRankModel.instance;
    const isOver = endFlag !== 0;
    const isOpen = state === ClaimState.notYet || state === ClaimState.ready;
    this.overImg.visible = isOver;
    this.receivedImg.visible = !isOver && !isOpen;
    this.sureBtn.visible = !isOver && isOpen;
    this.sureBtn.label = state === ClaimState.ready ? "领取奖励" : "提升积分";
    Object.assign(this.sureBtn, claimLook(state === ClaimState.ready));
  }

  private sureBtnHandler(): void {
    const { state, curType } = SoaringRankModel.instance;
    // While the points don't suffice, the button leads to the function named in the row of grade
    // 0, and only the secret arts get a page along with it.
    if (state === ClaimState.notYet) {
      const funcId = SoaringRankCfg.instance.getCfgsByGrade(curType, 0)?.funcId ?? 0;
      WindowManager.instance.openByActionId(funcId, funcId === ARTS ? ARTS_PAGE : null);
      return;
    }
    const rewards = formatItemData(this.task?.rewards ?? []);
    // A claim is sent only if the task is ready, has rewards and these fit into the bag. The
    // button changes when the server reports the new state.
    const canClaim = state === ClaimState.ready && rewards.length > 0 && canAddItemsByBagIdCount(rewards);
    if (canClaim) SoaringRankCtrl.instance.getFeishengRankTaskReward();
  }

  // ---- how long it goes on

  private setActivitiTime(): void {
    const { restTm, endFlag } = SoaringRankModel.instance;
    // An open function alone isn't enough: the model counts as over until the server sends endFlag
    // 0.
    if (FuncOpenModel.instance.getFuncIsOpen(SOARING) && endFlag === 0) this.countdown.show(restTm);
    else this.countdown.showOver();
  }

  // ---- the player, and who stands before him

  private showMySocre(): void {
    const { nodeListByObjId, param } = SoaringRankModel.instance;
    const own = nodeListByObjId.get(PlayerModel.instance.actorId);
    this.myIntegralText.text = `积分:${param}`;
    this.myRankNumText.text = own ? `我的排名:${own[0]} ` : "我的排名:未上榜";
    // Nobody stands before the first, so the box is hidden and the rank 0 computed for him below
    // isn't seen.
    this.otherBox.visible = own?.[0] !== 1;
    // Place 7 is shown place 6; somebody not placed is shown the last place, 50.
    this.showUpPlayerScore(own ? own[0] - 1 : LAST_PLACE);
  }

  private showUpPlayerScore(rank: number): void {
    const { nodeList, curType } = SoaringRankModel.instance;
    const cfg = SoaringRankCfg.instance;
    const holder = nodeList.get(rank);
    // The points required for the place, shown when nobody holds it. They hang on the grade, so
    // the rank is turned into a grade first.
    const needed = cfg.getCfgsByGrade(curType, cfg.getGradeByRank(rank) ?? -1)?.score ?? 0;
    this.otherRankMingCiNumText.text = `${rank}`;
    this.otherRankNumText.text = holder?.[1] ?? "虚位以待...";
    this.otherIntegralNameText.text = holder ? "积分" : "上榜积分";
    this.otherIntegralText.text = `${holder?.[2] ?? needed}`;
    // The two labels differ in width, so the number is moved after the label has been set.
    this.otherIntegralText.x = this.otherIntegralNameText.textWidth + 8;
  }
}
