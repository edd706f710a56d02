import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { ItemRender } from "../../core/ItemRender";

export interface PageTab {
  readonly label: string;
  /** "" for none. */
  readonly redPoint: string;
}

export class PageTabCell extends layout(ItemRender<PageTab>, { width: 153, height: 60 }, [
  {
    type: "Button",
    var: "btn",
    skin: "common/btn_common_yeqian.png",
    stateNum: 2,
    y: 2,
    width: 153,
    height: 58,
    labelSize: 26,
    labelBold: true,
    labelColors: "#ffffff,#ffffff,#382b25",
  },
  {
    type: "Image",
    var: "redDot",
    name: "redDot",
    skin: "common/icon_common_hongdian.png",
    x: 130,
    y: -2,
    visible: false,
  },
]) {}

export class CompPageTabListUI extends layout(BaseView, { width: 632, height: 60 }, [
  { type: "List", var: "listTab", width: 632, height: 60, spaceX: 10, repeatY: 1, hScrollBarSkin: "" },
]) {}
