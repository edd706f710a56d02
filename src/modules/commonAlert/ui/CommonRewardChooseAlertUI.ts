/*
 * Lays out the dialog in which the player picks prizes from a grid of four columns. Below the grid
 * stand a filter, the count of what is chosen and the button that confirms. The title and the
 * upper line carry a default text, which stays unless the code that extends this sets another.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { RewardChoice } from "../RewardChoice";

/**
 * Centred on the dialog: 36 + 600 / 2 = 336, half of 672.
 */
const line = { type: "Text", x: 36, width: 600, align: "center", fontSize: 24, color: "#b8bfc9" } as const;

/**
 * `txtEmpty` stands at 290, inside the area that the list covers from 140 to 466, so it is meant
 * for an empty grid. The caption is aligned to the right and ends at 526, so the count that begins
 * at 528 follows it closely however long the caption is.
 */
export class CommonRewardChooseAlertUI extends layout(BaseDialog, { width: 672, height: 653 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, var: "txtTitle", text: "大奖选择", langCode: 272001, x: 116, width: 440 },
  { ...dialogClose, x: 626, y: -12 },
  { ...line, var: "txtDesc", text: "请选择心仪的道具作为本层大奖", langCode: 272003, y: 98 },
  {
    type: "Box",
    var: "goList",
    x: 36,
    y: 140,
    width: 600,
    height: 326,
    child: [
      {
        type: "List",
        var: "list",
        width: 600,
        height: 326,
        repeatX: 4,
        spaceX: 13,
        spaceY: 8,
        vScrollBarSkin: "",
        selectEnable: true,
        cell: RewardChoice,
      },
    ],
  },
  { ...line, var: "txtEmpty", y: 290 },
  { ...line, var: "txtBottom", y: 472, fontSize: 20 },
  {
    type: "CheckBox",
    var: "btnFilerUnActive",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    x: 44,
    y: 504,
    width: 40,
    height: 40,
    label: "只显示未激活",
    langCode: 272004,
    labelSize: 24,
    labelColors: "#b8bfc9",
  },
  {
    type: "Text",
    var: "txtSelectStatic",
    text: "当前已选择",
    langCode: 272006,
    x: 336,
    y: 510,
    width: 190,
    align: "right",
    fontSize: 24,
    color: "#b8bfc9",
  },
  { type: "Text", var: "txtSelectCount", x: 528, y: 510, fontSize: 24, color: "#2be45e" },
  { ...goldButton, var: "goBtn", x: 236, y: 558, label: "确定选择", langCode: 272002 },
  { ...dialogHint, text: "点击空白区域关闭", langCode: 272005, x: 136, y: 670, width: 400 },
]) {}
