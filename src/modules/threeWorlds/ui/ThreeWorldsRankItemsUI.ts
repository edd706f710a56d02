/*
 * Lays out one row of the damage ranking and defines the data it takes; ThreeWorldsRankItem adds
 * the behaviour.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

/**
 * Shared by the three texts and spread first, so keys written after it win: rankTxt ends up with
 * size 26 instead of 22.
 */
const text = { type: "Text", height: 64, valign: "middle", fontSize: 22, color: "#ffffff" } as const;

/**
 * The names given as var become the members that ThreeWorldsRankItem fills. The place's picture
 * and its number overlap on the left, so the renderer shows one or the other. The width of 580
 * equals that of the list in ThreeWorldsRankPanel.
 */
export class ThreeWorldsRankItemsUI extends layout(ItemRender<RankRow>, { width: 580, height: 64 }, [
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 580,
    height: 60,
  },
  { type: "Image", var: "rankImg", x: 14, y: 4, width: 52, height: 52 },
  { ...text, var: "rankTxt", x: 10, y: -2, width: 60, align: "center", bold: true, fontSize: 26, color: "#ffd592" },
  { ...text, var: "nameTxt", x: 84, y: -2, width: 190 },
  { ...text, var: "damageTxt", x: 280, y: -2, width: 210, color: "#ff9c78" },
  { type: BaseItem, var: "item", x: 512, y: 5, scaleX: 0.5, scaleY: 0.5 },
]) {}

/** A place in a ranking of damage: of a boss that has fallen, or of the fight that goes on. */
export type RankRow = readonly [
  actor: readonly [unread: unknown, name: string, rank: number],
  damage: number,
  rewards?: readonly (readonly [itemId: number, count: number])[],
];
