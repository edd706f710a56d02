/*
 * Stands between the guild windows and the server. Request methods publish messages; the handlers
 * subscribed in setup write the answers into JiazuModel and then raise dispatcher events, on which
 * the windows redraw. Requests don't change the model themselves, and an answer with a nonzero
 * code leaves it as it was. Many answers bring nothing but a code, so the new state is either
 * asked for again or arrives with the guild or the own record.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import type { MessageId, Replied } from "../../net/message";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { ChatCtrl } from "../chat/ChatCtrl";
import { ChatChannel, Kind, virtualItem } from "../chat/messages";
import { alert } from "../common/alerts";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { DropNoticeManager } from "../notice/DropNoticeManager";
import { codeDispose, noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { jiazuFacts } from "./facts";
import { JiazuModel } from "./JiazuModel";
import * as messages from "./messages";

type Code = readonly [code: number];
/**
 * Spells out the events that a bare code may raise, such as JIAZU_QUIT_RES, so a mistyped name
 * fails to compile.
 */
type Raised = `JIAZU_${"CREATE" | "SHENQING" | "JIESAN" | "QUIT" | "GETLEVELTASK"}_RES`;

/** Windows of a guild close when the player belongs to it no more; the list of all guilds takes their place. */
const [FIRST_WINDOW, LAST_WINDOW, LIST] = [2430, 2445, 2432];
/**
 * Windows outside the range 2430 to 2445. A new guild window with another number has to be added
 * here, or it stays open after the player has left.
 */
const OWN_WINDOWS = [2446, 2448, 2449, 2450, 901801, 901802, 901803, 901804, 901805, 901806];
const LIST_AFTER_MS = 500;
const POINTS_AFTER_MS = 1000;
const HUNT_GIVEN = 556;
const SWEPT = 551;

/** Carries what guilds and their members have to say to the server. */
export class JiazuCtrl extends BaseCtrl {
  static get instance(): JiazuCtrl {
    return BaseCtrl.single(JiazuCtrl);
  }

  /** Whom the player has just given an attempt at the hunt. */
  private _sendTargetName = "";
  /** The settings on their way choose another sect. */
  private _isSixKarma = false;

  /**
   * The subscriptions stand before the three requests at the end, so that their answers find a
   * handler.
   */
  override setup(): void {
    Channel.instance
      .subscribe(messages.guilds, this, this.familyListRes)
      .subscribe(messages.ownGuild, this, this.familySelfRes)
      .subscribe(messages.guildChanged, this, this.familySelfRes)
      .subscribe(messages.ownRecord, this, this.FamilyUserRes)
      .subscribe(messages.decided, this, (body) => this.takeChanged(body, "JIAZU_SHENPI_RES"))
      .subscribe(messages.removed, this, (body) => this.takeChanged(body, "JIAZU_TICHU_RES"))
      .subscribe(messages.settled, this, this.familySetRes)
      .subscribe(messages.impeached, this, ([code]) => codeDispose(code, "弹劾成功，您已成为族长"))
      .subscribe(messages.handedOver, this, ([code]) => codeDispose(code, "族长已转让"))
      .subscribe(messages.donated, this, this.familyDonatedRes)
      .subscribe(messages.huntGiven, this, this.familyGiveAngetHuntCountRes)
      .subscribe(messages.huntTips, this, this.familyHuntTipsRes)
      .subscribe(messages.huntRewards, this, this.familyHuntCopyReward);
    this.raises(messages.created, "JIAZU_CREATE_RES");
    // Some guilds let in at once.
    this.raises(messages.applied, "JIAZU_SHENQING_RES", () => {
      // Evaluated when the answer arrives, not at setup, so it tells whether the player belongs to
      // a guild by then.
      return JiazuModel.instance.hasJiazu ? "已加入帮会" : "申请已送出";
    });
    this.raises(messages.dissolved, "JIAZU_JIESAN_RES");
    this.raises(messages.left, "JIAZU_QUIT_RES");
    this.raises(messages.weekClaimed, "JIAZU_GETLEVELTASK_RES");
    // What a claim has changed comes with the own record.
    for (const claimed of [
      messages.levelClaimed,
      messages.taskClaimed,
      messages.donationClaimed,
      messages.huntTimesClaimed,
      messages.hitClaimed,
      messages.huntBought,
      messages.huntSwept,
      messages.huntLevelClaimed,
      messages.huntScoreClaimed,
    ]) {
      Channel.instance.subscribe(claimed, this, ([code]: Code) => noticeError(code));
    }
    // Items and opened functions can change which red points are due, so each of these events
    // leads to a new check.
    for (const event of ["BAG_DATA_GOT", "BAG_UPDATE", "FUNC_OPEN_UPDATE"] as const) {
      GlobalData.dispatcher.on(event, this, this.checkLater);
    }
    this.answerOthers();
    this.familyListReq();
    this.familyUserReq();
    this.familySelfReq();
  }

