/*
 * Lays out the dialog of assists and the row for one of them. The dialog holds a list, a box for
 * when there is nobody to list, and two buttons below. Both the box and the list start visible and
 * cover the same area, so the dialog's code has to choose between them.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ItemRender } from "../../core/ItemRender";
import type { Assist } from "../assists";

/**
 * The text doesn't take the mouse, so it can't catch clicks meant for what lies under it.
 */
export class AssistRowUI extends layout(ItemRender<Assist>, { width: 600, height: 150 }, [
  { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", width: 600, height: 150 },
  {
    type: "HTMLDivElement",
    var: "txtDesc",
    name: "txtDesc",
    x: 20,
    y: 56,
    width: 560,
    height: 60,
    mouseEnabled: false,
  },
]) {}

/**
 * The list is 466 high, which fits three rows exactly: 3 * 150 + 2 * 8. It names no cell here. The
 * hint at y 808 stands below the frame, which ends at 790.
 */
export class VaultLogsHelpsDialogUI extends layout(BaseDialog, { width: 674, height: 790 }, [
  { ...dialogFrame, width: 674, height: 790 },
  { ...dialogTitle, text: "助战邀请", langCode: 1066001, x: 107, width: 460 },
  { ...dialogClose, x: 628, y: -12 },
  {
    type: "Box",
    var: "goEmpty",
    x: 187,
    y: 220,
    width: 300,
    height: 260,
    child: [
      { type: "Image", skin: "lanyuan/img_vq_wuren.png", x: 60, width: 180, height: 180 },
      {
        type: "Text",
        text: "暂无玩家",
        langCode: 1066002,
        y: 200,
        width: 300,
        align: "center",
        fontSize: 26,
        color: "#b8bfc9",
      },
    ],
  },
  { type: "List", var: "listLog", x: 37, y: 100, width: 600, height: 466, repeatX: 1, spaceY: 8, vScrollBarSkin: "" },
  { ...jadeButton, var: "btnThanks", label: "一键点赞", langCode: 1066003, x: 112, y: 650 },
  { ...goldButton, var: "btnInvite", label: "邀请助力", langCode: 1066004, x: 362, y: 650 },
  { ...dialogHint, text: "点击空白区域关闭", langCode: 1066005, x: 137, y: 808, width: 400 },
]) {}
