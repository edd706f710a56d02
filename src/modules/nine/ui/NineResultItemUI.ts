/*
 * Lays out one row of the settlement list: own-row flag, rank, name and one reward.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import { teamText } from "../../teamBattle/ui/teamParts";
import type { Place } from "../messages";

/**
 * The rank picture and no_TXT overlap, as either can stand for the rank. At scale 0.7 the
 * picture's 76 shrink to about 53, which keeps it above the dividing line at 64.
 */
export class NineResultItemUI extends layout(ItemRender<Place>, { width: 562, height: 68 }, [
  { type: "Image", skin: "common/img_loulan_xian.png", y: 64, width: 562, height: 3 },
  { type: "Image", var: "selfFlag", skin: "common/img_ren.png", x: 2, y: 16, width: 36, height: 36 },
  { type: "Image", var: "rankImg", x: 46, y: 6, width: 76, height: 76, scaleX: 0.7, scaleY: 0.7 },
  { ...teamText, var: "no_TXT", x: 40, y: 16, width: 66, align: "center", fontSize: 32, bold: true },
  { ...teamText, var: "nameTxt", x: 134, y: 16, width: 300, color: "#c4c4d8" },
  { type: BaseItem, var: "item_ITEM", x: 486, y: 6, scaleX: 0.5, scaleY: 0.5 },
]) {}
