import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/** Where gains rise at the right edge, above the way to inspiration. */
export class CoinRBViewUI extends layout(BaseView, { width: 440, height: 420, mouseThrough: true }, [
  { type: "Box", var: "coinCon", width: 440, height: 420, mouseEnabled: false },
  {
    type: "Box",
    var: "guwuTipsNode",
    x: 340,
    y: 250,
    child: [{ type: "Image", skin: "common/img_common_heidi.png", width: 100, height: 30 }],
  },
  { type: "Image", var: "inspireBtn", skin: "faction/icon_guwu.png", x: 350, y: 320, width: 80, height: 80 },
  {
    type: "Text",
    var: "inspireTxt",
    x: 320,
    y: 396,
    width: 120,
    align: "center",
    fontSize: 20,
    color: "#2be45c",
    stroke: 3,
    strokeColor: "#14100c",
  },
]) {}
