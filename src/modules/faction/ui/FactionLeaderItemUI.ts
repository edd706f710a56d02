/*
 * Lays out the card of one office holder: background, office name, head, name, fighting power and
 * state. An office may be vacant, as its member can be null, and emptyTxt is there for that case.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { CompHead } from "../../widgets/CompHead";
import type { Member } from "../messages";
import { body, outlined, strong } from "./parts";

/** Who holds an office, and its number: -1 is that of the vice governor. */
export type Office = readonly [member: Member | null, index: number];
/**
 * Text lines take this full width and centre themselves in it, so they follow when the card
 * changes. The dialog that sets three cards side by side places them by fixed x and does not.
 */
const WIDTH = 196;

/**
 * emptyTxt at y 116 falls in the area of the head, so a vacant card needs the holder's parts
 * hidden. The characters in sheet must stand in the order of the glyphs in the picture, or wrong
 * digits are drawn.
 */
export class FactionLeaderItemUI extends layout(ItemRender<Office>, { width: WIDTH, height: 250 }, [
  { type: "Image", var: "bgImg", width: WIDTH, height: 250 },
  { ...strong, ...outlined, var: "officeTxt", y: 10, width: WIDTH, align: "center" },
  { type: CompHead, var: "head", x: 42, y: 48 },
  { ...strong, ...outlined, var: "nameTxt", y: 164, width: WIDTH, align: "center", fontSize: 22 },
  {
    type: "Box",
    var: "fightBox",
    x: 14,
    y: 192,
    width: WIDTH - 28,
    height: 28,
    child: [
      { type: "Image", skin: "common/txt_common_zl.png", width: 50, height: 28 },
      {
        type: "FontClip",
        var: "fightNum",
        skin: "common/num_common_zl.png",
        sheet: ".1234567890百千万亿古戈尔",
        x: 54,
        y: 2,
        scaleX: 0.56,
        scaleY: 0.56,
      },
    ],
  },
  { ...body, ...outlined, var: "stateTxt", y: 216, width: WIDTH, align: "center", fontSize: 20 },
  { ...strong, ...outlined, var: "emptyTxt", text: "虚位以待", y: 116, width: WIDTH, align: "center" },
]) {}
