/*
 * Lays out the guild ranking: a player's figure with a caption on a dark strip, the ranked guilds
 * below, and a line for the player's own guild at the bottom.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { PlayerFigure } from "../../widgets/PlayerFigure";
import { JiazuJiazuRankItem } from "../JiazuJiazuRankItem";
import { heading, outlined } from "./guildParts";

/**
 * The figure hangs in a box at 360, 540, so its own coordinates count from that point. The list
 * ends at 622 + 440 = 1062, just above the own rank at 1082.
 */
export class JiazuRankViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "jiazu/bg_jiazu.jpg" },
  { type: "Text", var: "titleTxt", text: "帮会排行", bold: true },
  { type: "Box", x: 360, y: 540, child: [{ type: PlayerFigure, var: "figure" }] },
  { type: "Image", skin: "common/img_common_heidi.png", x: 160, y: 556, width: 400, height: 52 },
  { ...heading, ...outlined, var: "txt_first", x: 60, y: 566, width: 600, align: "center" },
  {
    type: "List",
    var: "list_content",
    x: 40,
    y: 622,
    width: 640,
    height: 440,
    repeatX: 1,
    spaceY: 4,
    vScrollBarSkin: "",
    cell: JiazuJiazuRankItem,
  },
  { ...heading, ...outlined, var: "txt_mineRank", x: 60, y: 1082, width: 600, align: "center" },
]) {}