  override redDotInit(): void {
    JiazuModel.instance.redDotInit();
  }

  /**
   * Fills the shared jiazuFacts object in place, so modules that already hold it get these answers
   * without importing this class. Each function looks the model up when called and therefore gives
   * current values.
   */
  private answerOthers(): void {
    const model = (): JiazuModel => JiazuModel.instance;
    Object.assign(jiazuFacts, {
      // The fields are taken by position: name is at 1, score at 7, place at 15 and the leader's
      // id at 19. A comma too many or too few shifts everything after it without an error if the
      // types happen to agree.
      ranked: () =>
        model().familylist.map(([, name, , , , , , score, , , , , , , , place, , , , leaderId]) => {
          return { place, name, score, leaderId };
        }),
      askRanked: () => this.familyListReq(),
      // The same position 15 as the place in the list above; 0 without a guild.
      ownPlace: () => model().selfFamilyInfo?.[15] ?? 0,
      guildName: () => model().getJiazuName(),
      guildId: () => model().myJiazuId,
      level: () => model().level,
      emblem: () => model().emblemOf(model().selfFamilyInfo),
      sixKarma: () => model().sixKarma,
      chooseSect: (sect) => {
        const { setFightValue, setAutoApplyValue, setApplyLimitValue } = model();
        this.familySetReq(setFightValue, setAutoApplyValue, setApplyLimitValue, sect);
      },
    } satisfies Partial<typeof jiazuFacts>);
  }

  /** An answer that is nothing but its code. */
  private raises(answer: MessageId<Code>, event: Raised, done?: () => string): void {
    // The notice comes first and the event last, so listeners that close windows run after the
    // player has been told. A nonzero code ends with its error notice and raises nothing.
    Channel.instance.subscribe(answer, this, ([code]) => {
      noticeError(code);
      if (code !== 0) return;
      if (done) SystemNoticeManager.instance.addNotice(done());
      GlobalData.dispatcher.event(event);
    });
  }

  private checkLater(): void {
    timer.callLater(this, this.checkPoints);
  }

  private checkPoints(): void {
    JiazuModel.instance.checkRPFamily();
  }

  // ---- what the server tells

  private familyListRes([code, guilds]: Replied<typeof messages.guilds>): void {
    noticeError(code);
    if (code !== 0) return;
    JiazuModel.instance.familylist = guilds;
    GlobalData.dispatcher.event("JIAZU_LIST_RES");
  }

  /**
   * Serves both the answer to a request and changes the server reports. The model is filled before
   * the event, because listeners read it at once; in spite of its name, JIAZU_HURT_RES is the
   * general signal that the guild's data is new.
   */
  private familySelfRes(guild: messages.OwnGuild): void {
    JiazuModel.instance.takeGuild(guild);
    GlobalData.dispatcher.event("JIAZU_HURT_RES");
    this.checkPoints();
  }

  private takeChanged(
    [code, guild]: Replied<typeof messages.decided>,
    event: "JIAZU_SHENPI_RES" | "JIAZU_TICHU_RES",
  ): void {
    noticeError(code);
    // Success without a guild in the answer changes nothing, so the model is not overwritten with
    // an empty value.
    if (code !== 0 || !guild) return;
    JiazuModel.instance.takeGuild(guild);
    GlobalData.dispatcher.event(event);
    this.checkPoints();
  }

