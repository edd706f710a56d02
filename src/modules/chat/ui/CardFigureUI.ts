import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

const WIDTH = 240;
const line = { type: "Text", width: WIDTH, align: "center", stroke: 3, strokeColor: "#0a1416" } as const;

export class CardFigureUI extends layout(BaseView, { width: WIDTH, height: 290 }, [
  { type: "Image", skin: "common/img_common_guangxiao.png", x: 10, y: 10, width: 220, height: 220 },
  { type: "Box", var: "modelBox", x: WIDTH / 2, y: 210 },
  { ...line, var: "kindTxt", y: 226, fontSize: 20, color: "#b8bfc9" },
  { ...line, var: "nameTxt", y: 252, fontSize: 22, bold: true, color: "#ffe9b8" },
]) {}
