/*
 * Lays out one row of a damage ranking, with the name on the left and a mark or number on the
 * right.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { RankedPlayer } from "../../dungeon/DamageRanking";
import { onWorld } from "./listParts";

/**
 * Pairs the player with his damage, so a row needs no lookup of its own.
 */
export type RankedRow = readonly [player: RankedPlayer, damage: number];

const line = { ...onWorld, y: 1, height: 30, fontSize: 18 } as const;

/**
 * txtFight has the same place as ownTex and starts hidden; show one of them at a time. atkImg ends
 * at 186, just where these two begin, but covers the end of a long name. The entries in snakeBox
 * have no x yet and need placing before use.
 */
export class ZDRoleInfoItemUI extends layout(ItemRender<RankedRow>, { width: 284, height: 32 }, [
  { type: "Image", var: "bg", skin: "common/mask_common_xingxing.png", width: 284, height: 32, sizeGrid: "8,8,8,8" },
  { ...line, var: "nameTex", langCode: 1171001, x: 8, width: 190, color: "#ffffff" },
  { ...line, var: "ownTex", text: "归属", langCode: 1171002, x: 186, width: 90, align: "right", color: "#2be45c" },
  { type: "Image", var: "line", skin: "common/img_common_xian.png", y: 31, width: 284, height: 1, alpha: 0.4 },
  {
    type: "Image",
    var: "atkImg",
    skin: "zhujiemian/icon_zhandou_zhandouzhong.png",
    x: 160,
    y: 3,
    width: 26,
    height: 26,
    visible: false,
  },
  {
    type: "Box",
    var: "snakeBox",
    visible: false,
    child: [
      { type: "Image", var: "jiazuImg", width: 26, height: 26 },
      { type: "Box", var: "snakeNum", child: [{ ...line, var: "numTex" }] },
      { ...line, var: "rankTex" },
      { ...line, var: "roleTex", langCode: 1171003 },
    ],
  },
  { ...line, var: "txtFight", x: 186, width: 90, align: "right", color: "#ff6a4a", visible: false },
]) {}
