/*
 * Lays out one rival with head, name, life bar and marks for owning the drops and for fighting.
 */
import { layout } from "../../../engine/layout/layout";
import type { PlayerRow } from "../../bossDungeon/rivals";
import { ItemRender } from "../../core/ItemRender";
import { life, onWorld, track } from "./listParts";

/**
 * icon and shoticon differ in size but share a centre: 8 + 116 * 0.4 / 2 and 4 + 136 * 0.4 / 2
 * both give 31.2. The ground is 3 lower than the row, which leaves a gap to the next one.
 */
export class ZDchaoxueItemUI extends layout(ItemRender<PlayerRow>, { width: 227, height: 67 }, [
  { type: "Image", skin: "zhujiemian/img_zhandou_heidi.png", width: 227, height: 64, sizeGrid: "12,40,12,40" },
  { type: "Image", var: "icon", x: 8, y: 9, width: 116, height: 116, scaleX: 0.4, scaleY: 0.4 },
  { type: "Image", var: "shoticon", x: 4, y: 5, width: 136, height: 136, scaleX: 0.4, scaleY: 0.4 },
  { type: "Image", var: "guishu", skin: "zhujiemian/quality_zhandou_guishu.png", width: 34, height: 34 },
  {
    ...onWorld,
    var: "playerName",
    langCode: 1159001,
    x: 64,
    y: 6,
    width: 156,
    height: 28,
    fontSize: 18,
    color: "#ffffff",
  },
  { ...track, var: "processBG", x: 64, y: 38, width: 124, height: 16 },
  { ...life, var: "process", x: 65, y: 39, width: 122, height: 14 },
  {
    type: "Image",
    var: "zhandouFlag",
    skin: "zhujiemian/icon_zhandou_zhandouzhong.png",
    x: 194,
    y: 30,
    width: 28,
    height: 28,
  },
]) {}
