/*
 * Lays out a dialog that sells more tries and shows what the next privilege level would give.
 * `upBox` sets the current level beside the next one with an arrow between, while `maxBox` shows a
 * single level in the same place. Both are built by one helper, so their nodes differ only in the
 * prefix of their names. The code that uses the layout chooses which of the boxes is seen.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * Background of one level; `level` adds the `x`.
 */
const plate = {
  type: "Image",
  skin: "common/img_common_tongyonghd.png",
  sizeGrid: "24,24,24,24",
  y: 0,
  width: 264,
  height: 190,
} as const;
/**
 * Has no `x`, so it starts at the left edge of the box that `level` puts around it and the digits.
 */
const badge = { type: "Image", skin: "common/image_common_svip.png", width: 130, height: 48, y: 34 } as const;
/**
 * Draws digits from a picture whose glyphs stand in the order of `sheet`, so only 0 to 9 can be
 * shown.
 */
const digits = { type: "FontClip", skin: "common/img_SVIP_shuzi.png", sheet: "0123456789", y: 36 } as const;
/**
 * As wide as the plate, so text centred in it is centred on the plate.
 */
const gain = { type: "HTMLDivElement", y: 118, width: 264, height: 36, mouseEnabled: false } as const;

/** A level and what it gives; the badge and its digits move together with the kind of level. */
const level = <Name extends string>(x: number, name: Name) =>
  [
    { ...plate, x },
    {
      type: "Box",
      x: x + 54,
      child: [
        { ...badge, var: `${name}ClipBg` as const },
        { ...digits, var: `${name}Clip` as const },
      ],
    },
    { ...gain, var: `${name}Txt` as const, x },
  ] as const;

/**
 * The pair is symmetric: plates at 32 and 364, each 264 wide, leave 32 outside and 16 on either
 * side of the arrow. The single plate at 198 is centred, 198 + 132 = 330. `maxLimit` lies over the
 * strip of `MoneyBox`, so show one of the two at a time.
 */
export class VipTimesAlertUI extends layout(BaseDialog, { width: 660, height: 624 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, var: "txtTitle", text: "提升特权", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { type: "HTMLDivElement", var: "tipsTxt", x: 30, y: 112, width: 600, height: 36, mouseEnabled: false },
  {
    type: "Box",
    var: "upBox",
    y: 176,
    child: [
      ...level(32, "cur"),
      { type: "Image", skin: "common/icon_common_jiantou2.png", x: 312, y: 78, width: 36, height: 34 },
      ...level(364, "next"),
    ],
  },
  { type: "Box", var: "maxBox", y: 176, visible: false, child: [...level(198, "max")] },
  {
    type: "Text",
    var: "maxLimit",
    text: "已达最高特权",
    y: 408,
    width: 660,
    align: "center",
    fontSize: 28,
    bold: true,
    color: "#2be45c",
  },
  {
    type: "Box",
    var: "MoneyBox",
    y: 396,
    child: [
      { type: "Text", text: "价格：", x: 130, y: 6, fontSize: 24, color: "#b8bfc9" },
      { type: "Image", var: "costImg", x: 200, width: 36, height: 36 },
      { type: "Text", var: "costTxt", x: 242, y: 5, fontSize: 26, color: "#ffffff" },
      { type: "Text", text: "今日已购：", x: 366, y: 6, fontSize: 24, color: "#b8bfc9" },
      { type: "Text", var: "boughtTxt", x: 484, y: 5, fontSize: 26, color: "#ffffff" },
    ],
  },
  {
    type: "Box",
    var: "btnBox",
    x: 230,
    y: 512,
    width: 200,
    height: 74,
    child: [{ ...goldButton, var: "buyBtn", label: "购买次数" }],
  },
  { ...dialogHint, x: 130, bottom: -44, width: 400 },
]) {}
