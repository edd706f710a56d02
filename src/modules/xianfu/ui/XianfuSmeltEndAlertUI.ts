/*
 * Lays out the dialog for what a finished smelting has yielded: an item with its name and count, a
 * link to the details and a button to collect.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";
import { field, strong, text } from "./dialogTexts";

/**
 * Item, name and count are children of the field, so their places count from its corner: the item
 * at 120, 20 stands at 160, 176 in the dialog. lineTxt turns mouseEnabled on again because strong
 * takes false from text.
 */
export class XianfuSmeltEndAlertUI extends layout(BaseDialog, { width: 600, height: 440 }, [
  { ...dialogFrame, width: 600, height: 440 },
  { ...dialogTitle, text: "炼制结束", langCode: 1125001, x: 100, width: 400 },
  { ...dialogClose, x: 554, y: -12 },
  { ...text, text: "本次开炉收益如下", langCode: 1125002, x: 60, y: 106, fontSize: 26 },
  {
    ...strong,
    var: "lineTxt",
    text: "查看详情",
    langCode: 1125003,
    x: 420,
    y: 106,
    width: 120,
    align: "right",
    fontSize: 26,
    color: "#2be45e",
    underline: true,
    mouseEnabled: true,
  },
  {
    ...field,
    x: 40,
    y: 156,
    width: 520,
    height: 140,
    child: [
      { type: BaseItem, var: "item", x: 120, y: 20 },
      { ...strong, var: "nameTxt", x: 244, y: 32, width: 250, fontSize: 26, color: "#ffd592" },
      { ...text, var: "countTxt", x: 244, y: 74, width: 250 },
    ],
  },
  { ...goldButton, var: "btn", label: "收取", langCode: 1125004, x: 200, y: 324 },
  { ...dialogHint, text: "点击空白处退出", langCode: 1125005, x: 100, y: 460, width: 400 },
]) {}
