/*
 * Lays out a row of ten star images, spread evenly from left to right. The shared base object
 * holds what the stars have in common, so each entry adds just its name and its offset.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

const star = { type: "Image", skin: "ride/icon_zuoqi_weijihuo.png", width: 52, height: 52 } as const;
/**
 * A star is 52 wide, so 8 stay free between two; the tenth begins at 540 and ends at 592, the
 * width of the row.
 */
const STEP = 60;

/** The ten stars of a rank. */
export class StarRowUI extends layout(BaseView, { width: 592, height: 52, mouseEnabled: false }, [
  { ...star, var: "starImg1" },
  { ...star, var: "starImg2", x: STEP },
  { ...star, var: "starImg3", x: STEP * 2 },
  { ...star, var: "starImg4", x: STEP * 3 },
  { ...star, var: "starImg5", x: STEP * 4 },
  { ...star, var: "starImg6", x: STEP * 5 },
  { ...star, var: "starImg7", x: STEP * 6 },
  { ...star, var: "starImg8", x: STEP * 7 },
  { ...star, var: "starImg9", x: STEP * 8 },
  { ...star, var: "starImg10", x: STEP * 9 },
]) {}
