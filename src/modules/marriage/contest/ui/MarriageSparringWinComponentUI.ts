/*
 * Lays out what a fight changed in the run: the wins, the points gained and three lamps. Hiding
 * light1, light2 or light3 reveals a fixed lamp picture drawn earlier at the same place.
 */
import { layout } from "../../../../engine/layout/layout";
import { BaseView } from "../../../core/BaseView";

const text = { type: "Text", fontSize: 24, color: "#b8bfc9" } as const;
const value = { ...text, bold: true, color: "#ffd592" } as const;
const LAMPS = [1, 2, 3] as const;
/**
 * Both passes over the lamps use this, which keeps the pairs aligned at 380, 460 and 540.
 */
const lampAt = (i: number) => ({ type: "Image", x: 380 + (i - 1) * 80, y: 8, width: 68, height: 82 }) as const;

export class MarriageSparringWinComponentUI extends layout(BaseView, { width: 720, height: 148 }, [
  { ...text, text: "本轮胜场：", x: 90, y: 16 },
  { ...value, var: "numTex", x: 214, y: 16 },
  { ...text, text: "情缘积分：", x: 90, y: 60 },
  { ...value, var: "txtScore", x: 214, y: 60 },
  { ...text, text: "剩余命灯：", x: 270, y: 38 },
  ...LAMPS.map((i) => ({ ...lampAt(i), skin: "qingyuan/icon_qingyuan_mingdeng1.png" }) as const),
  ...LAMPS.map((i) => ({ ...lampAt(i), var: `light${i}`, skin: "qingyuan/icon_qingyuan_mingdeng.png" }) as const),
  { ...text, text: "所有命灯熄灭本轮挑战结束", y: 112, width: 720, align: "center", fontSize: 20 },
]) {}
