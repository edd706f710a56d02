/*
 * Lays out the looks screen, where LookBox carries the details of a look and this view adds only
 * ground, title, tabs and buttons.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { LookBox } from "../LookBox";
import { about, close, tabs, title } from "./faceParts";

export class ImmortalHuanhuaViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  panelGround,
  { type: "Box", var: "huanhuaPanel", width: 720, height: 920 },
  title,
  { type: LookBox, var: "box" },
  close,
  ...tabs,
  about,
]) {}
