/*
 * Lays out one cell of a card list: a scaled card, with a moon strip near its foot and a state
 * mark at its top right, both hidden at first.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { CardItem } from "../../widgets/CardItem";

/** Four of them fill a page. */
const SCALE = 205 / 220;

/**
 * The scale, about 0.93, brings a height of 220 down to the cell's 205.
 */
export class CardListRenderUI extends layout(ItemRender<number>, { width: 146, height: 205, mouseEnabled: true }, [
  { type: CardItem, var: "card", scaleX: SCALE, scaleY: SCALE, mouseEnabled: false },
  {
    type: "Image",
    var: "moonImg",
    skin: "common/img_tongling_heidi1.png",
    x: 6,
    y: 167,
    width: 134,
    height: 30,
    visible: false,
    child: [
      { type: "Image", skin: "common/img_juexing_yueliang.png", x: 36, y: 1, width: 28, height: 28 },
      { type: "Text", var: "moonTxt", x: 68, y: 3, width: 50, fontSize: 22, bold: true, color: "#fff3b4" },
    ],
  },
  {
    type: "Image",
    var: "stateImg",
    skin: "ride/img_weijihuo.png",
    x: 66,
    y: 6,
    width: 74,
    height: 32,
    visible: false,
  },
]) {}
