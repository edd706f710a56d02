/*
 * Passes requests for the merged-server events to the channel and the answers on to MergeModel.
 * Messages that carry state go straight into the model; most answers to an action bring just a
 * code, and on success the matching state is requested again. The wheel is different: its result
 * waits in a field until the view collects it.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Body } from "../../net/codec";
import type { MessageId } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { formatItemData } from "../common/items";
import { FamilyChallengeCfg } from "../config/familyTables";
import { WindowManager } from "../core/WindowManager";
import { codeDispose, noticeError } from "../notice/noticeError";
import { MergeModel } from "./MergeModel";
import * as messages from "./messages";

/**
 * The window that shows the prizes of the wheel.
 */
const GAINS = 212;

/** Speaks with the server of the events of merged servers. */
export class MergeCtrl extends BaseCtrl {
  static get instance(): MergeCtrl {
    return BaseCtrl.single(MergeCtrl);
  }

  /** The fields on which the wheel stops, and what they bring: shown when the light has arrived. */
  turned: readonly [fields: readonly number[], prizes: readonly (readonly [number, number])[]] | null = null;

  override setup(): void {
    const model = () => MergeModel.instance;
    // Builds the handler for answers that bring a code. With words given, codeDispose gets every
    // code; without them, only a failure is reported. Code 0 then asks for the state anew, since
    // the answer itself doesn't update the model; after a failure nothing is asked.
    const asksAgain =
      (ask: MessageId<null>, words = "") =>
      ([code]: readonly [code: number, ...rest: readonly Body[]]): void => {
        if (words) codeDispose(code, words);
        else if (code !== 0) noticeError(code);
        if (code === 0) Channel.instance.publish(ask);
      };
    Channel.instance
      .subscribe(messages.gifts, this, (told) => model().updateGifts(told))
      .subscribe(messages.giftBought, this, asksAgain(messages.askGifts, "购买成功"))
      .subscribe(messages.turn, this, (told) => model().updateTurn(told))
      .subscribe(messages.turnDrawn, this, ([code, fields, prizes]) => {
        if (code !== 0) noticeError(code);
        // Set before the event goes out, so that its listeners find the result. A failure clears
        // the field and still sends the event, which lets a waiting view learn that no prizes are
        // coming.
        this.turned = code === 0 ? [fields, prizes] : null;
        GlobalData.dispatcher.event("MERGE_TURN_GIVE_REPLY");
      })
      .subscribe(messages.hunt, this, (told) => model().updateHunt(told))
      .subscribe(messages.huntDrawn, this, ([code]) => {
        if (code !== 0) noticeError(code);
        // Asked even after a failure, unlike the handlers built above.
        this.askHunt();
      })
      .subscribe(messages.specialChosen, this, asksAgain(messages.askHunt))
      .subscribe(messages.bigChosen, this, asksAgain(messages.askHunt))
      .subscribe(messages.huntRebate, this, (told) => model().updateRebate(told))
      .subscribe(messages.huntRebateClaimed, this, asksAgain(messages.askHuntRebate, "领取成功"))
      .subscribe(messages.huntLog, this, (told) => model().updateLog(told))
      .subscribe(messages.challenge, this, (told) => model().updateChallenge(told))
      .subscribe(messages.challengeClaimed, this, asksAgain(messages.askChallenge, "领取成功"))
      .subscribe(messages.guildPlaces, this, (told) => model().updateGuildPlaces(told))
      .subscribe(messages.memberPlaces, this, (told) => model().updateMemberPlaces(told));
    GlobalData.dispatcher.on("BAG_UPDATE", this, () => model().checkRP());
  }

  /**
   * Fetches the opening state of the events. The log of the hunt is left to askHunt, and the
   * places of guilds and members aren't asked for here.
   */
  override requstData(): void {
    const { askTurn, askChallenge, askHunt, askHuntRebate, askGifts } = messages;
    for (const ask of [askTurn, askChallenge, askHunt, askHuntRebate, askGifts]) this.ask(ask);
  }

  ask(id: MessageId<null>): void {
    Channel.instance.publish(id);
  }

  /**
   * A draw can change the state, the log and the rebate of the hunt, so the three are asked for
   * together.
   */
  askHunt(): void {
    for (const ask of [messages.askHunt, messages.askHuntLog, messages.askHuntRebate]) this.ask(ask);
  }

  /**
   * The senders are arrow functions, so they keep their controller when handed on as callbacks.
   */
  buyGift = (packId: number): void => void Channel.instance.publish(messages.buyGift, [packId]);

  publicMergeXunBaoTurn = (times: number): void => void Channel.instance.publish(messages.drawHunt, [times]);

  chooseSpecial = (itemId: number): void => void Channel.instance.publish(messages.chooseSpecial, [itemId]);

  /**
   * The list is a single field of the message, hence the double brackets: items 3 and 7 go out as
   * [[3, 7]].
   */
  chooseBig = (itemIds: readonly number[]): void => void Channel.instance.publish(messages.chooseBig, [itemIds]);

  claimRebate = (rowId: number): void => void Channel.instance.publish(messages.claimHuntRebate, [rowId]);

  publishMergeFamilyGive = (rowId: number): void => void Channel.instance.publish(messages.claimChallenge, [rowId]);

  /** The milestone that concerns the player first. */
  getMergeFamilyChallengeRewardScrollIndex(): number {
    const { familyChallengeInfo, familyChallengeScore, mergeChallengeRedData } = MergeModel.instance;
    if (!familyChallengeInfo) return 0;
    // Takes the first row, in table order, that is marked in the red-dot data or whose
    // specialReward isn't below the score. With 100, 200 and 300 and a score of 150, that is index
    // 1, unless the row of 100 is marked, which gives 0.
    const index = FamilyChallengeCfg.instance
      .getRewardCfgs()
      .findIndex(
        ({ id, specialReward }) => mergeChallengeRedData.includes(id) || specialReward >= familyChallengeScore,
      );
    // When no row fits, findIndex gives -1 and the list starts at the top.
    return Math.max(0, index);
  }

  drawTurn = (times: number): void => void Channel.instance.publish(messages.drawTurn, [times]);

  chooseWish = (itemId: number): void => void Channel.instance.publish(messages.chooseWish, [itemId]);

  /** Tells what the wheel has brought, once. */
  showTurned(): void {
    const [, prizes = []] = this.turned ?? [];
    this.turned = null;
    if (prizes.length > 0) WindowManager.instance.open(GAINS, [formatItemData(prizes)]);
  }
}
