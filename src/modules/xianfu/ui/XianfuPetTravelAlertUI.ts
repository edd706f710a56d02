/*
 * Lays out the dialog for a pet's journey, with a picture of the site at the top and the rewards
 * and a button at the bottom. Between them two boxes share the same space: choiceBox to pick a
 * site and see its time and cost, and wayBox to follow the way home. Neither is hidden here, so
 * the code that opens the dialog has to show the one that fits.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";
import { field, strong, text } from "./dialogTexts";

/**
 * The index also picks the skin, so a fifth site needs a picture tab_yl_4.png as well as room in
 * the row.
 */
const SITES = [0, 1, 2, 3] as const;
const REWARDS = [0, 1, 2, 3] as const;
/**
 * Used where text lies on a picture or a bar. It is spread after strong, so its stroke wins over
 * one set there.
 */
const outlined = { stroke: 3, strokeColor: "#0a1416" } as const;

/**
 * choiceBox covers y 342 to 532 and wayBox y 400 to 490, so the second falls wholly inside the
 * first. The selection frame follows the tabs in the child list so that it is drawn over them, and
 * it ignores the mouse so that the tab beneath still gets the tap.
 */
export class XianfuPetTravelAlertUI extends layout(BaseDialog, { width: 640, height: 850 }, [
  { ...dialogFrame, width: 640, height: 850 },
  { ...dialogTitle, x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { type: "Image", var: "siteImg", x: 40, y: 92, width: 560, height: 240 },
  { type: "Image", var: "petImg", x: 60, y: 126, width: 180, height: 202 },
  {
    ...strong,
    ...outlined,
    var: "placeTxt",
    x: 260,
    y: 106,
    width: 326,
    align: "right",
    fontSize: 34,
    color: "#ffe9b8",
  },
  { ...strong, ...outlined, var: "stateTxt", x: 260, y: 290, width: 326, align: "right" },
  {
    type: "Box",
    var: "choiceBox",
    y: 342,
    width: 640,
    height: 190,
    child: [
      ...SITES.flatMap((i) => {
        // Tabs start at 40, 182, 324 and 466, and the last ends at 600 like the site picture. The
        // frame is 8 larger than a tab both ways, so centring it on tab 1 means x 182 - 4 = 178
        // and y -4.
        const x = 40 + i * 142;
        return [
          {
            type: "Image",
            var: `site_${i}`,
            skin: `pankou/tab_yl_${i}.png`,
            x,
            width: 134,
            height: 92,
            mouseEnabled: true,
          },
          { ...strong, ...outlined, var: `siteTxt_${i}`, x, y: 58, width: 134, align: "center", fontSize: 26 },
        ] as const;
      }),
      {
        type: "Image",
        var: "frameImg",
        skin: "common/frame_common_xianzhong.png",
        sizeGrid: "20,20,20,20",
        width: 142,
        height: 100,
        mouseEnabled: false,
      },
      { ...text, text: "路程", x: 48, y: 108 },
      { ...strong, var: "timeTxt", x: 104, y: 108, width: 110 },
      { ...text, text: "口粮", x: 222, y: 108 },
      { ...strong, var: "costTxt", x: 278, y: 108, width: 200 },
      { ...text, text: "行装", x: 48, y: 148 },
      { ...strong, var: "itemTxt", x: 104, y: 148, width: 360 },
      {
        ...strong,
        var: "buyTxt",
        text: "购买",
        x: 500,
        y: 148,
        width: 90,
        align: "right",
        color: "#2be45e",
        underline: true,
        mouseEnabled: true,
      },
    ],
  },
  {
    type: "Box",
    var: "wayBox",
    x: 70,
    y: 400,
    width: 500,
    height: 90,
    child: [
      { ...text, text: "归程", width: 500, align: "center" },
      { type: "Image", skin: "common/pro_common_jindubg.png", sizeGrid: "10,14,10,14", y: 44, width: 500, height: 30 },
      {
        type: "Image",
        var: "wayImg",
        skin: "common/pro_common_jindu.png",
        sizeGrid: "10,14,10,14",
        y: 44,
        width: 500,
        height: 30,
      },
      { ...strong, ...outlined, var: "leftTxt", y: 46, width: 500, align: "center", fontSize: 20 },
    ],
  },
  { ...field, x: 36, y: 540, width: 568, height: 190 },
  { ...strong, text: "此行可得", x: 36, y: 554, width: 568, align: "center", color: "#ffd592" },
  ...REWARDS.map((i) => ({ type: BaseItem, var: `reward_${i}`, x: 84 + i * 124, y: 600 }) as const),
  { ...goldButton, var: "goBtn", x: 210, y: 750, width: 220 },
  { ...dialogHint, text: "点击空白处退出", x: 120, y: 870, width: 400 },
]) {}
