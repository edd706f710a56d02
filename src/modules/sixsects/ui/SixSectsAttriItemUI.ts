import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { plain } from "./parts";

/** An attribute: what the sect gives now, and what with the next level everywhere; 0 when no level raises it. */
export type SectAttr = readonly [attrId: number, value: number, next: number];

export class SixSectsAttriItemUI extends layout(ItemRender<SectAttr>, { width: 296, height: 32 }, [
  { ...plain, var: "keyTxt", y: 4 },
  { ...plain, var: "valueTxt", x: 64, y: 4, color: "#ffffff" },
  { type: "Image", var: "addImg", skin: "common/icon_zongzi_jiantougreen.png", x: 176, y: 3, width: 26, height: 26 },
  { ...plain, var: "addTxt", x: 206, y: 4, color: "#2be45e" },
]) {}
