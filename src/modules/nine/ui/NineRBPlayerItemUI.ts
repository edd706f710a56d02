/*
 * Lays out one row of the player list: head, name, health bar and a fight icon.
 */
import { layout } from "../../../engine/layout/layout";
import type { Human } from "../../../game/scene/messages";
import { ItemRender } from "../../core/ItemRender";
import { teamRow, teamText } from "../../teamBattle/ui/teamParts";
import { CompHead } from "../../widgets/CompHead";

/**
 * PROCESS lies exactly over PROCESS_BG, both 198 by 14 at the same spot, so a change to one needs
 * the same change to the other. PLAYER_ICON starts hidden and without a skin. The head is drawn at
 * half size.
 */
export class NineRBPlayerItemUI extends layout(ItemRender<Human>, { width: 420, height: 76 }, [
  { ...teamRow, width: 420, height: 74 },
  { type: CompHead, var: "compHead", x: 14, y: 9, scaleX: 0.5, scaleY: 0.5 },
  { type: "Image", var: "PLAYER_ICON", visible: false },
  { ...teamText, var: "nameTxt", x: 84, y: 8, width: 240, fontSize: 20, color: "#ffffff" },
  {
    type: "Image",
    var: "PROCESS_BG",
    skin: "zhujiemian/pro_zhandou_xuetiaodi.png",
    x: 84,
    y: 46,
    width: 198,
    height: 14,
  },
  { type: "Image", var: "PROCESS", skin: "zhujiemian/pro_zhandou_xuetiaolv.png", x: 84, y: 46, width: 198, height: 14 },
  {
    type: "Image",
    var: "FIGHT_FLAG",
    skin: "zhujiemian/icon_zhandou_zhandou.png",
    x: 346,
    y: 12,
    width: 50,
    height: 50,
  },
]) {}
