/*
 * Lays out the full-screen view of the trial: the leader of the day, the player's own figure, the
 * four bonuses with their total, the wave records, and the buttons to sweep or challenge. The
 * styles at the top are spread into the nodes, and keys written after a spread win over it. The
 * nodes are given in view coordinates, but children of a Box count from the corner of that Box.
 * Filling in the texts is left to the code that extends the view.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CompHead } from "../../widgets/CompHead";
import { CompPlayerShow } from "../CompPlayerShow";

const well = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
const text = { type: "Text", fontSize: 22, color: "#b8bfc9" } as const;
/**
 * The stroke keeps letters readable that stand right on the background picture instead of on a
 * well.
 */
const onPicture = { ...text, stroke: 3, strokeColor: "#0a1416" } as const;
/**
 * Three of these, 220 wide each, fill the well of 660 that starts at x 30.
 */
const value = { ...text, width: 220, align: "center", fontSize: 30, bold: true, color: "#ffd592" } as const;
/**
 * Builds one bonus tile. Tiles are 162 wide and stand 166 apart, so place 3 starts at 30 + 166 × 3
 * = 528 and ends at 690, flush with the well below. N and V keep the names literal, so that layout
 * can type both members. The parameter value is the name of the text's member and hides the style
 * of that name above.
 */
const bonus = <N extends string, V extends string>(place: number, name: N, value: V, picture: string, label: string) =>
  ({
    type: "Box",
    var: `btnBuff${name}`,
    x: 30 + 166 * place,
    y: 690,
    width: 162,
    height: 190,
    mouseEnabled: true,
    child: [
      { ...well, width: 162, height: 190 },
      { type: "Image", skin: `pomoshilian/btn_pomo_${picture}.png`, x: 36, y: 14, width: 90, height: 90 },
      { ...text, text: label, y: 112, width: 162, align: "center", color: "#ffffff" },
      { ...text, var: value, y: 146, width: 162, align: "center", fontSize: 26, bold: true, color: "#2be45e" },
    ],
  }) as const;

/**
 * The name of a tile and that of its text are passed apart because they differ: "Pay" makes
 * btnBuffPay, while its text is txtBuffBuy. rpBuffFight isn't a child of its tile, so it has to be
 * moved by hand if place 0 or the tiles' y of 690 changes; rpSaodang moves along with its button.
 */
export class ActivityBossCityChallengeUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "pomoshilian/bg_pomoshilian.jpg" },
  { type: "Text", var: "titleTxt", text: "破魔试炼", bold: true },
  {
    type: "Image",
    mouseEnabled: true,
    var: "btnRule",
    skin: "common/btn_common_wenhao.png",
    x: 24,
    y: 46,
    width: 48,
    height: 48,
  },
  { ...onPicture, var: "txtCD", x: 30, y: 116, width: 420, color: "#2be45e" },
  {
    type: "Box",
    var: "conAvatar",
    x: 0,
    y: 190,
    width: 720,
    height: 440,
    child: [{ type: CompPlayerShow, var: "compPlayer", x: 500, y: 420, scaleX: 0.84, scaleY: 0.84 }],
  },
  {
    type: "Box",
    var: "goFirstPlayer",
    x: 40,
    y: 176,
    width: 340,
    height: 380,
    child: [
      { ...onPicture, text: "今日榜首", fontSize: 30, bold: true, color: "#ffd592" },
      { type: CompHead, var: "compHead", y: 56 },
      { type: "Image", var: "imgFirstTitle", x: 130, y: 84, width: 190, height: 56 },
      { ...onPicture, var: "txtFirstName", y: 190, width: 330, fontSize: 28, bold: true, color: "#ffffff" },
      { ...onPicture, text: "今日最高波数:", y: 238 },
      { ...onPicture, var: "txtFirstWave", x: 150, y: 238, bold: true, color: "#2be45e" },
      { ...onPicture, text: "副本内荡魔伤害总加成", y: 276 },
      { ...onPicture, var: "txtFirstBuff", y: 310, fontSize: 26, bold: true, color: "#2be45e" },
    ],
  },
  {
    ...onPicture,
    var: "goFirstPlayerEmpty",
    text: "虚位以待",
    y: 380,
    width: 720,
    align: "center",
    fontSize: 44,
    bold: true,
    color: "#ffd592",
  },
  { ...jadeButton, var: "btnFirstDetail", label: "榜首详情", x: 36, y: 590, width: 170, height: 62 },
  { ...onPicture, text: "伤害总加成", x: 380, y: 612, width: 150, align: "right", color: "#ffe9b8" },
  { ...onPicture, var: "txtBuffPercent", x: 540, y: 606, fontSize: 30, bold: true, color: "#2be45e" },
  bonus(0, "Fight", "txtBuffFight", "shangzhen", "外观上阵"),
  bonus(1, "Skin", "txtBuffSkin", "waiguan", "外观收集"),
  bonus(2, "Pay", "txtBuffBuy", "tequan", "特权加成"),
  bonus(3, "BossCity", "txtBuffBossCity", "gucheng", "古城任务"),
  { ...redDot, var: "rpBuffFight", x: 168, y: 684 },
  { ...well, x: 30, y: 896, width: 660, height: 108 },
  { ...text, text: "本周最高", x: 30, y: 914, width: 220, align: "center" },
  { ...text, text: "起始波数", x: 250, y: 914, width: 220, align: "center" },
  { ...text, text: "今日最高", x: 470, y: 914, width: 220, align: "center" },
  { ...value, var: "txtWaveThisWeek", x: 30, y: 950 },
  { ...value, var: "txtInitLevel", x: 250, y: 950 },
  { ...value, var: "txtWaveWave2", x: 470, y: 950 },
  {
    ...jadeButton,
    var: "btnSaodang",
    label: "扫荡",
    centerX: -150,
    y: 1040,
    child: [{ ...redDot, var: "rpSaodang", x: 182, y: -8 }],
  },
  { ...goldButton, var: "btnChallenge", label: "挑战", centerX: 150, y: 1040 },
]) {}
