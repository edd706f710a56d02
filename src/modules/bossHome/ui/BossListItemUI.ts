import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

const line = { type: "Text", height: 52, valign: "middle", fontSize: 22 } as const;
const state = { ...line, x: 200, width: 106, align: "right", fontSize: 20 } as const;

/** A boss in the list of a scene; other scenes than the home put a whole row of their table into it. */
export class BossListItemUI extends layout(
  ItemRender<number | readonly [unknown, unknown, unknown, number]>,
  { width: 316, height: 56 },
  [
    { type: "Image", skin: "common/img_common_liebiao.png", width: 316, height: 52, sizeGrid: "16,16,16,16" },
    {
      type: "Image",
      var: "isSelect",
      skin: "common/img_common_xuanzhong.png",
      width: 316,
      height: 52,
      sizeGrid: "16,16,16,16",
      visible: false,
    },
    { ...line, var: "bossName", x: 14, width: 130, color: "#ffe9b8" },
    { ...line, var: "bossLevel", x: 146, width: 62, fontSize: 20, color: "#b8bfc9" },
    { ...state, var: "hasRefreshTxt", text: "已刷新", color: "#2be45c" },
    { ...state, var: "remainTime", color: "#ff6a4a", visible: false },
  ],
) {}
