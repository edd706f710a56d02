/*
 * Holds what the server has told about flowers given and received, and looks up the flower, its
 * names and the ranking conditions in activity data and tables. The controller writes the fields;
 * dialogs read them after the matching event.
 */
import type { RowOf } from "../../../content/table";
import { ActivityCizhouModel } from "../activity_cizhou/ActivityCizhouModel";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { RankEmailCfg } from "../config/RankEmailCfg";
import { ActivityOpenModel } from "../funcOpen/ActivityOpenModel";
import type { Gift, HelperDetails, Receiver } from "./messages";

const [RECEIVED, TEXTS, HELPERS] = [88010, 88050, 902250];
const [IN_CALLS, IN_LABELS] = [1, 3];

/** Flowers that players send each other. */
export class ActivityCizhouFlowerGameModel {
  static get instance(): ActivityCizhouFlowerGameModel {
    return ModulesUtil.getInstance(ActivityCizhouFlowerGameModel);
  }

  /**
   * Sent gifts come first, and the history dialog picks its side by that index.
   */
  historyInfo: readonly [sent: readonly Gift[], received: readonly Gift[]] = [[], []];
  receiveVal = 0;
  receiveRankListInfo: readonly Receiver[] = [];
  /** 8611007 in the first half of the week, 8611008 from Thursday on. */
  SendRankId = 0;
  /**
   * Grows batch by batch; the ranking panel sets it back to null when a new ranking arrives.
   */
  receiveRankDetailInfo: readonly HelperDetails[] | null = null;
  endTime = 0;

  /** The flower that the activity is about this time. */
  get flower(): number {
    // A missing activity, a missing field or an entry that is not a number all give 0.
    const [item] = ActivityOpenModel.instance.getActivityInfo(RECEIVED)?.[5] ?? [];
    return typeof item === "number" ? item : 0;
  }

  get held(): number {
    return getPropCountById(this.flower);
  }

  get flowerName(): string {
    return ActivityCizhouModel.instance.getActivityFormatStr(TEXTS, IN_LABELS);
  }

  get nameInCalls(): string {
    return ActivityCizhouModel.instance.getActivityFormatStr(TEXTS, IN_CALLS);
  }

  /** How many it takes to stand at a place. */
  getReceiverRankInfo(place: number): number {
    // Depends on `SendRankId`, which is 0 until the receivers' reply has come; a place without a
    // row gives 0.
    return RankEmailCfg.instance.getRankEmailItem(this.SendRankId, place)?.rankCondition ?? 0;
  }

  getHelperRankInfo(place: number): number {
    return RankEmailCfg.instance.getRankEmailItem(HELPERS, place)?.rankCondition ?? 0;
  }

  getHelperRank(): readonly RowOf<"rank_email">[] {
    return RankEmailCfg.instance.getRankCfgByType(HELPERS);
  }

  detailsOf(receiver: number): HelperDetails | undefined {
    // The first match wins, so an answer put in front hides an older one for the same receiver.
    return this.receiveRankDetailInfo?.find(([id]) => id === receiver);
  }
}
