import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { CardItem } from "../../widgets/CardItem";

/** Four of them fill a page. */
const SCALE = 205 / 220;

export class CardListRenderUI extends layout(ItemRender<number>, { width: 146, height: 205, mouseEnabled: true }, [
  { type: CardItem, var: "card", scaleX: SCALE, scaleY: SCALE, mouseEnabled: false },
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
