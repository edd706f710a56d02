/*
 * Lays out the feedback dialog: four kinds to choose from, a text field of at most 200 characters,
 * and buttons to submit or to reach customer service.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * These numbers end up in the names `type1` to `type4` and `typeImg1` to `typeImg4`; `as const`
 * keeps them literal in the types.
 */
const TYPES = [1, 2, 3, 4] as const;
/**
 * In the order of `TYPES`: type 1 takes the word at index 0.
 */
const WORDS = ["玩法", "画面", "福利", "其他"];

/**
 * The boxes stand 144 apart and are 130 wide, leaving gaps of 14. Type 4 starts at 54 + 3 * 144 =
 * 486 and ends at 616, inside the width of 660.
 */
export class IdeaDialogUI extends layout(BaseDialog, { width: 660, height: 560 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "意见与建议", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  ...TYPES.map(
    (type) =>
      ({
        type: "Box",
        var: `type${type}`,
        x: 54 + (type - 1) * 144,
        y: 108,
        width: 130,
        height: 44,
        mouseEnabled: true,
        child: [
          { type: "Image", var: `typeImg${type}`, skin: "common/icon_dl_gou01.png", width: 44, height: 44 },
          { type: "Text", text: WORDS[type - 1] ?? "", x: 54, y: 9, fontSize: 24, color: "#ffffff" },
        ],
      }) as const,
  ),
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 40,
    y: 174,
    width: 580,
    height: 250,
  },
  {
    type: "TextInput",
    var: "ideaTxt",
    prompt: "请写下您的想法",
    multiline: true,
    maxChars: 200,
    x: 64,
    y: 194,
    width: 532,
    height: 210,
    fontSize: 24,
    leading: 6,
    color: "#ffffff",
  },
  { ...goldButton, var: "upBtn", label: "提交", x: 110, y: 448 },
  { ...jadeButton, var: "serverBtn", label: "联系客服", x: 350, y: 448 },
  { ...dialogHint, x: 130, bottom: -44, width: 400 },
]) {}
