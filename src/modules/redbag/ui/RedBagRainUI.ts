/*
 * Lays out a full-screen page of 720 by 1280: a picture behind, an empty box over the whole of it,
 * a title, a way to close, and three lines of text, two near the top and one near the bottom.
 */
import { layout } from "../../../engine/layout/layout";
import { pageClose, panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { plateText, wholeScreen } from "../../ride/ui/pageParts";

/**
 * Outlines text that lies on the picture; spread after plateText, so this stroke wins.
 */
const onPicture = { stroke: 3, strokeColor: "#14100c" } as const;

export class RedBagRainUI extends layout(BaseView, { width: 720, height: 1280 }, [
  wholeScreen,
  { ...panelGround, skin: "hongbao/bg_hongbaoyu.jpg" },
  { type: "Box", var: "skyBox", width: 720, height: 1280, mouseThrough: true },
  { type: "Text", var: "titleTxt", text: "红包雨", bold: true },
  pageClose,
  { ...plateText, ...onPicture, var: "giverTxt", y: 120, width: 720, fontSize: 28, color: "#ffe9b8" },
  { ...plateText, ...onPicture, var: "timeTxt", y: 168, width: 720, fontSize: 24, color: "#2be45c" },
  { ...plateText, ...onPicture, var: "gotTxt", y: 1070, width: 720, fontSize: 26, color: "#ffd592" },
]) {}
