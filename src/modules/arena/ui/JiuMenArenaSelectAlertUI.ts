/*
 * Lays out the dialog that shows an opponent before a challenge: rank, server, name and power
 * beside a picture, three reward cells below, then the challenge button. Parts with a `var` are
 * filled from outside, while the captions are fixed here.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * Spread first in each entry, so that keys written after it win, as `fontSize: 34` does for
 * `rank_1`.
 */
const text = { type: "Text", fontSize: 24, color: "#b8bfc9", stroke: 3, strokeColor: "#101010" } as const;
/**
 * The reward cells share this height and stand 114 apart, at x 136, 250 and 364.
 */
const slot = { type: BaseItem, y: 500 } as const;

export class JiuMenArenaSelectAlertUI extends layout(BaseDialog, { width: 600, height: 740 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "挑战对手", x: 100, width: 400 },
  { ...dialogClose, x: 554, y: -12 },
  { type: "Image", skin: "arena/img_arena_duishou.png", x: 30, y: 96, width: 540, height: 350 },
  { type: "Box", var: "player_icon", x: 180, y: 430, mouseEnabled: false },
  { ...text, var: "rank_1", x: 320, y: 150, width: 230, fontSize: 34, bold: true, color: "#ffd592" },
  { ...text, var: "server_name", x: 320, y: 206, width: 230 },
  { ...text, var: "player_name", x: 320, y: 240, width: 230, fontSize: 28, bold: true, color: "#ffffff" },
  { ...text, text: "战力", x: 320, y: 296 },
  {
    type: "FontClip",
    var: "scoreTxt",
    skin: "common/num_common_zl.png",
    sheet: ".1234567890百千万亿古戈尔",
    x: 374,
    y: 292,
    scaleX: 0.72,
    scaleY: 0.72,
  },
  { ...text, text: "获胜可得", y: 462, width: 600, align: "center", bold: true, color: "#ffd592" },
  { ...slot, var: "item1", x: 136 },
  { ...slot, var: "item2", x: 250 },
  { ...slot, var: "item3", x: 364 },
  { ...goldButton, var: "gotoBtn", label: "挑战", x: 200, y: 632 },
  { ...dialogHint, x: 100, bottom: -44, width: 400 },
]) {}
