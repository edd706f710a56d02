/*
 * Lays out a dialog that shows one item, a line of text and a single button towards topping up.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "./dialogParts";

/**
 * The button's middle is 199 + 200 / 2 = 299, half of the width of 598. The hint stands 20 below
 * the lower edge at 430.
 */
export class TopUpDialogUI extends layout(BaseDialog, { width: 598, height: 430 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, x: 99, width: 400 },
  { ...dialogClose, x: 552, y: -12 },
  { type: BaseItem, var: "item", x: 249, y: 104 },
  {
    type: "Text",
    var: "contentTxt",
    x: 49,
    y: 232,
    width: 500,
    align: "center",
    fontSize: 24,
    color: "#d8dde4",
  },
  { ...goldButton, var: "topUpBtn", label: "前往充值", x: 199, y: 314 },
  { ...dialogHint, x: 99, y: 450, width: 400 },
]) {}
