/*
 * Lays out the dialog in which a player inspires his whole guild: the effect, the price as icon
 * and number, and the button. The parts with a var are left to the extending class to fill and to
 * show or hide.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const text = {
  type: "Text",
  x: 40,
  width: 592,
  align: "center",
  valign: "middle",
  fontSize: 24,
  color: "#b8bfc9",
} as const;

/**
 * The button goBtn at 382 and the line maxTex at 396 share one spot, so just one of them can be
 * shown at a time. A line that gives its own fontSize or color after the spread overrides the
 * shared text style.
 */
export class SnakeInsprieDialogUI extends layout(BaseDialog, { width: 672, height: 515 }, [
  { ...dialogFrame, width: 672, height: 515 },
  { ...dialogTitle, text: "家族鼓舞", langCode: 933001, x: 136, width: 400 },
  { ...dialogClose, x: 625, y: -12 },
  { type: "Image", skin: "faction/icon_guwu.png", x: 276, y: 96, width: 120, height: 120 },
  { ...text, text: "本家族所有成员", langCode: 933002, y: 222, height: 34 },
  { ...text, var: "attrTex", y: 258, height: 70, wordWrap: true, fontSize: 26, color: "#2be45c" },
  { type: "Image", var: "itemImg", x: 270, y: 332, width: 40, height: 40 },
  { type: "Text", var: "itemNum", x: 320, y: 336, width: 120, fontSize: 26, color: "#ffffff" },
  { ...goldButton, var: "goBtn", label: "鼓舞", langCode: 933004, x: 236, y: 382 },
  { ...text, var: "maxTex", text: "今日已鼓舞", langCode: 933005, y: 396, height: 40, fontSize: 28, color: "#ef432c" },
  { ...text, var: "openTex", y: 462, height: 30, fontSize: 20 },
  { ...dialogHint, text: "点击空白区域关闭", langCode: 933008, x: 136, y: 531, width: 400 },
]) {}
