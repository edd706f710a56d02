import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { Team } from "../messages";

/** Scaled as a whole by its owner. */
export class JiazuGameItemUI extends layout(ItemRender<Team>, { width: 146, height: 168 }, [
  {
    type: "Image",
    var: "topImg",
    skin: "jiazuliansai/img_jzls_zuiqiang.png",
    x: 23,
    y: -34,
    width: 100,
    height: 56,
    visible: false,
  },
  {
    type: "Box",
    var: "mainBox",
    width: 146,
    height: 168,
    child: [
      { type: "Image", var: "icon", skin: "jiazuliansai/img_jzls_kong.png", x: 28, y: 0, width: 90, height: 90 },
      { type: "Image", var: "surname", x: 28, y: 0, width: 90, height: 90 },
      { type: "Image", var: "patterns", x: 28, y: 0, width: 90, height: 90 },
      { type: "Image", var: "nameImg", skin: "common/img_suixing_heidi2.png", y: 91, width: 146, height: 32 },
      { type: "HTMLDivElement", var: "nameTex", x: 0, y: 96, width: 146, height: 26, mouseEnabled: false },
      { type: "Image", var: "overImg", x: 92, y: -6, width: 52, height: 52 },
    ],
  },
]) {}
