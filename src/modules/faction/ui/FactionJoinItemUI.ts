/*
 * Lays out one row of the list of clans that can be joined, with icon, level, name, leader, head
 * count and tagline, and on the right either a button or a red text.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import type { ListedClan } from "../messages";
import { body, heading, outlined, rowGround } from "./parts";

/**
 * limitTxt covers 486 to 646 across and 50 to 114 down, which takes in the whole button, so the
 * two have to be shown in turn. The button has no label of its own here. The tagline ends at 146 +
 * 340 = 486, where that area begins.
 */
export class FactionJoinItemUI extends layout(ItemRender<ListedClan>, { width: 656, height: 164 }, [
  { ...rowGround, width: 656, height: 164 },
  { type: "Image", var: "iconImg", x: 18, y: 14, width: 110, height: 110 },
  { type: "Image", skin: "common/img_common_heidi.png", x: 24, y: 118, width: 98, height: 34 },
  { ...body, ...outlined, var: "lvTxt", x: 24, y: 118, width: 98, align: "center", color: "#ffffff" },
  { ...heading, var: "nameTxt", x: 146, y: 14, width: 330 },
  { ...body, var: "leaderTxt", x: 146, y: 50, width: 220 },
  { ...body, var: "countTxt", x: 370, y: 50, width: 130 },
  { ...body, var: "taglineTxt", x: 146, y: 86, width: 340, height: 64, wordWrap: true, leading: 4, color: "#fff3d6" },
  { ...goldButton, var: "btn", x: 494, y: 52, width: 146, height: 62, labelSize: 26 },
  {
    ...body,
    var: "limitTxt",
    x: 486,
    y: 50,
    width: 160,
    height: 64,
    align: "center",
    wordWrap: true,
    leading: 4,
    color: "#ef432c",
  },
]) {}
