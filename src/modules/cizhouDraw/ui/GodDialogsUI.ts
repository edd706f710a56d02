/*
 * Lays out two dialogs, both 640 wide: one shows a model with its name and attributes, the other a
 * lock of four digits. They share the centred text style, while the lock builds its columns from
 * small functions of the column index. Wells, digits and arrows all take their x from the same two
 * numbers, which keeps each column in line. The wells are listed before the digits so that the
 * digits are drawn on top of them.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseActivityDialog } from "../../common/BaseActivityDialog";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { AvatarClip } from "../../widgets/AvatarClip";

/**
 * Margins of 40 on both sides of 560 fill the 640 of either dialog, so centred text is centred in
 * the frame. Entries give their own y and may override size and colour.
 */
const text = { type: "Text", x: 40, width: 560, align: "center", fontSize: 24, color: "#fbe6b4" } as const;

/**
 * The box of the model has its origin at x 320, the middle of both the dialog and the glow behind
 * it (95 + 450 / 2). The level is drawn from glyph pictures in the order of its sheet, so only
 * those twelve characters can be shown.
 */
export class ActivityCizhouGodBlessingShowDialogUI extends layout(BaseActivityDialog, { width: 640, height: 760 }, [
  { ...dialogFrame, width: 640, height: 760 },
  { ...dialogTitle, text: "天神神器", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { type: "Image", skin: "cizhou/img_dajiang_guang.png", x: 95, y: 90, width: 450, height: 450 },
  { type: "Box", var: "modelShowBox", x: 320, y: 510, child: [{ type: AvatarClip, var: "avatar" }] },
  { type: "FontClip", var: "lvTex", skin: "ride/font_zuoqi_jie.png", sheet: "0123456789ab", x: 480, y: 120 },
  { ...text, var: "nameTxt", y: 548, fontSize: 30, bold: true, color: "#ffd592" },
  { ...text, text: "属性加成", y: 600 },
  { ...text, var: "attr1", y: 640, color: "#2be45c" },
  { ...text, var: "attr2", y: 676, color: "#2be45c" },
  { ...dialogHint, x: 120, y: 780, width: 400 },
]) {}

/**
 * Left edge of the first column and the distance from one column to the next. Four wells of 100
 * end at 90 + 3 * 120 + 100 = 550, which leaves 90 on the right as on the left.
 */
const [FIRST, STEP] = [90, 120];
/**
 * Has the same box as the well of that column, so that centring the text in both directions puts
 * the digit in the middle of the well.
 */
const digit = (i: number) =>
  ({ type: "Text", width: 100, x: FIRST + i * STEP, y: 206, height: 100, align: "center", valign: "middle" }) as const;
/**
 * The look of a digit is kept apart from its place and spread after it, so a key set in both would
 * take its value from here.
 */
const shown = { fontSize: 72, bold: true, color: "#ffe9b8", stroke: 4, strokeColor: "#2a1608" } as const;
/**
 * Column 2, for example, starts at 90 + 2 * 120 = 330. The width of 100 must stay below STEP, or
 * neighbouring wells would touch.
 */
const well = (i: number) =>
  ({
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: FIRST + i * STEP,
    y: 206,
    width: 100,
    height: 100,
  }) as const;
/**
 * One picture of an arrow to the right serves both ways: -90 turns it up and 90 turns it down. The
 * anchor is in its middle, so it turns in place and x means the centre of the column, 90 + 50 + 2
 * * 120 = 380 for column 2. Once turned it is 48 high, so around y 172 it ends at 196, 10 above
 * the well.
 */
const turn = (i: number, y: number, rotation: number) =>
  ({
    type: "Button",
    skin: "common/btn_common_you.png",
    x: FIRST + 50 + i * STEP,
    y,
    width: 48,
    height: 62,
    anchorX: 0.5,
    anchorY: 0.5,
    rotation,
  }) as const;

/** Four digits that the player turns. */
export class GodLockUI extends layout(BaseDialog, { width: 640, height: 560 }, [
  { ...dialogFrame, width: 640, height: 560 },
  { ...dialogTitle, text: "天机锁", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { ...text, text: "每位校尉知晓一位密码，齐心协力方能开锁", y: 100, fontSize: 22, color: "#b8bfc9" },
  well(0),
  well(1),
  well(2),
  well(3),
  { ...digit(0), ...shown, var: "digit0" },
  { ...digit(1), ...shown, var: "digit1" },
  { ...digit(2), ...shown, var: "digit2" },
  { ...digit(3), ...shown, var: "digit3" },
  { ...turn(0, 172, -90), var: "up0" },
  { ...turn(1, 172, -90), var: "up1" },
  { ...turn(2, 172, -90), var: "up2" },
  { ...turn(3, 172, -90), var: "up3" },
  { ...turn(0, 342, 90), var: "down0" },
  { ...turn(1, 342, 90), var: "down1" },
  { ...turn(2, 342, 90), var: "down2" },
  { ...turn(3, 342, 90), var: "down3" },
  { ...text, var: "clueTxt", y: 392, color: "#2be45c" },
  { ...goldButton, var: "tryBtn", label: "开锁", x: 220, y: 436 },
  { ...text, var: "leftTxt", y: 516, fontSize: 20, color: "#b8bfc9" },
  { ...dialogHint, x: 120, y: 580, width: 400 },
]) {}