  private FamilyUserRes(record: messages.OwnRecord): void {
    // Has to be worked out before takeRecord replaces the old record. An empty guild id counts as
    // leaving only if the player had a guild before, so a guildless player's first record closes
    // no windows.
    const hasLeft = JiazuModel.instance.hasJiazu && record[0] === "";
    JiazuModel.instance.takeRecord(record);
    if (hasLeft) this.leave();
    GlobalData.dispatcher.event("JIAZU_SELF_RES");
    // The red points are checked a second later, apart from the event, which goes out at once.
    timer.after(POINTS_AFTER_MS, this, this.checkPoints);
  }

  private leave(): void {
    SystemNoticeManager.instance.addNotice("你已退出帮会");
    // Both ends are included: 2445 - 2430 + 1 gives 16 windows. The list of guilds, 2432, is among
    // them, so it has to be opened after this closing, which the delay below takes care of.
    const numbered = Array.from({ length: LAST_WINDOW - FIRST_WINDOW + 1 }, (_, i) => FIRST_WINDOW + i);
    BottomTabCtrl.instance.closeForGood([...numbered, ...OWN_WINDOWS]);
    timer.after(LIST_AFTER_MS, this, this.showList);
  }

  private showList(): void {
    WindowManager.instance.open(LIST);
  }

  private familySetRes([code]: Code): void {
    noticeError(code);
    if (code === 0) {
      // The answer holds only a code, so the new settings are fetched with the guild.
      this.familySelfReq();
      GlobalData.dispatcher.event("JIAZU_SET_RES");
      if (this._isSixKarma) SystemNoticeManager.instance.addNotice("设置成功");
    }
    // Cleared after a failure as well, so that a later change of other settings doesn't report a
    // chosen sect.
    this._isSixKarma = false;
  }

  private familyDonatedRes([code, , gained, exp, level]: Replied<typeof messages.donated>): void {
    noticeError(code);
    const { selfFamilyInfo: guild } = JiazuModel.instance;
    if (code !== 0 || !guild) return;
    // Replaces only level (5) and experience (6) in a copy of the guild; the array that others may
    // hold stays untouched. Object.assign loses the tuple type, hence the cast.
    JiazuModel.instance.selfFamilyInfo = Object.assign([...guild], { 5: level, 6: exp }) as unknown as messages.Guild;
    DropNoticeManager.instance.addItems(gained.map(([id, count]) => [id, count, 0, null]));
    GlobalData.dispatcher.event("JIAZU_JUANXIAN_RES");
  }

  /**
   * On success the guild is fetched again, and the gift is announced in the guild's chat with the
   * name kept from the request, since the answer doesn't carry it.
   */
  private familyGiveAngetHuntCountRes([code]: Code): void {
    codeDispose(code, "赠送成功");
    if (code !== 0) return;
    this.familySelfReq();
    if (!this._sendTargetName) return;
    ChatCtrl.instance.sendChatMessage([
      ChatChannel.guild,
      Kind.broadcast,
      HUNT_GIVEN,
      "",
      virtualItem,
      [],
      [this._sendTargetName],
    ]);
  }

  private familyHuntTipsRes([change, best]: Replied<typeof messages.huntTips>): void {
    // Only the sign of the change counts: -2 gives the red word for a drop, 0 the white one for no
    // change.
    const [word, colour] = change > 0 ? ["提升", "#2be45e"] : change < 0 ? ["下降", "#ef432c"] : ["不变", "#ffffff"];
    const level = JiazuModel.instance.hunInfo?.[0] ?? 1;
    const text = `新一轮帮会围猎已开启<br>本轮围猎等级<font color="${colour}">${word}</font>，围猎等级为${level}级。<br>`;
    // The text is shown as markup, so a player's name is escaped; otherwise a "<" in it would be
    // read as a tag. Without a best member the line is left out.
    const name = best ? `昨日围猎值第一的成员:<font color="#ffd592">${escapeHtml(best)}</font>` : "";
    alert("围猎开启", text + name);
  }

