/*
 * Lays out one boss as a card: head on the left, name and life in the middle, condition on the
 * right. The right side holds two sets of entries on the same ground, fightINGIMG, fightING and
 * fightBTN for a boss that can be fought, fuhuoING and fuhuoTIME for one that is coming back. None
 * starts hidden, so the code that fills the card must show one set and hide the other.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { life, onWorld, track } from "./listParts";

/**
 * Common look of the texts; rankName overrides the size with 24 because its own value follows the
 * spread.
 */
const said = { ...onWorld, height: 32, fontSize: 22 } as const;

/**
 * The red dot is a child of fightBTN, so it hides with the button, and its place counts from the
 * button's corner: 394 + 126 = 520 on the card.
 */
export class ZDBossListItemUI extends layout(ItemRender<number>, { width: 554, height: 126 }, [
  {
    type: "Image",
    var: "bgIMG",
    skin: "common/img_common_liebiao.png",
    width: 554,
    height: 126,
    sizeGrid: "24,24,24,24",
  },
  {
    type: "Box",
    var: "boxx",
    x: 12,
    y: 13,
    width: 100,
    height: 100,
    child: [
      { type: "Image", var: "iconbgIMG", skin: "common/icon_common_headquality.png", width: 100, height: 100 },
      { type: "Image", var: "iconIMG", x: 9, y: 9, width: 82, height: 82 },
    ],
  },
  {
    ...said,
    var: "rankName",
    langCode: 1155001,
    x: 126,
    y: 20,
    width: 280,
    fontSize: 24,
    bold: true,
    color: "#ffe9b8",
  },
  { ...track, var: "processBG", x: 124, y: 70, width: 246, height: 28 },
  { ...life, var: "hpBAR", x: 127, y: 73, width: 240, height: 22 },
  {
    ...onWorld,
    var: "processValue",
    x: 124,
    y: 70,
    width: 246,
    height: 28,
    align: "center",
    fontSize: 18,
    color: "#ffffff",
  },
  {
    type: "Image",
    var: "fightINGIMG",
    skin: "zhujiemian/icon_zhandou_zhandouzhong.png",
    x: 396,
    y: 24,
    width: 30,
    height: 30,
  },
  { ...said, var: "fightING", text: "战斗中", langCode: 1155002, x: 430, y: 22, width: 100, color: "#ff8a5c" },
  {
    ...said,
    var: "fuhuoING",
    text: "复活中",
    langCode: 1155003,
    x: 400,
    y: 28,
    width: 134,
    align: "center",
    color: "#ff6a4a",
  },
  { ...said, var: "fuhuoTIME", x: 400, y: 66, width: 134, align: "center", color: "#ff6a4a" },
  {
    type: "Button",
    var: "fightBTN",
    skin: "common/btn_common_huang.png",
    label: "战斗",
    langCode: 1155004,
    labelSize: 24,
    labelColors: "#382b25",
    x: 394,
    y: 58,
    width: 144,
    height: 56,
    child: [{ ...redDot, var: "redpoint", x: 126, y: -8 }],
  },
]) {}
