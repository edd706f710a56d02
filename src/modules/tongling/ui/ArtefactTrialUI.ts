/*
 * Lays out one row of the list of trials: two lines of text and three rewards on the left, the
 * outcome on the right. The button, the text for an unmet demand and the picture for a finished
 * trial share that right side, and none starts hidden. Code that fills the row must therefore
 * choose which one shows.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import type { ScenePsychicArtifactCfg } from "../../config/psychicTables";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

/**
 * A row as getCfg returns it, without the empty result, so the renderer needs no check for a
 * missing row.
 */
export type Trial = NonNullable<ReturnType<ScenePsychicArtifactCfg["getCfg"]>>;

/**
 * Shared by the three rewards, which differ only in name and x.
 */
const reward = { type: BaseItem, y: 74, scaleX: 0.66, scaleY: 0.66 } as const;

/** A trial of an artefact: whom it asks for, what it brings, and whether it is its turn. */
export class ArtefactTrialUI extends layout(ItemRender<Trial>, { width: 580, height: 152 }, [
  { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", width: 580, height: 146 },
  {
    type: "Text",
    var: "titleTex",
    name: "titleTex",
    x: 22,
    y: 14,
    width: 360,
    fontSize: 24,
    bold: true,
    color: "#ffd592",
  },
  { type: "Text", var: "upTex", name: "upTex", x: 22, y: 44, width: 400, fontSize: 20, color: "#8ff0c8" },
  { ...reward, var: "item1", name: "item1", x: 22 },
  { ...reward, var: "item2", name: "item2", x: 98 },
  { ...reward, var: "item3", name: "item3", x: 174 },
  { ...goldButton, var: "getBtn", name: "getBtn", label: "切磋", labelSize: 26, x: 424, y: 46, width: 134, height: 56 },
  {
    type: "Text",
    var: "noTex",
    name: "noTex",
    text: "未达成",
    x: 424,
    y: 60,
    width: 134,
    align: "center",
    fontSize: 24,
    color: "#8795a3",
  },
  {
    type: "Image",
    var: "stateImg",
    name: "stateImg",
    skin: "common/img_common_yiwancheng.png",
    x: 430,
    y: 32,
    width: 122,
    height: 82,
  },
]) {}
