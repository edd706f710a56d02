import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { getColorByQuality } from "../common/colours";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import { FairyCfg } from "../config/FairyCfg";
import type { ItemRecord } from "../player/messages";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { type Escort, type EscortLog, SendState } from "./messages";
import { ASSISTS_A_DAY, percentageOf, rewardsOf, SENT_A_DAY } from "./rules";

const parameter = (id: number): number => BlendCfg.instance.getIntParam(id)?.[0] ?? 0;

/** The escorts that are under way, the player's own among them. */
export class FairyModel {
  static get instance(): FairyModel {
    return ModulesUtil.getInstance(FairyModel);
  }

  /** Those that the player may help with. */
  escortListFull: readonly Escort[] = [];
  /** How often he has helped today. */
  intercept = 0;
  sendState: SendState = SendState.none;
  own: Escort | null = null;
  sent = 0;
  /** Whose escort he has helped with last; the result names him. */
  targetRobPlayerName = "";
  /** The newest first. */
  log: readonly EscortLog[] = [];

  get assistsLeft(): number {
    return parameter(ASSISTS_A_DAY) - this.intercept;
  }

  get sendsLeft(): number {
    return parameter(SENT_A_DAY) - this.sent;
  }

  takeOwn(state: SendState, own: Escort | null, assists: number, sent: number): void {
    Object.assign(this, { sendState: state, own, intercept: assists, sent });
    const isFree = state === SendState.none && this.sendsLeft > 0;
    RedPointCtrl.instance.setRPProperty("fairyRP", state === SendState.arrived || isFree);
    GlobalData.dispatcher.event("FAIRY_UPDATE");
  }

  /** Luck as a percentage of the rewards. */
  calcPer(luck: number): readonly [percentage: number] {
    return [percentageOf(luck)];
  }

  getFairyRewardShow(kind: number, percentage: number, isOwn: boolean): ItemRecord[] {
    const award = FairyCfg.instance.getCfgById(kind)?.award ?? [];
    return rewardsOf(award, percentage, isOwn).map(([id, count]) => [id, count, 0, null]);
  }

  /** What stands above the figure of an escort. */
  getFairyNameStr(_id: number, luck: number, _guildId: string, kind: number): string {
    const row = FairyCfg.instance.getCfgById(kind);
    const name = formatHtmlStrByColor(getColorByQuality(row?.quality ?? 0), escapeHtml(row?.name ?? ""));
    return `${name}<br/>奖励${this.calcPer(luck)[0]}%`;
  }
}
