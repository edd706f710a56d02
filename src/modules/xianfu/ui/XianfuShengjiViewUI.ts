/*
 * Lays out the main estate panel: five tabs at the top, a building scene below them, and the
 * contents of the pages under or over that scene. The parts of all pages are built together and
 * overlap, so the code behind the view must show those of the chosen tab and hide the rest.
 * Producing and furnace pages are separate components, while the level page and the pet list are
 * laid out in place. Texts, pictures and bars without fixed content are filled through their vars.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CustomList } from "../../widgets/CustomList";
import { XianfuFurnacePage } from "../XianfuFurnacePage";
import { XianfuPetItem } from "../XianfuPetItem";
import { XianfuProducePage } from "../XianfuProducePage";
import { XianfuSkillItem } from "../XianfuSkillItem";
import { ground, strong, text } from "./pageParts";

/**
 * Number, name and label. The number counts from 1 and gives the red dot its var, such as red_4.
 * The name serves both as the button's var and as part of its skin, so renaming one breaks the
 * picture or the code that uses the button.
 */
const TABS = [
  [1, "juyitang", "聚义堂"],
  [2, "baicaopu", "百草圃"],
  [3, "zaoshenguo", "灶神锅"],
  [4, "zhiyaotai", "制药台"],
  [5, "mengchongwu", "萌宠屋"],
] as const;
/**
 * Skill icons start at 96, 236, 376 and 516.
 */
const SKILLS = [0, 1, 2, 3] as const;
/**
 * Task rows on the level page. Four fill the box: the last starts at 20 + 3 * 64 = 212 and ends at
 * 268 of 290.
 */
const TASKS = [0, 1, 2, 3] as const;
/** Where the animals sit before the hall while they are at home. */
const HOME = [
  [0, 176, 262],
  [1, 464, 262],
  [2, 236, 272],
  [3, 404, 272],
] as const;
/** Below the building; everything of a page stands here. */
const PAGE = 646;

/**
 * Shared by the three buttons around the building. One state means the skin is a single picture,
 * unlike the tabs with their two.
 */
const round = { type: "Button", stateNum: 1, width: 84, height: 84 } as const;
/**
 * Hangs over the lower edge of a round button. As a child of the button it moves with it.
 */
const caption = { ...strong, y: 70, width: 84, align: "center", fontSize: 20, color: "#ffffff" } as const;

/**
 * The furnace page and the pet list start at 232 and 236, over the building scene, while the
 * producing page starts at PAGE beneath it. The four texts under the skill icons form one sentence
 * and have no x here, because their widths depend on what is filled in; they must be placed one
 * after another once the texts are set. The notice for the highest level starts hidden and stands
 * where the task box does, so it is meant to replace that box.
 */
export class XianfuShengjiViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "pankou/bg_pankou.jpg" },
  { type: "Text", var: "titleTxt", text: "盘口", bold: true },
  { type: "Button", var: "btnRule", skin: "common/btn_common_wenhao.png", x: 640, y: 42, width: 56, height: 56 },

  ...TABS.flatMap(([place, name, label]) => {
    // Tabs start at 22, 158, 294, 430 and 566. The last ends at 698, which leaves the same margin
    // of 22 on the right.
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
        // Positions count from the scene box, so y 262 is 494 in the view. Pets 0 and 1 mirror
        // each other about x 360, and so do 2 and 3. Neighbours such as 0 and 2 overlap by 20, and
        // the later one is drawn in front.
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
        // Rows are 64 apart and 56 high. Each holds its condition above a bar whose fill is as
        // wide as the background, so 271 stands for a finished task.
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

  { type: XianfuProducePage, var: "baicaopu_panel", y: PAGE },
  { type: XianfuFurnacePage, var: "zhiyaotai_panel", y: 232 },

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
