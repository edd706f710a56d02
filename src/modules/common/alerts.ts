import { GlobalData } from "../../base/GlobalData";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";

const CONFIRM_DIALOG = 12;
const RULE_DIALOG = 900301;

type Action = (() => void) | null | undefined;
/** With `bindClose` the close button gives this answer too. */
export type OkInfo = readonly [action?: Action, label?: string | null, bindClose?: boolean];
export type CancelInfo = OkInfo;

export type AlertParam = readonly [
  title: string,
  /** HTML. What players have typed must pass `escapeHtml` first. */
  content: string,
  okInfo: OkInfo,
  /** Null: there is nothing but OK. */
  cancelInfo: CancelInfo | null,
  /** Says below the dialog that a tap outside closes it. */
  showHint: boolean,
  /** A remark in small letters below the content. */
  tipText: string | null,
  /** Above 0: the player can decide not to be asked again in this run. */
  noticeId: number,
  /** Seconds until OK can be tapped. */
  coolDown: number,
  /** 0 centred, 1 from the left. */
  align: number,
];

/** Asks the player; what he doesn't want to be asked again is done at once. */
export function alert(
  title: string,
  content: string,
  okInfo: OkInfo = [],
  cancelInfo: CancelInfo | null = null,
  showHint = true,
  tipText: string | null = null,
  noticeId = 0,
  coolDown = 0,
  align = 0,
): void {
  if (noticeId > 0 && GlobalData.noMoreNoticeArr[noticeId]) {
    okInfo[0]?.();
    return;
  }
  const param: AlertParam = [title, content, okInfo, cancelInfo, showHint, tipText, noticeId, coolDown, align];
  WindowManager.instance.openDialog(CONFIRM_DIALOG, param);
}

export type RuleParam = readonly [title: string, html: string];

export function ruleAlert(title: string, html: string): void {
  WindowManager.instance.openDialog(RULE_DIALOG, [title, html] satisfies RuleParam);
}

/** Explains a feature; a rule that no table knows is logged. */
export function ruleHelp(id: number): void {
  const rule = DataCfg.getCfgById("rule_help", id);
  if (rule) ruleAlert(rule.title || "规则说明", rule.text);
  else console.error(`there is no rule ${id}`);
}
