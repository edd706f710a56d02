/*
 * Lays out the exchange dialog: title, rewards, a line of content and a buy button whose caption
 * is an HTML part laid over it. The title and button are centred by their numbers, as 134 + 400 +
 * 134 and 219 + 230 + 219 both make the width of 668.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseActivityDialog } from "../../common/BaseActivityDialog";
import { dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseItem } from "../../item/BaseItem";

const WIDTH = 668;

/**
 * The button and tipTxt cover the same place, so one has to be hidden for the other to be read.
 */
export class ActivityCommonCarnivalBuyAlertUI extends layout(BaseActivityDialog, { width: WIDTH, height: 500 }, [
  { ...dialogFrame, width: WIDTH, height: 440 },
  { ...dialogTitle, text: "兑换", x: 134, width: 400 },
  { type: "List", var: "listReward", y: 130, height: 110, spaceX: 10, cell: BaseItem },
  { type: "HTMLDivElement", var: "contentTxt", x: 34, y: 256, width: 600, height: 34, mouseEnabled: false },
  {
    ...goldButton,
    var: "btnBuy",
    x: 219,
    y: 316,
    width: 230,
    child: [{ type: "HTMLDivElement", var: "htmlBtn", y: 20, width: 230, height: 34, mouseEnabled: false }],
  },
  {
    type: "Text",
    var: "tipTxt",
    x: 34,
    y: 336,
    width: 600,
    align: "center",
    fontSize: 26,
    bold: true,
    color: "#ef432c",
  },
  { ...dialogHint, text: "点击空白区域关闭", x: 134, y: 458, width: 400 },
]) {}
