import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { CustomList } from "../../widgets/CustomList";
import { XianfuPetItem } from "../XianfuPetItem";
import { XianfuSkillItem } from "../XianfuSkillItem";
import { XianfuSmeltItem } from "../XianfuSmeltItem";

const TABS = [
  [1, "juyitang", "聚义堂"],
  [2, "baicaopu", "百草圃"],
  [3, "zaoshenguo", "灶神锅"],
  [4, "zhiyaotai", "制药台"],
  [5, "mengchongwu", "萌宠屋"],
] as const;
const SKILLS = [0, 1, 2, 3] as const;
const TASKS = [0, 1, 2, 3] as const;
const YIELD = [
  [0, 1, "基础产出"],
  [1, 2, "额外加成"],
  [2, 3, "累计产出"],
] as const;
/** Where the animals sit before the hall while they are at home. */
const HOME = [
  [0, 176, 262],
  [1, 464, 262],
  [2, 236, 272],
  [3, 404, 272],
] as const;
/** Below the building; everything of a page stands here. */
const PAGE = 646;

const text = { type: "Text", stroke: 3, strokeColor: "#0a1416", mouseEnabled: false } as const;
const strong = { ...text, bold: true } as const;
const ground = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", x: 28 } as const;
const plate = { type: "Image", skin: "pankou/img_pk_mingpai.png", x: 180, width: 360, height: 54 } as const;
const title = { ...strong, x: 180, width: 360, align: "center", fontSize: 26, color: "#fff3d6" } as const;
const round = { type: "Button", stateNum: 1, width: 84, height: 84 } as const;
const caption = { ...strong, y: 70, width: 84, align: "center", fontSize: 20, color: "#ffffff" } as const;