  private familyHuntCopyReward([rewards]: Replied<typeof messages.huntRewards>): void {
    WindowManager.instance.openDialog(SWEPT, [rewards.map(([id, count]) => [id, count, 0, null]), "围猎奖励"]);
  }

  // ---- what the player wants

  familyListReq(): void {
    Channel.instance.publish(messages.askGuilds);
  }

  /**
   * Does the same as familyListReq under another spelling; JiazuDatingPanel calls this one.
   */
  FamilyListReq(): void {
    this.familyListReq();
  }

  familyUserReq(): void {
    Channel.instance.publish(messages.askOwnRecord);
  }

  familySelfReq(): void {
    Channel.instance.publish(messages.askOwnGuild);
  }

  /** Founds a guild, or renames the one that the player leads. */
  familyCreateReq(name: string, banner: number, pattern: number, surname: number): void {
    Channel.instance.publish(messages.create, [name, banner, pattern, surname]);
  }

  familyApplyReq(guildIds: readonly string[]): void {
    Channel.instance.publish(messages.apply, [guildIds]);
  }

  /**
   * The message takes a list of applicants, so the single id is wrapped, and the decision travels
   * as 1 or 0.
   */
  familyAcceptReq(applicantId: number, isWelcome: boolean): void {
    Channel.instance.publish(messages.decide, [[applicantId], isWelcome ? 1 : 0]);
  }

  familyKickReq(memberId: number): void {
    Channel.instance.publish(messages.remove, [memberId]);
  }

  familyDissolveReq(): void {
    Channel.instance.publish(messages.dissolve);
  }

  familyQuitReq(): void {
    Channel.instance.publish(messages.quit);
  }

  /** The sect is chosen where it differs from the guild's: only then the player hears that it is done. */
  familySetReq(power: number, approves: number, closed: number, sect: number): void {
    // Compared before sending, while the model still holds the old sect. With sect 2 in the model,
    // sending 2 stays quiet on success, while sending 3 brings the notice.
    this._isSixKarma = sect !== JiazuModel.instance.sixKarma;
    Channel.instance.publish(messages.set, [power, approves, closed, sect]);
  }

  familyImpeachReq(): void {
    Channel.instance.publish(messages.impeach);
  }

  FamilySetCaptainReq(memberId: number): void {
    Channel.instance.publish(messages.handOver, [memberId]);
  }

  /** 0: all that can be given. */
  familyDonatedReq(id: number): void {
    Channel.instance.publish(messages.donate, [id]);
  }

  /**
   * Like the other claims, this leaves the model alone; a reward counts as taken only once the
   * server's data says so.
   */
  familyGetLevelRewardReq(id: number): void {
    Channel.instance.publish(messages.claimLevel, [id]);
  }

  familyGetTaskRewardReq(id: number): void {
    Channel.instance.publish(messages.claimTask, [id]);
  }

  familyGetTaskWeekRewardReq(id: number): void {
    Channel.instance.publish(messages.claimWeek, [id]);
  }

  familyJuanxianGetRewardReq(id: number): void {
    Channel.instance.publish(messages.claimDonation, [id]);
  }

  // ---- the hunt

  FamilyGetHuntHitRewardReq(id: number): void {
    Channel.instance.publish(messages.claimHit, [id]);
  }

  FamilyBuyHuntTimesReq(): void {
    Channel.instance.publish(messages.buyHunt);
  }

  FamilySweepHuntReq(times: number): void {
    Channel.instance.publish(messages.sweepHunt, [times]);
  }

  familyGiveHuntCountReq(memberId: number, name: string): void {
    // Kept for the chat message that follows a successful answer.
    this._sendTargetName = name;
    Channel.instance.publish(messages.giveHunt, [memberId]);
  }

  familyGiveHuntAwardReward(box: number): void {
    Channel.instance.publish(messages.claimHuntScore, [box]);
  }

  familyHuntTipsReq(): void {
    Channel.instance.publish(messages.askHuntTips);
  }
}
