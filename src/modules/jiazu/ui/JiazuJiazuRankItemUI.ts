import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { Guild } from "../messages";
import { emblem, ground, heading, label } from "./guildParts";

export class JiazuJiazuRankItemUI extends layout(ItemRender<Guild>, { width: 640, height: 116 }, [
  { ...ground, width: 640, height: 112 },
  { type: "Image", var: "rankImg", x: 16, y: 20, width: 72, height: 72 },
  { ...heading, var: "rankTxt", x: 6, y: 42, width: 92, align: "center" },
  ...emblem(102, 12, 88),
  { ...heading, var: "nameTxt", x: 206, y: 18, width: 280, color: "#fff3d6" },
  { ...label, var: "txt_zzname", x: 206, y: 64, width: 260, fontSize: 22 },
  { ...label, var: "txt_rs", x: 440, y: 64, width: 184, fontSize: 22, align: "right" },
  { ...heading, var: "txt_pingfen", x: 440, y: 20, width: 184, align: "right", fontSize: 24 },
]) {}
