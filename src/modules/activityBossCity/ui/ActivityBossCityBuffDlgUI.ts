/*
 * Lays out the dialog of city bonuses and its rows. The parts named by var are filled from code;
 * the others stay as they are written here.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { ItemRender } from "../../core/ItemRender";
import { CustomList } from "../../widgets/CustomList";
import { frame, gain, ground, strong, text } from "./buffParts";

/**
 * The fill starts 4 pixels further in, at 188, which leaves 387 - 2 * 4 = 379 for a full bar.
 */
const bar = { type: "Image", x: 184, width: 387 } as const;
const track = { ...bar, skin: "common/pro_common_jindubg.png", sizeGrid: "0,12,0,12", height: 24 } as const;

/**
 * The coloured bars have no width here because BuffCityItem sets it. The figures come after them
 * in the list and so lie on top.
 */
export class BuffCityItemUI extends layout(ItemRender<{ readonly map: number }>, { width: 600, height: 150 }, [
  ground(150),
  { type: "Image", var: "iconMonster", x: 22, y: 22, width: 140, height: 106 },
  { ...strong, var: "txtName", x: 184, y: 16 },
  { type: "Image", var: "imgGot", skin: "common/img_common_yiwancheng.png", x: 490, y: 6, width: 90, height: 50 },
  { ...track, y: 56 },
  {
    type: "Image",
    var: "barYellow",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "0,10,0,10",
    x: 188,
    y: 60,
    height: 16,
  },
  { ...text, var: "txtProgress1", x: 184, y: 55, width: 387, align: "center", fontSize: 20, color: "#ffffff" },
  { ...track, y: 104 },
  {
    type: "Image",
    var: "barGreen",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "0,10,0,10",
    x: 188,
    y: 108,
    height: 16,
  },
  { ...gain, var: "txtProgress2", x: 184, y: 102, width: 387, align: "center", fontSize: 20, color: "#ffffff" },
]) {}

/**
 * Four rows take 4 * 150 + 3 * 10 = 630 of the 660 in height, so a fifth shows only in part.
 */
export class ActivityBossCityBuffDlgUI extends layout(BaseDialog, { width: 660, height: 800 }, [
  ...frame("古城任务加成"),
  { type: CustomList<{ readonly map: number }>, var: "list", x: 30, y: 96, width: 600, height: 660, spaceY: 10 },
]) {}
