/*
 * Lays out one reward box of the hunt's score and gives the shape of its record. Each box has its
 * own piece of the progress bar under it, and the record holds both its threshold and the one
 * before, so the piece can be filled without looking at the neighbours. Between 100 and 300, for
 * example, a score of 200 lies halfway.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { bar, barGround, outlined, value } from "../../jiazu/ui/guildParts";

/** A box for a score of the hunt. */
export type BoxRecord = readonly [
  kind: 2,
  threshold: number,
  award: readonly (readonly [itemId: number, count: number])[],
  index: number,
  /** Of the box before; 0 for the first. */
  previous: number,
];

/**
 * ylqImg spans y 20 to 76 within the box image's 4 to 88, so it marks the box without replacing
 * it.
 */
export class JiazuBoxItemUI extends layout(ItemRender<BoxRecord>, { width: 148, height: 142 }, [
  { type: "Image", var: "lightImg", skin: "jiazu/img_jiazu_liang.png", x: 4, y: -8, width: 140, height: 120 },
  { ...barGround, var: "preBg", x: 24, y: 118, width: 101, height: 20 },
  { ...bar, var: "preImg", x: 24, y: 118, width: 101, height: 20 },
  { type: "Image", var: "boxImg", skin: "resources/icon/jiazu/1_0.png", x: 29, y: 4, width: 90, height: 84 },
  { type: "Image", var: "bgImg", skin: "pankou/img_pk_huangdi.png", x: 34, y: 84, width: 80, height: 30 },
  { ...value, ...outlined, var: "timesTex", x: 34, y: 86, width: 80, align: "center", fontSize: 22 },
  { type: "Image", var: "ylqImg", skin: "common/img_common_yilingqu.png", x: 30, y: 20, width: 88, height: 56 },
  { ...redDot, var: "rpReward", x: 108, y: 0 },
]) {}
