/*
 * Lays out a row for one player, with name and ownership mark. The 56 high row holds a 52 high
 * picture, which leaves a gap of 4 to the next.
 */
import { layout } from "../../../engine/layout/layout";
import type { PlayerRow } from "../../bossDungeon/rivals";
import { ItemRender } from "../../core/ItemRender";

const line = { type: "Text", height: 52, valign: "middle", fontSize: 22 } as const;

/**
 * The selection frame starts hidden, but the ownership mark starts visible.
 */
export class PlayerListItemUI extends layout(ItemRender<PlayerRow>, { width: 256, height: 56 }, [
  { type: "Image", skin: "common/img_common_liebiao.png", width: 256, height: 52, sizeGrid: "16,16,16,16" },
  {
    type: "Image",
    var: "isSelect",
    skin: "common/img_common_xuanzhong.png",
    width: 256,
    height: 52,
    sizeGrid: "16,16,16,16",
    visible: false,
  },
  { ...line, var: "playerName", x: 14, width: 170, color: "#ffffff" },
  { ...line, var: "isOwnTxt", text: "归属", x: 186, width: 58, align: "right", fontSize: 20, color: "#2be45c" },
]) {}
