/*
 * Lays out the dialog for a won challenge: current and best rank, the rise in rank, three reward
 * cells and a confirm button. Texts with both a `var` and a `text` start with that wording and can
 * be replaced later.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogFrame, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";
import { text } from "./rankParts";

/**
 * `changeRankTxt` spreads this too, but its own green comes later and wins.
 */
const value = { ...text, bold: true, color: "#ffd592" } as const;
/**
 * As wide as the dialog, so that centred lines sit in its middle.
 */
const middle = { ...text, width: 600, align: "center" } as const;
/**
 * Sits below the reward caption at y 228.
 */
const slot = { type: BaseItem, y: 270 } as const;

export class JiuMenArenaWinAlertUI extends layout(BaseDialog, { width: 600, height: 560 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "胜利", x: 100, width: 400 },
  { ...middle, var: "changeTxt", text: "您挑战的对手与您实力差距较大，已快速战斗胜利。", y: 92, fontSize: 20 },
  { ...text, text: "当前排名：", x: 70, y: 136 },
  { ...value, var: "curRankTxt", x: 190, y: 136 },
  { ...text, text: "历史最高：", x: 300, y: 136 },
  { ...value, var: "maxRankTxt", x: 420, y: 136 },
  { type: "Image", var: "upImg", skin: "arena/icon_arena_shangsheng.png", x: 490, y: 134, width: 24, height: 28 },
  { ...value, var: "changeRankTxt", x: 520, y: 136, color: "#2be45c" },
  { ...middle, var: "bonusTxt", text: "历史最高排名提升有大量绑钻奖励哦~", y: 180, fontSize: 20 },
  { ...middle, text: "获得奖励如下", y: 228, bold: true, color: "#ffd592" },
  { ...slot, var: "item1", x: 136 },
  { ...slot, var: "item2", x: 250 },
  { ...slot, var: "item3", x: 364 },
  { ...goldButton, var: "okBtn", label: "确定(8)", x: 200, y: 448 },
]) {}
