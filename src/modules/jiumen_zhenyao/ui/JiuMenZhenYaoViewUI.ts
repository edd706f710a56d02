/*
 * Lays out a full-screen clan page: a head plate on top, a scrolling list in the middle and a
 * ticket counter below. It holds no behaviour; code fills the parts through their `var` names.
 */
import { layout } from "../../../engine/layout/layout";
import { pageTitle } from "../../ride/ui/pageParts";
import { CompHead } from "../../widgets/CompHead";
import { CustomList } from "../../widgets/CustomList";
import { ClanPage } from "../ClanPage";
import { line, outlined, plate, round, wayBack } from "./clanParts";

/**
 * Children of goHead are placed from the box's corner, so NAME_TXT at x 136 stands at 38 + 136 =
 * 174 on the page. The background runs from -220 to 1500, thus 220 beyond the page's 1280 at
 * either end, and still covers a taller screen.
 */
export class JiuMenZhenYaoViewUI extends layout(ClanPage, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  { type: "Image", skin: "jiumenzhenyao/bg_jmzy.jpg", y: -220, width: 720, height: 1720, mouseEnabled: true },
  { ...pageTitle, text: "九门镇妖" },
  wayBack,
  {
    type: "Box",
    var: "goHead",
    x: 38,
    y: 120,
    width: 480,
    height: 130,
    child: [
      { ...plate, width: 480, height: 130 },
      { type: CompHead, var: "compHead", x: 16, y: 14 },
      { ...outlined, text: "镇妖首席", x: 136, y: 10, width: 200, color: "#ffd592" },
      { ...outlined, var: "NAME_TXT", x: 136, y: 46, width: 330 },
      { ...line, var: "txtLbaleScore", text: "镇妖积分", x: 136, y: 84, width: 110 },
      { ...outlined, var: "JIFEN", x: 246, y: 84, width: 220, color: "#2be45e" },
    ],
  },
  { ...round, var: "PAIHANGBANG_BTN", skin: "jiumenzhenyao/btn_jmzy_paihang.png", x: 572, y: 140 },
  { type: CustomList, var: "list", x: 38, y: 270, width: 644, height: 790 },
  { ...plate, x: 200, y: 1080, width: 320, height: 76 },
  { type: "Image", var: "iconTicket", x: 226, y: 1090, width: 56, height: 56, mouseEnabled: true },
  { ...line, text: "镇妖符", x: 296, y: 1102, width: 90 },
  { ...outlined, var: "VALUE", x: 386, y: 1102, width: 80, color: "#2be45e" },
  { type: "Button", var: "ADD_BTN", skin: "team/btn_zudui_jia.png", x: 466, y: 1098, width: 40, height: 40 },
]) {}
