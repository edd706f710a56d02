/*
 * Shows the ranking of flower receivers, and for its leader the two best helpers. A ranking reply
 * starts a chain: the old details are dropped, all receivers are queued, and `askHelpers` requests
 * them five at a time, each answer triggering the next request. Once the queue is empty the page
 * is drawn. Which half of the week counts is decided by the ranking id the server sent.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Text } from "../../engine/text/Text";
import { CrossRankPage } from "../activity_cizhou/CrossRankPage";
import { sayShared } from "../chat/sayShared";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { RankRow } from "../rankingList/messages";
import { BtnGroup } from "../widgets/BtnGroup";
import type { CompHead } from "../widgets/CompHead";
import { ActivityCizhouFlowerGameCtrl } from "./ActivityCizhouFlowerGameCtrl";
import { ActivityCizhouFlowerGameModel } from "./ActivityCizhouFlowerGameModel";
import type { Receiver, TopHelper } from "./messages";
import { FlowerBarUI } from "./ui/FlowerBarUI";

const [SHOP, CALL, SEARCH, RECORDS, HELPERS, REWARDS, RULE] = [88040, 2696, 902252, 902253, 2697, 26991, 20913];
/** The rankings of the two halves of a week. */
const HALVES = [8611007, 8611008];
/** The server tells of so many receivers at a time who has helped them. */
const AT_ONCE = 5;
const [LEFT, TOP, LIST_HEIGHT] = [30, 136, 328];

/** Who has received most flowers, with the two who have helped him most. */
export class ActivityCizhouFlowerReceiveRankPanel extends CrossRankPage {
  protected readonly title = "收花榜";
  protected readonly valueName = "收花";
  private readonly halves = new BtnGroup();
  private bar!: FlowerBarUI;
  /** Receivers whose helpers are still to be asked for. */
  private pending: number[] = [];

  private get model(): ActivityCizhouFlowerGameModel {
    return ActivityCizhouFlowerGameModel.instance;
  }

  protected get rankType(): number {
    return this.model.SendRankId;
  }

  protected get end(): number {
    return this.model.endTime;
  }

  protected override get rule(): number {
    return RULE;
  }

  /**
   * Gives nothing until the receiver's details are there, or when nobody has helped.
   */
  protected override detailOf([receiver]: RankRow): string {
    const [, , , helpers = 0] = this.model.detailsOf(receiver) ?? [];
    return helpers > 0 ? `（${helpers}人助力）` : "";
  }

  protected override asksOfFirst(condition: number): string {
    return `上榜条件：\n收到${this.model.flowerName}${condition}`;
  }

  protected override jump(): void {
    WindowManager.instance.openByActionId(SHOP);
  }

  protected override initialize(): void {
    super.initialize();
    this.btnJump.label = "玫瑰商店";
    this.list.height = LIST_HEIGHT;
    // The helpers stand below, and need room.
    this.txtCd.pos(126, 162);
    this.txtTopPlayerName.y = 324;
    this.txtRankConditionFirstPlayer.y = 360;
    this.compHead.showVip(true);
    this.bar = this.addChild(FlowerBarUI.create().pos(LEFT, TOP));
    this.halves.setBtns(this.bar.firstHalfBtn, this.bar.secondHalfBtn);
    // The group asks this before a click selects a tab, so a refused half leaves the selection
    // where it was.
    this.halves.canSelectHandler = (half) => this.isRunning(half);
    const windows = WindowManager.instance;
    this.bar.sendBtn.on("click", this, () => windows.openDialog(SEARCH));
    this.bar.callBtn.on("click", this, () => windows.openDialog(CALL));
    this.bar.recordsBtn.on("click", this, () => windows.openDialog(RECORDS));
    this.bar.rewardsBtn.on("click", this, () => windows.openDialog(REWARDS));
    // The leader is looked up at the click, since no ranking is known yet when the panel is built;
    // without one the dialog gets null.
    this.bar.helpersBtn.on("click", this, () => windows.openDialog(HELPERS, [this.leader?.[0] ?? null]));
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "ActivityCizhouFlowerReceiveRankInfo", this, () => {
      // The tab follows the server's ranking id, not the local clock.
      this.halves.selectedIndex = this.half;
      this.ask();
      // The controller puts new details in front of the old ones, so without this the list would
      // grow with every ranking and keep outdated entries.
      this.model.receiveRankDetailInfo = null;
      // Replaces whatever was left of an earlier queue, so receivers from the old ranking are not
      // asked for any more.
      this.pending = this.model.receiveRankListInfo.map(([id]) => id);
      this.askHelpers();
    });
    // Keeps the chain going: 12 receivers are asked for as 5, 5 and 2, and the third answer finds
    // the queue empty and draws.
    this.addAutoListener(dispatcher, "ActivityCizhouFlowerRankDetailInfo", this, this.askHelpers);
    this.addAutoListener(dispatcher, "SEND_RESULT", this, sayShared);
  }

  override onOpened(): void {
    super.onOpened();
    ActivityCizhouFlowerGameCtrl.instance.getReceiverRankInfo();
  }

  private get half(): number {
    // 8611007 gives 0 and 8611008 gives 1; before the first reply the id is 0 and this is -1.
    return HALVES.indexOf(this.rankType);
  }

  /** No other half can be looked at; the player hears why. */
  private isRunning(half: number): boolean {
    if (half !== this.half) {
      // During half 0 a click on half 1 says that it opens on Thursday; during half 1 a click on
      // half 0 says that it is over.
      SystemNoticeManager.instance.addNotice(half > this.half ? "活动于周四开启" : "活动已结束", true);
    }
    return half === this.half;
  }

  private get leader(): Receiver | undefined {
    // Searched by the place field, so the order of the list does not matter; it is undefined while
    // nobody holds place 1.
    return this.model.receiveRankListInfo.find(([, , , , place]) => place === 1);
  }

  private askHelpers(): void {
    // `splice` takes the ids out of the queue, so none is asked for twice; an empty ranking goes
    // straight to `show`.
    const next = this.pending.splice(0, AT_ONCE);
    if (next.length > 0) ActivityCizhouFlowerGameCtrl.instance.getRankDetialInfo(next);
    else this.show();
  }

  protected override show(): void {
    super.show();
    // The base class draws the ranking; only the leader's badges and helpers are added here.
    // Without a leader, the id and both badge values fall back to 0.
    const [id = 0, , , vip = 0, , , svip = 0] = this.leader ?? [];
    this.compHead.setVip(vip, svip);
    // Slot 0 is the receiver's id; a missing entry leaves both helpers null, and `showHelper` then
    // shows what the places require.
    const [, first = null, second = null] = this.model.detailsOf(id) ?? [];
    const { head1, helper1Txt, head2, helper2Txt } = this.bar;
    this.showHelper(1, first, head1, helper1Txt);
    this.showHelper(2, second, head2, helper2Txt);
  }

  private showHelper(place: number, helper: TopHelper, head: CompHead, text: Text): void {
    // An empty place hides the head but keeps its text, which names the flowers needed.
    head.visible = helper !== null;
    if (!helper) {
      text.text = `上榜条件：\n赠送${this.model.flowerName}${this.model.getHelperRankInfo(place)}`;
      return;
    }
    const [[, name, occ, vip, svip, icon, frame], flowers] = helper;
    head.setHeadIcon(icon, occ);
    head.setHeadBg(frame);
    head.setVip(vip, svip);
    text.text = `${name}\n赠花：${flowers}`;
  }
}
