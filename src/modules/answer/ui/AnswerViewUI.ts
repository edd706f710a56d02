/*
 * Describes the page that announces the quiz: picture, reward preview, hours, and a button to go
 * there. It holds layout data and no behaviour; the entries with a var are the ones a subclass can
 * reach by name.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";

/**
 * Shared look of the texts. Entries spread it first, so what they write after it, such as another
 * colour, wins.
 */
const text = { type: "Text", height: 36, valign: "middle", fontSize: 26, color: "#fff3d6" } as const;

/**
 * The red dot is a child of goBtn and placed relative to it: 184 and -8 put it at 444, 1022 on the
 * page, a little above the button's upper edge.
 */
export class AnswerViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "家族答题", bold: true },
  { type: "Image", skin: "jiazudati/img_jzdt_datu.png", x: 30, y: 132, width: 660, height: 560 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 30,
    y: 712,
    width: 660,
    height: 196,
  },
  { ...text, text: "奖励预览", x: 30, y: 726, width: 660, align: "center", bold: true, color: "#ffd592" },
  { type: "Box", var: "m_spAward", x: 30, y: 780, width: 660, height: 100 },
  { ...text, text: "活动时间：周一到周日", x: 190, y: 926, width: 300 },
  { ...text, text: "19：15-19：45", x: 320, y: 964, width: 220, color: "#2be45c" },
  {
    type: "Image",
    var: "helpBtn",
    skin: "common/btn_common_wenhao.png",
    x: 510,
    y: 936,
    width: 48,
    height: 48,
    mouseEnabled: true,
  },
  {
    ...goldButton,
    var: "goBtn",
    label: "前往",
    x: 260,
    y: 1030,
    guideCompId: 11403,
    child: [{ ...redDot, var: "goRp", x: 184, y: -8 }],
  },
]) {}
