/*
 * Lays out a full-screen clan page as a list of part specs handed to `layout`, with no behaviour
 * of its own. The shared specs are spread first and the fields after them override, so a part
 * differs from its kind only in what its line names. Code reaches a part by its `var`, which makes
 * those names part of the contract.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { namePlate, pageTitle, plateText } from "../../ride/ui/pageParts";
import { ClanPage } from "../ClanPage";
import { SnatchSlot } from "../SnatchSlot";
import { dot, line, outlined, plate, round, wayBack } from "./clanParts";

/**
 * The track and HP_IMG both spread this, so the fill covers its track exactly. HP_TXT repeats x
 * and width by itself and has to be moved along with them.
 */
const bar = { type: "Image", x: 132, y: 726, width: 455, height: 26, sizeGrid: "10,14,10,14" } as const;
/**
 * The four boxes add only x, in steps of 172: 24, 196, 368, 540.
 */
const slot = { type: SnatchSlot, y: 884 } as const;

export class JiuMenDuoBaoViewUI extends layout(ClanPage, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  { type: "Image", skin: "jiumenduobao/bg_jmdb.jpg", y: -220, width: 720, height: 1720, mouseEnabled: true },
  { ...pageTitle, text: "九门夺宝" },
  wayBack,
  { ...round, var: "PAIHANGBANG_BTN", skin: "jiumenduobao/btn_jmdb_paihang.png", x: 20, y: 130 },
  {
    ...round,
    var: "XIEZHU_BTN",
    skin: "jiumenduobao/btn_jmdb_xiezhu.png",
    x: 20,
    y: 236,
    child: [{ ...dot, var: "redXIezhu", x: 64, y: -4 }],
  },
  { ...round, var: "AWARD_ICON", skin: "jiumenduobao/btn_jmdb_jiangli.png", x: 612, y: 130 },
  { type: "Box", var: "conAvatar", x: 360, y: 640, mouseEnabled: false },
  { ...namePlate, x: 195, y: 664 },
  { ...plateText, var: "NAME_TXT", x: 195, y: 664, width: 330 },
  { ...bar, skin: "zhujiemian/pro_zhandou_bg.png" },
  { ...bar, var: "HP_IMG", skin: "zhujiemian/pro_zhandou_xuetiao1.png" },
  { ...outlined, var: "HP_TXT", x: 132, y: 723, width: 455, align: "center", fontSize: 20 },
  { ...plate, x: 60, y: 782, width: 340, height: 76 },
  { type: "Image", var: "ICON", x: 80, y: 792, width: 56, height: 56, mouseEnabled: true },
  { ...outlined, var: "ATTACK_NUM", x: 148, y: 804, width: 100 },
  { ...line, var: "timeTex", x: 240, y: 804, width: 150, align: "right", fontSize: 20, color: "#2be45e" },
  {
    ...goldButton,
    var: "killBtn",
    label: "一键击杀",
    x: 450,
    y: 784,
    child: [{ ...dot, var: "killRP", x: 178, y: -6 }],
  },
  { ...slot, var: "BOX1", x: 24 },
  { ...slot, var: "BOX2", x: 196 },
  { ...slot, var: "BOX3", x: 368 },
  { ...slot, var: "BOX4", x: 540 },
]) {}
