/*
 * Arranges one ranking row, with the rank at the left, three lines of text in the middle and up to
 * three rewards at the right. The picture rankImg and the text rankTex share the column from 16 to
 * 70, so a row is readable with one of them in use.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { MirrorPlace } from "../GutongjingRankItem";
import { text, well } from "./parts";

/**
 * The rewards differ only in x, in steps of 70 from 444.
 */
const item = { type: BaseItem, y: 16, scaleX: 0.64, scaleY: 0.64 } as const;

export class GutongjingRankItemUI extends layout(ItemRender<MirrorPlace>, { width: 664, height: 98 }, [
  { ...well, width: 664, height: 94 },
  { type: "Image", var: "rankImg", x: 16, y: 20, width: 54, height: 54 },
  { ...text, var: "rankTex", x: 16, y: 32, width: 54, align: "center", fontSize: 28, bold: true, color: "#ffd592" },
  { ...text, var: "nameTex", x: 88, y: 12, width: 340, color: "#ffffff", bold: true },
  { type: "HTMLDivElement", var: "dataTex", x: 88, y: 40, width: 350, height: 24 },
  { type: "HTMLDivElement", var: "desTex", x: 88, y: 64, width: 350, height: 24 },
  { ...item, var: "reward1", x: 444 },
  { ...item, var: "reward2", x: 514 },
  { ...item, var: "reward3", x: 584 },
]) {}
