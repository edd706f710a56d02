/*
 * Lays out a row of the member list, for a member or for a vacant place. No part is hidden here,
 * so whoever fills the row must set what shows each time. The leader's badge covers 124 to 188,
 * where the name begins too, so a leader's name has to move right.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { CompHead } from "../../widgets/CompHead";
import type { Member } from "../messages";
import { ground, heading, label } from "./guildParts";

export class JiazuDatingMenberItemUI extends layout(ItemRender<Member>, { width: 640, height: 112 }, [
  { ...ground, width: 640, height: 108 },
  { type: CompHead, var: "compHead", x: 14, y: 8, scaleX: 0.8, scaleY: 0.8 },
  { type: "Image", var: "imgLeader", skin: "jiazu/img_jiazu_zuzhang.png", x: 124, y: 18, width: 64, height: 34 },
  { ...heading, var: "nameTxt", x: 124, y: 20, width: 260, color: "#fff3d6" },
  { ...label, var: "powerTxt", x: 124, y: 62, width: 240, fontSize: 22 },
  { ...label, var: "onlineTxt", x: 430, y: 24, width: 190, align: "right", fontSize: 22 },
  { ...label, var: "meritTxt", x: 400, y: 62, width: 220, align: "right", fontSize: 22 },
  { ...label, var: "vacantTxt", text: "虚位以待", x: 0, y: 40, width: 640, align: "center", color: "#5f7a78" },
]) {}
