/*
 * Lays out a group of prizes as a title with a grid below it, and the single prize in that grid.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { NamedItem } from "../../item/NamedItem";
import type { OddsGroup } from "../odds";

/**
 * The row's width, the height of its title, and the height of one line of prizes.
 */
export const [ROW_WIDTH, HEAD, LINE] = [590, 56, 160];

/** A prize with its name and its chance below it. */
export class OddsItemUI extends layout(ItemRender<OddsGroup["odds"][number]>, { width: 100, height: LINE }, [
  { type: NamedItem, var: "item" },
  {
    type: "Text",
    var: "chanceTxt",
    x: -10,
    y: 128,
    width: 120,
    align: "center",
    fontSize: 20,
    bold: true,
    stroke: 3,
    strokeColor: "#0a1416",
  },
  { type: "Image", var: "activeImg", skin: "common/img_odds_weijihuo.png", x: 10, y: 34, width: 80, height: 46 },
]) {}

/**
 * Only as high as its title at first, so the height must grow with the prizes: seven of them make
 * two lines and need 56 + 2 * 160 = 376. Five cells of 100 with gaps of 18 fill the list's 572.
 */
export class OddsRowUI extends layout(ItemRender<OddsGroup>, { width: ROW_WIDTH, height: HEAD }, [
  { type: "Image", skin: "common/img_odds_heidi.png", x: 95, width: 400, height: 40 },
  {
    type: "Text",
    var: "titleText",
    y: 4,
    width: ROW_WIDTH,
    height: 32,
    align: "center",
    valign: "middle",
    fontSize: 26,
    bold: true,
    color: "#ffd592",
  },
  { type: "List", var: "list", x: 9, y: HEAD, width: 572, repeatX: 5, spaceX: 18 },
]) {}
