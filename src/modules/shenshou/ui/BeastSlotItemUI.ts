/*
 * Lays out one entry in the column of slots: quality and icon, lock, two notices, level, battle
 * mark, grade, name and red dot. The selection frame starts hidden and juts out 4 on each side of
 * the 124 by 122 cell. Nothing here decides what is shown; a render has to switch the named
 * pieces.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { GradeItem } from "../../widgets/GradeItem";
import { outlined, plain } from "./parts";

/**
 * Shared by both notices. What is written after the spread wins, so unBattleTxt moves from y 34 to
 * 72 while conditionTxt stays at 34.
 */
const says = { ...plain, x: 8, y: 34, width: 108, align: "center", fontSize: 20, leading: 4, wordWrap: true } as const;

/** A slot in the column of all slots. */
export class BeastSlotItemUI extends layout(ItemRender<number>, { width: 124, height: 122 }, [
  { type: "Image", var: "bgImg", skin: "shenshouzhuangbei/img_sszb_sszbdi.png", width: 124, height: 122 },
  { type: "Image", var: "qualityImg", x: 14, y: 3, width: 96, height: 96 },
  { type: "Image", var: "iconImg", x: 17, y: 4, width: 90, height: 90 },
  { type: "Image", var: "lockImg", skin: "item/icon_common_suo.png", x: 40, y: 16, width: 44, height: 44 },
  { ...says, var: "conditionTxt", text: "穿戴装备可上阵", langCode: 197001, color: "#ef432c" },
  { ...says, var: "unBattleTxt", text: "穿戴装备可上阵", langCode: 197001, y: 72, color: "#FBFDFF" },
  { type: "Image", var: "levelBg", skin: "common/img_tongling_heidi1.png", x: 62, y: 70, width: 54, height: 24 },
  {
    ...outlined,
    var: "levelTxt",
    text: "999阶",
    langCode: 197003,
    x: 62,
    y: 72,
    width: 54,
    align: "center",
    fontSize: 18,
  },
  {
    type: "Image",
    var: "battleImg",
    skin: "shenshouzhuangbei/img_sszb_jiaobiao01.png",
    x: 66,
    y: 0,
    width: 56,
    height: 56,
  },
  { type: GradeItem, var: "gradeItem", x: 2, y: 2, width: 52, height: 30 },
  { ...outlined, var: "nameTxt", text: "尾虎火", langCode: 197002, y: 95, width: 124, align: "center", fontSize: 20 },
  {
    type: "Image",
    var: "selectImg",
    skin: "shenshouzhuangbei/img_sszb_sszbdi03.png",
    x: -4,
    y: -4,
    width: 132,
    height: 130,
    visible: false,
  },
  { ...redDot, var: "redDot", x: 104, y: -6 },
]) {}
