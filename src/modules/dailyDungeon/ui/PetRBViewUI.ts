/*
 * Lays out the centred panel near the bottom edge: the copy's name, the wave count and a fixed
 * hint about stars. PetRBPanel fills the two named texts.
 */
import { layout } from "../../../engine/layout/layout";
import { MainPanel } from "../../main/MainPanel";

/**
 * Each text spreads this first, so its own size and colour win.
 */
const line = { type: "Text", fontSize: 22, color: "#b8bfc9" } as const;

export class PetRBViewUI extends layout(MainPanel, { width: 275, height: 166, centerX: 0, bottom: 240 }, [
  { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", width: 275, height: 166 },
  { ...line, var: "nameTxt", langCode: 780001, y: 16, width: 275, align: "center", fontSize: 24, color: "#ffd592" },
  { ...line, text: "剩余怪物数量：", langCode: 780002, x: 22, y: 56 },
  { ...line, var: "wareNumTxt", x: 178, y: 56, color: "#2be45c" },
  { ...line, text: "通关提示：", langCode: 780003, x: 22, y: 90 },
  { ...line, text: "星级越高，奖励越丰厚", langCode: 780004, x: 22, y: 120 },
]) {}
