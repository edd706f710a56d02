/*
 * Lays out one row of the boss list: head, name, rewards, tries left, return time and the
 * challenge button. The lock box comes last, so it lies over the rest of the row, and it starts
 * hidden. Its gray button takes no mouse input and covers the real one.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";

/**
 * Later properties win in a spread, so a text below can replace the size or colour given here.
 */
const text = { type: "Text", height: 30, valign: "middle", fontSize: 22, color: "#b8bfc9" } as const;
/**
 * Shared by the live button and its gray twin so that both fill the same spot. The lock icon is
 * centred on it across: 514 + 18 and 456 + 76 both give 532.
 */
const button = { ...goldButton, x: 456, y: 50, width: 152, height: 66, labelSize: 26 } as const;

/** The number is the level of the copy. */
export class SingleBossItemUI extends layout(ItemRender<number>, { width: 624, height: 174 }, [
  { type: "Image", skin: "singleboss/frame_boss_row.png", width: 624, height: 174 },
  { type: "Image", skin: "singleboss/frame_boss_head.png", x: 14, y: 12, width: 120, height: 120 },
  { type: "Image", var: "bossHead", x: 24, y: 22, width: 100, height: 100 },
  { ...text, var: "eraLevel", x: 14, y: 134, width: 120, align: "center", fontSize: 20, color: "#ffffff" },
  { ...text, var: "nameTxt", x: 152, y: 14, width: 290, fontSize: 26, bold: true, color: "#ffd592" },
  { type: "Box", var: "awardBox", x: 152, y: 52, width: 290, height: 70, mouseThrough: true },
  { ...text, var: "challengeText", text: "挑战次数：", langCode: 917002, x: 152, y: 130, width: 112 },
  { ...text, var: "challengeCount", x: 258, y: 130, width: 40, bold: true, color: "#2be45c" },
  {
    ...text,
    var: "resurrectionTime",
    text: "复活时间：",
    langCode: 917003,
    x: 306,
    y: 130,
    width: 300,
    color: "#ef432c",
  },
  { ...button, var: "challengeBtn", label: "挑战", langCode: 917001 },
  {
    type: "Box",
    var: "lockImg",
    x: 0,
    y: 0,
    width: 624,
    height: 174,
    visible: false,
    mouseThrough: true,
    child: [
      { ...button, gray: true, mouseEnabled: false },
      { type: "Image", skin: "common/icon_common_zjmsuo.png", x: 514, y: 58, width: 36, height: 44 },
      {
        ...text,
        var: "eraLvPoint",
        text: "四转开启",
        langCode: 917004,
        x: 436,
        y: 122,
        width: 192,
        align: "center",
        color: "#ffd592",
      },
    ],
  },
]) {}