export class XianfuShengjiViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "pankou/bg_pankou.jpg" },
  { type: "Text", var: "titleTxt", text: "盘口", bold: true },
  { type: "Button", var: "btnRule", skin: "common/btn_common_wenhao.png", x: 640, y: 42, width: 56, height: 56 },

  ...TABS.flatMap(([place, name, label]) => {
    const x = 22 + (place - 1) * 136;
    return [
      {
        type: "Button",
        var: name,
        skin: "pankou/btn_pk_tab.png",
        stateNum: 2,
        x,
        y: 106,
        width: 132,
        height: 118,
        child: [
          { type: "Image", skin: `pankou/tab_${name}.png`, x: 16, y: 5, width: 100, height: 84, mouseEnabled: false },
          { ...strong, text: label, y: 86, width: 132, align: "center", fontSize: 22, color: "#ffffff" },
        ],
      },
      { ...redDot, var: `red_${place}`, x: x + 112, y: 100 },
    ] as const;
  }),

  {
    type: "Box",
    var: "goTop",
    y: 232,
    width: 720,
    height: 400,
    mouseThrough: true,
    child: [
      { type: "Image", var: "type_bg", x: 150, y: 20, width: 420, height: 360 },
      ...HOME.map(([i, x, y]) => {
        return { type: "Image", var: `home_${i}`, x, y, width: 80, height: 90, mouseEnabled: true } as const;
      }),
      {
        type: "Image",
        skin: "pankou/img_pk_dengji.png",
        x: 22,
        y: 16,
        width: 112,
        height: 112,
        child: [
          { ...strong, text: "盘口等级", y: 22, width: 112, align: "center", fontSize: 18, color: "#ffe9b8" },
          {
            type: "FontClip",
            var: "lvMsz",
            skin: "pankou/num_pk_dengji.png",
            sheet: "0123456789",
            y: 46,
            width: 112,
            height: 44,
            align: "center",
          },
        ],
      },
      {
        ...round,
        var: "go_pankou",
        skin: "pankou/btn_pk_shengji.png",
        x: 36,
        y: 148,
        child: [{ ...caption, text: "提升" }],
      },
      {
        ...round,
        var: "pankouzonglan",
        skin: "pankou/btn_pk_zonglan.png",
        x: 608,
        y: 16,
        child: [{ ...caption, text: "总览" }],
      },
      {
        ...round,
        var: "gopankoumap",
        skin: "pankou/btn_pk_huifu.png",
        x: 608,
        y: 128,
        child: [{ ...caption, text: "回府" }],
      },
    ],
  },

  // ---- the level of the estate
  {
    type: "Image",
    var: "pankoujinengicon",
    skin: "pankou/img_pk_jineng.png",
    y: PAGE,
    width: 720,
    height: 184,
    child: [
      ...SKILLS.map((i) => ({ type: XianfuSkillItem, var: `icon_${i}`, x: 96 + i * 140, y: 14 }) as const),
      { ...text, var: "tipTxt_0", text: "盘口再升", y: 144, fontSize: 22, color: "#b8bfc9" },
      { ...strong, var: "needLvTxt", y: 144, fontSize: 22, color: "#ffd592" },
      { ...text, var: "tipTxt_1", text: "可习得", y: 144, fontSize: 22, color: "#b8bfc9" },
      { ...strong, var: "skillTxt", y: 144, fontSize: 22, color: "#2be45e" },
    ],
  },
  {
    type: "Box",
    var: "maxLvBox",
    y: PAGE + 192,
    width: 720,
    height: 290,
    child: [
      { ...ground, width: 664, height: 290 },
      ...TASKS.map((i) => {
        const [x, y] = [50, 20 + i * 64];
        return {
          type: "Box",
          var: `barBox_${i}`,
          x,
          y,
          width: 330,
          height: 56,
          child: [
            { ...text, var: `conditionTxt_${i}`, width: 330, fontSize: 21, color: "#b8bfc9" },
            {
              type: "Image",
              skin: "common/pro_common_jindubg.png",
              sizeGrid: "10,14,10,14",
              y: 28,
              width: 271,
              height: 24,
            },
            {
              type: "Image",
              var: `barImg_${i}`,
              skin: "common/pro_common_jindu.png",
              sizeGrid: "10,14,10,14",
              y: 28,
              width: 271,
              height: 24,
            },
            { ...strong, var: `barTxt_${i}`, y: 29, width: 271, align: "center", fontSize: 18, color: "#ffffff" },
          ],
        } as const;
      }),
      { type: "Image", skin: "pankou/img_pk_xiaji.png", x: 386, y: 14, width: 290, height: 174 },
      { ...text, text: "下一级开启", x: 386, y: 20, width: 290, align: "center", fontSize: 20, color: "#ffd592" },
      { type: "Image", var: "buildImg", x: 394, y: 52, width: 140, height: 120 },
      { type: "HTMLDivElement", var: "unLockTxt", x: 538, y: 56, width: 132, height: 34, mouseEnabled: false },
      { ...text, var: "unLockContentTxt", x: 538, y: 92, width: 130, wordWrap: true, fontSize: 20, color: "#b8bfc9" },
      {
        ...goldButton,
        var: "goBtn",
        label: "升级",
        x: 431,
        y: 200,
        child: [{ ...redDot, var: "shengjired", x: 182, y: -8 }],
      },
    ],
  },
  {
    ...strong,
    var: "maxLvTxt",
    text: "盘口已臻化境",
    y: PAGE + 300,
    width: 720,
    align: "center",
    fontSize: 34,
    color: "#ffd592",
    visible: false,
  },

  // ---- what produces
  {
    type: "Box",
    var: "baicaopu_panel",
    y: PAGE,
    width: 720,
    height: 480,
    child: [
      { ...plate, y: -6 },
      { ...title, var: "titleTxt_zs_bc", y: 6 },
      { ...ground, y: 62, width: 664, height: 290 },
      { ...text, text: "已劳作", x: 60, y: 84, fontSize: 24, color: "#b8bfc9" },
      { ...strong, var: "continueTimeTxt", x: 148, y: 84, fontSize: 24, color: "#ffffff" },
      { ...text, var: "capTxt", x: 360, y: 84, width: 300, align: "right", fontSize: 22, color: "#b8bfc9" },
      ...YIELD.flatMap(([i, , label]) => {
        const x = 58 + i * 206;
        return [
          { type: "Image", skin: "pankou/img_pk_chanchu.png", x, y: 126, width: 192, height: 126 },
          { ...text, text: label, x, y: 134, width: 192, align: "center", fontSize: 22, color: "#ffd592" },
          { type: "Image", var: `IconImg_${i}`, x: x + 16, y: 172, width: 60, height: 60 },
          { ...strong, var: `valueTxt_${i}`, x: x + 80, y: 188, width: 106, fontSize: 26, color: "#ffffff" },
        ] as const;
      }),
      ...YIELD.flatMap(([i, place]) => {
        const x = 112 + i * 176;
        return [
          { type: "Image", var: `typeicon_${place}`, x, y: 276, width: 44, height: 44 },
          { ...strong, var: `chanchu_${i}`, x: x + 48, y: 284, width: 96, fontSize: 24, color: "#2be45e" },
        ] as const;
      }),
      { ...strong, text: "+", x: 262, y: 280, fontSize: 28, color: "#ffd592" },
      { ...strong, text: "=", x: 438, y: 280, fontSize: 28, color: "#ffd592" },
      { type: "Image", var: "icon_type_max", x: 214, y: 382, width: 56, height: 56 },
      { ...strong, var: "bcp_zsg_max", x: 60, y: 394, width: 150, align: "right", fontSize: 30, color: "#ffffff" },
      {
        ...goldButton,
        var: "resive",
        label: "领取",
        x: 296,
        y: 374,
        width: 240,
        child: [{ ...redDot, var: "bcp_zsg_red", x: 222, y: -8 }],
      },
    ],
  },

  // ---- the furnace that makes pills
  {
    type: "Box",
    var: "zhiyaotai_panel",
    y: 232,
    width: 720,
    height: 900,
    mouseThrough: true,
    child: [
      { type: "Image", var: "zhiyaodjsbg", skin: "pankou/img_pk_guang.png", x: 255, y: 105, width: 200, height: 200 },
      { type: BaseItem, var: "_centerItem", x: 305, y: 155 },
      {
        type: "Image",
        var: "zhiyaowc",
        skin: "common/img_common_yiwancheng.png",
        x: 402,
        y: 104,
        width: 132,
        height: 76,
      },
      { ...redDot, var: "zhiyaotaired", x: 392, y: 146 },
      { ...plate, y: PAGE - 238 },
      { ...title, var: "_zhiyaotainame", y: PAGE - 226 },
      { ...ground, y: 476, width: 664, height: 200 },
      {
        type: "Image",
        var: "zhiyaostage_1",
        skin: "pankou/img_pk_daikailu.png",
        x: 60,
        y: 496,
        width: 600,
        height: 160,
        child: [
          { ...strong, text: "炉火已备，择一丹方便可开炉", x: 130, y: 34, width: 420, fontSize: 24, color: "#ffe9b8" },
          { ...goldButton, var: "addzhiyao", label: "开炉炼制", x: 240, y: 76, width: 220, height: 70 },
        ],
      },
      { type: "Image", var: "zhiyaodjs", skin: "pankou/icon_pk_shalou.png", x: 60, y: 502, width: 60, height: 60 },
      { ...strong, var: "timeTxt", x: 134, y: 516, width: 200, fontSize: 34, color: "#ffffff" },
      { ...strong, text: "丹成出炉", var: "yieldTitle", x: 60, y: 520, fontSize: 30, color: "#2be45e" },
      { ...text, var: "yieldTxt", x: 60, y: 576, width: 370, fontSize: 24, color: "#ffffff" },
      { ...strong, var: "countTxt", x: 60, y: 596, width: 320, fontSize: 24, color: "#ffd592" },
      { ...goldButton, var: "getBtn", x: 440, y: 536 },
      { ...text, text: "所识丹方", x: 56, y: 690, fontSize: 22, color: "#ffd592" },
      {
        type: CustomList,
        var: "recipes",
        x: 48,
        y: 722,
        width: 626,
        height: 104,
        itemRender: XianfuSmeltItem,
        scrollDir: 2,
        spaceX: 10,
      },
      { ...jadeButton, var: "zhiyaotaiattrBtn", label: "丹炉属性", x: 132, y: 832, width: 200, height: 62 },
      { ...jadeButton, var: "_zhiyaotaiGo", label: "前往丹房", x: 388, y: 832, width: 200, height: 62 },
    ],
  },

  // ---- the animals
  {
    type: "Box",
    var: "mengchongwu_panel",
    y: 236,
    width: 720,
    height: 896,
    child: [{ type: CustomList, var: "petlist", x: 28, width: 664, height: 896, itemRender: XianfuPetItem, spaceY: 8 }],
  },
]) {}
