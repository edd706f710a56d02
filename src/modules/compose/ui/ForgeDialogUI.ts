/*
 * Lays out a 620 by 480 dialog on top of BaseDialog, with a bordered area for a rich text and two
 * item slots, and a cancel and a confirm button below it.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * Goes only to okBtn, as its guideCompId.
 */
const FIND_TOOLS = 998;

/**
 * Keys written after a spread part win over it. The hint at y 500 lies below the frame, which ends
 * at 480.
 */
export class ForgeDialogUI extends layout(BaseDialog, { width: 620, height: 480 }, [
  { ...dialogFrame, width: 620, height: 480 },
  {
    type: "Image",
    var: "borderImg",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 30,
    y: 84,
    width: 560,
    height: 278,
  },
  { ...dialogTitle, text: "提示", langCode: 441003, x: 110, width: 400 },
  { ...dialogClose, x: 574, y: -12, visible: false },
  { type: "HTMLDivElement", var: "contentTxt", x: 50, y: 104, width: 520, height: 90 },
  { type: BaseItem, var: "item1", x: 170, y: 206 },
  { type: BaseItem, var: "item2", x: 350, y: 206 },
  { ...jadeButton, var: "cancelBtn", x: 80, y: 380, label: "取消", langCode: 441002 },
  { ...goldButton, var: "okBtn", x: 340, y: 380, label: "前往寻宝", langCode: 441001, guideCompId: FIND_TOOLS },
  { ...dialogHint, text: "点击空白处退出", langCode: 441004, x: 110, y: 500, width: 400 },
]) {}
