import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

export class MainUnitItemUI extends layout(ItemRender<string>, { width: 44, height: 44, mouseEnabled: true }, [
  { type: "Image", var: "imgHead", x: 3, y: 3, width: 38, height: 38 },
  { type: "Image", var: "imgBg", skin: "common/icon_common_headquality.png", width: 44, height: 44 },
  { type: "Image", var: "btnAdd", skin: "common/icon_lyy_jiahao.png", x: 10, y: 10, width: 24, height: 24 },
]) {}
