/*
 * Holds what the hall replies have brought: the number of messages sent today and, for each
 * category, its top player. It also turns a record into a line of HTML for the panel.
 */
import { escapeHtml } from "../../engine/html/escapeHtml";
import type { Replied } from "../../net/message";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import { DataCfg } from "../config/DataCfg";
import { Action, type ActionRecord, type hall, type TopPlayer } from "./hallMessages";

const MESSAGES = 240001;
const DAILY_MESSAGES = 29201;
const [WORDS, DEED] = ["#fffbcd", "#4ae667"];

/** Who was the first in something yesterday, and what others did to him. */
export class HallOfFrameModel {
  static get instance(): HallOfFrameModel {
    return ModulesUtil.getInstance(HallOfFrameModel);
  }

  dailyMessageNum = 0;
  private readonly tops = new Map<number, TopPlayer>();

  UpdateHallShameCross([messagesToday, top]: Replied<typeof hall>): void {
    this.dailyMessageNum = messagesToday;
    // A reply without a top player leaves those already known in place.
    if (top) this.tops.set(top[0], top);
  }

  getHallShameUser(category: number): TopPlayer | null {
    return this.tops.get(category) ?? null;
  }

  get canWrite(): boolean {
    // With a limit of 3, a count of 2 allows one more and 3 allows none. A missing parameter means
    // a limit of 0.
    return this.dailyMessageNum < (BlendCfg.instance.getIntParam(DAILY_MESSAGES)?.[0] ?? 0);
  }

  /**
   * Records and requests refer to a message by its position here, so empty entries must stay in
   * the list.
   */
  get getAllMessage(): readonly string[] {
    return BlendCfg.instance.getStringParam(MESSAGES) ?? [];
  }

  /** HTML */
  getRecordStr([, name, index, , kind, anonymous]: ActionRecord): string {
    // The line ends up in innerHTML, so markup in a name has to be escaped.
    const sender = anonymous > 0 ? "匿名玩家" : escapeHtml(name);
    const points = DataCfg.getCfgById("hall_shame_message", kind)?.addVale ?? 0;
    // Whatever is neither a message nor a like is told as a stone.
    const [deed, total] =
      kind === Action.message
        ? [formatHtmlStrByColor(WORDS, this.getAllMessage[index] ?? ""), "人气"]
        : kind === Action.like
          ? [formatHtmlStrByColor(DEED, "送上一个点赞"), "人气"]
          : [formatHtmlStrByColor(DEED, "丢了一个石头"), "冤气"];
    return `${sender}：${deed}${total}${formatHtmlStrByColor(WORDS, `+${points}`)}`;
  }
}
