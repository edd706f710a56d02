/*
 * Lays out the circle screen, with its stage and its growth box between the shared ground and
 * frame, which keeps the tabs and the close button on top.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { LookBox } from "../../growthLine/LookBox";
import { frame, ground } from "./petParts";

export class MagicPetFaZhenViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  ...ground,
  { type: "Box", var: "huanhuaPanel", width: 720, height: 700, mouseThrough: true },
  { type: LookBox, var: "box" },
  ...frame,
]) {}
