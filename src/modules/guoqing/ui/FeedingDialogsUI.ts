/*
 * Lays out three festival dialogs: what a feeding brought, the feeding history, and a list of
 * goals with their rewards. There is no behaviour here; the parts with a `var` become members that
 * a subclass fills and listens to. In all three the closing hint lies below the frame, as at y 580
 * under a frame 560 high.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseActivityDialog } from "../../common/BaseActivityDialog";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ClaimList } from "../../widgets/ClaimList";
import { RecordLines } from "../../widgets/RecordLines";

/**
 * Each use spreads this first and then its own fields, so a later `x`, `fontSize` or `color` wins
 * over the one given here.
 */
const text = { type: "Text", x: 40, width: 460, align: "center", fontSize: 26, color: "#ffe9b8" } as const;

/**
 * The glow and the picture share the centre line of the dialog: 70 + 400 / 2 and 170 + 200 / 2
 * both give 270, half of 540.
 */
export class GuoqingDrawShowDialogUI extends layout(BaseActivityDialog, { width: 540, height: 560 }, [
  { ...dialogFrame, width: 540, height: 560 },
  { ...dialogTitle, text: "感觉长大了！", x: 70, width: 400 },
  { type: "Image", skin: "cizhou/img_dajiang_guang.png", x: 70, y: 70, width: 400, height: 400 },
  { type: "Image", var: "showImg", x: 170, y: 160, width: 200, height: 200 },
  { type: "HTMLDivElement", var: "desTex", x: 40, y: 440, width: 460, height: 40, mouseEnabled: false },
  { ...text, var: "growthTxt", y: 490, color: "#2be45c" },
  { ...dialogHint, text: "点击空白区域关闭", x: 70, y: 580, width: 400 },
]) {}

/**
 * `emptyTxt` lies inside the area of `list`, so it is meant for a list without rows. Its x of 90
 * centres the shared width of 460: 90 + 230 is 320, half of 640.
 */
export class GuoqingDrawHistoryDialogUI extends layout(BaseDialog, { width: 640, height: 700 }, [
  { ...dialogFrame, width: 640, height: 700 },
  { ...dialogTitle, var: "tipTex", text: "个人记录", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { type: RecordLines, var: "list", x: 40, y: 100, width: 560, height: 490 },
  {
    ...text,
    var: "emptyTxt",
    text: "暂无投喂记录",
    x: 90,
    y: 320,
    fontSize: 24,
    color: "#b8bfc9",
  },
  { ...pageTab, var: "btn1", label: "个人记录", x: 152, y: 610 },
  { ...pageTab, var: "btn2", label: "全服记录", x: 330, y: 610 },
  { ...dialogHint, text: "点击空白区域关闭", x: 120, y: 720, width: 400 },
]) {}

/** Goals with what they bring. */
export class FivewalkCopyTargetDialogUI extends layout(BaseDialog, { width: 700, height: 760 }, [
  { ...dialogFrame, width: 700, height: 760 },
  { ...dialogTitle, var: "titleTex", text: "成长奖励", x: 150, width: 400 },
  { ...dialogClose, x: 654, y: -12 },
  { type: ClaimList, var: "list", x: 30, y: 96, width: 640, height: 630 },
  { ...dialogHint, text: "点击空白区域关闭", x: 150, y: 780, width: 400 },
]) {}
