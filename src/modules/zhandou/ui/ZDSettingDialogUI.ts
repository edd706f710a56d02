/*
 * Lays out the settings in two blocks, set1 and set2, each a box with its heading inside, so that
 * a block can be hidden or moved as a whole. bfBox groups its tick and text for the same reason.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const heading = { type: "Text", x: 44, height: 34, valign: "middle", fontSize: 26, color: "#ffd592" } as const;
/**
 * With toggle off, a tap doesn't change the picture by itself; code sets the selected state, and
 * so the tick can't run ahead of the setting.
 */
const check = {
  type: "Button",
  skin: "common/btn_tonyong_27.png",
  stateNum: 2,
  toggle: false,
  width: 36,
  height: 36,
} as const;
/**
 * Centres single lines; txtContinue wraps, so it goes back to the top.
 */
const says = { type: "Text", valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;

/**
 * The frame is tied to all four edges and the hint to the bottom, so both follow when the dialog's
 * height changes.
 */
export class ZDSettingDialogUI extends layout(BaseDialog, { width: 676, height: 360 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "战斗设置", langCode: 1172001, x: 138, width: 400 },
  { ...dialogClose, x: 632, y: -12 },
  {
    type: "Box",
    var: "set1",
    y: 92,
    width: 676,
    height: 130,
    child: [
      { ...heading, text: "队友设置", langCode: 1172002 },
      { ...check, var: "jzBtn", x: 60, y: 44 },
      { ...says, text: "家族模式(取消勾选可攻击家族玩家)", langCode: 1172003, x: 110, y: 44, width: 520, height: 36 },
      {
        type: "Box",
        var: "bfBox",
        y: 88,
        width: 676,
        height: 36,
        child: [
          { ...check, var: "bfBtn", x: 60 },
          { ...says, text: "本服模式(取消勾选可攻击本服玩家)", langCode: 1172004, x: 110, width: 520, height: 36 },
        ],
      },
    ],
  },
  {
    type: "Box",
    var: "set2",
    y: 226,
    width: 676,
    height: 112,
    child: [
      { ...heading, text: "战斗设置", langCode: 1172001 },
      { ...check, var: "btnContinue", x: 60, y: 42 },
      { ...says, var: "txtContinue", x: 110, y: 40, width: 504, wordWrap: true, leading: 6, valign: "top" },
    ],
  },
  { ...dialogHint, bottom: -44, x: 138, width: 400 },
]) {}
