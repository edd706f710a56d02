/*
 * Lays out a dialog from the shared dialog parts, with a line of text, a centred list of items, a
 * button and a picture.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * Fields after a spread replace those of the shared part. gotImg lies over the place of getBtn,
 * and the hint at y 450 is below the frame, which ends at 430.
 */
export class H5AwardDialogUI extends layout(BaseDialog, { width: 598, height: 430 }, [
  { ...dialogFrame, width: 598, height: 430 },
  { ...dialogTitle, text: "网页登录有礼", x: 99, width: 400 },
  { ...dialogClose, x: 552, y: -12 },
  {
    type: "Text",
    text: "每天在网页登录游戏，都能领取一份奖励",
    x: 49,
    y: 100,
    width: 500,
    align: "center",
    fontSize: 24,
    color: "#d8dde4",
  },
  { type: "List", var: "list", centerX: 0, y: 156, height: 116, spaceX: 26, cell: BaseItem },
  { ...goldButton, var: "getBtn", label: "领取", x: 199, y: 316 },
  { type: "Image", var: "gotImg", skin: "common/img_common_yilingqu.png", x: 234, y: 312, width: 130, height: 76 },
  { ...dialogHint, x: 99, y: 450, width: 400 },
]) {}
