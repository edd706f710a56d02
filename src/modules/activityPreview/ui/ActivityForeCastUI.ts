/*
 * Lays out the forecast dialog: tabs on the right, and picture, state, time and rewards of the
 * chosen activity on the left, above the button to go there and the check box.
 * ActivityForeCastDialog extends it and fills the named nodes.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

const text = { type: "Text", align: "center", stroke: 3, strokeColor: "#14100c" } as const;

/**
 * The picture is 78 high in a tab of 86. The 8 left over part the tabs, so the list needs no
 * spaceY.
 */
export class ForeCastTabUI extends layout(ItemRender<RowOf<"activity_all">>, { width: 150, height: 86 }, [
  { type: "Image", var: "imgBg", skin: "common/img_claim_row.png", sizeGrid: "30,30,30,30", width: 150, height: 78 },
  { ...text, var: "nameTxt", y: 26, width: 150, fontSize: 24, bold: true, color: "#ffffff" },
]) {}

/**
 * Five tabs fill the list: 5 × 86 = 430. listTab has no cell here because the dialog sets its own
 * subclass of ForeCastTabUI, while listReward takes BaseItem directly. imgStatus begins with the
 * skin that the dialog uses for an activity that isn't on. The close button gets a var since the
 * dialog listens to it itself. The hint's y of 740 puts it below the frame, which ends at 720.
 */
export class ActivityForeCastUI extends layout(BaseDialog, { width: 680, height: 720 }, [
  { ...dialogFrame, width: 680, height: 720 },
  { ...dialogTitle, text: "今日活动", x: 140, width: 400 },
  { ...dialogClose, var: "btnClose", x: 634, y: -12 },
  { type: "Image", var: "imgBg", x: 30, y: 96, width: 460, height: 246 },
  {
    type: "Image",
    var: "imgStatus",
    skin: "huodongtixing/img_xshd_weikaiqi.png",
    x: 350,
    y: 100,
    width: 136,
    height: 70,
  },
  { type: "List", var: "listTab", x: 504, y: 96, width: 150, height: 430, repeatX: 1, spaceY: 0, selectEnable: true },
  { ...text, var: "txtLabel", x: 30, y: 358, width: 460, wordWrap: true, leading: 8, fontSize: 24, color: "#ffe9b8" },
  { type: "List", var: "listReward", x: 92, y: 430, width: 340, height: 110, repeatX: 3, spaceX: 18, cell: BaseItem },
  { ...goldButton, var: "btnGo", label: "立即前往", x: 240, y: 566 },
  {
    type: "CheckBox",
    var: "noticeBtn",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    x: 252,
    y: 660,
    width: 32,
    height: 32,
    label: "今日不再提示",
    labelSize: 22,
    labelColors: "#b8bfc9",
    labelPadding: "0,0,0,8",
  },
  { ...dialogHint, x: 140, y: 740, width: 400 },
]) {}
