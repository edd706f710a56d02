/*
 * Lays out the role creation screen: a background, a box with the sex buttons, the name field and
 * the enter button, and a notice near the bottom. Entries with a var are reachable on the class
 * under that name; the class adds no behaviour of its own.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * tipTxt and errorTxt both spread these values and stand at y 300, so they overprint each other
 * unless one of them is hidden.
 */
const tip = {
  type: "Text",
  text: "7秒后进入游戏",
  langCode: 311002,
  width: 460,
  align: "center",
  fontSize: 22,
  stroke: 3,
  strokeColor: "#0b0f12",
} as const;
/**
 * At x 122 and 246 in a box 460 wide the pair is centred: 460 - (246 + 92) leaves 122 on the right
 * as well.
 */
const sexButton = { type: "Button", width: 92, height: 92, stateNum: 2, y: 0 } as const;

/**
 * The background reaches 120 past the left and right edges and 140 past top and bottom. The 6
 * characters of nameTxt match the limit in nameRule.ts, so the two have to change together.
 */
export class CreateRoleViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "create_role/image_cj_cjbg.jpg", x: -120, y: -140, width: 960, height: 1560 },
  {
    type: "Box",
    width: 460,
    height: 340,
    centerX: 88,
    bottom: 150,
    child: [
      { ...sexButton, var: "maleBtn", skin: "create_role/btn_denglu_1.png", x: 122 },
      { ...sexButton, var: "femaleBtn", skin: "create_role/btn_denglu_2.png", x: 246 },
      { type: "Image", skin: "create_role/dt_denglu_1.png", x: 60, y: 108, width: 340, height: 64 },
      {
        type: "TextInput",
        var: "nameTxt",
        text: "输入角色名",
        langCode: 311001,
        x: 71,
        y: 114,
        width: 278,
        height: 52,
        align: "center",
        valign: "middle",
        fontSize: 28,
        color: "#fff3d6",
        maxChars: 6,
      },
      {
        type: "Button",
        var: "randomNameBtn",
        skin: "create_role/btn_denglu_3.png",
        x: 362,
        y: 104,
        width: 72,
        height: 72,
      },
      { type: "Button", var: "enterBtn", skin: "create_role/btn_denglu_4.png", x: 105, y: 200, width: 250, height: 84 },
      { ...tip, var: "tipTxt", y: 300, color: "#2be45c" },
      { ...tip, var: "errorTxt", y: 300, color: "#ef432c" },
    ],
  },
  {
    type: "Text",
    text: "抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。",
    langCode: 311003,
    centerX: 0,
    y: 1174,
    width: 309,
    wordWrap: true,
    align: "center",
    fontSize: 18,
    color: "#b8bfc9",
  },
]) {}
