/*
 * Lays out the narrow panel at the right edge: three stars, a clock with its time, the wave count
 * and one reward. PetLTPanel extends it and fills the named elements.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseItem } from "../../item/BaseItem";
import { MainPanel } from "../../main/MainPanel";

/**
 * Starts with the dark skin; PetLTPanel lights the stars that count. At 40 wide and 44 apart, the
 * three leave 11 free on both sides of the 150.
 */
const star = { type: "Image", skin: "lilian/icon_shilian_nandu2.png", y: 14, width: 40, height: 40 } as const;
const line = { type: "Text", width: 150, align: "center", fontSize: 20, color: "#b8bfc9" } as const;

export class PetLTViewUI extends layout(MainPanel, { width: 150, height: 303, right: 10, top: 250 }, [
  { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", width: 150, height: 303 },
  { ...star, var: "star1", x: 11 },
  { ...star, var: "star2", x: 55 },
  { ...star, var: "star3", x: 99 },
  { type: "Image", skin: "common/icon_common_shijian.png", x: 26, y: 62, width: 26, height: 26 },
  { type: "HTMLDivElement", var: "txt", x: 58, y: 64, width: 80, height: 26 },
  { ...line, text: "剩余怪物", y: 100 },
  { ...line, var: "wareNumTxt", y: 126, fontSize: 24, color: "#ffffff" },
  { ...line, text: "通关奖励", y: 164 },
  { type: BaseItem, var: "awardItem", x: 30, y: 194, scaleX: 0.9, scaleY: 0.9 },
]) {}
