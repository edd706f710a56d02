import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/** A spirit shows what it can do. */
export class PsychicWeaponEffectUI extends layout(BaseDialog, { width: 720, height: 857 }, [
  { ...dialogFrame, x: 20, width: 680, height: 857 },
  { ...dialogTitle, text: "神通预览", langCode: 815001, x: 110, width: 500 },
  { ...dialogClose, x: 652, y: -12 },
  { type: "Image", skin: "tongling/img_tongling_shentongdi.png", x: 54, y: 90, width: 612, height: 500 },
  { type: "Box", var: "bg", x: 0, y: 90, width: 720, height: 500, mouseEnabled: false },
  {
    type: "Image",
    var: "playBtn",
    skin: "tongling/btn_tongling_bofang.png",
    x: 305,
    y: 452,
    width: 110,
    height: 110,
    mouseEnabled: true,
  },
  { type: "Image", skin: "common/frame_common_skill.png", x: 62, y: 616, width: 108, height: 108 },
  { type: "Image", var: "skillImg", x: 68, y: 622, width: 96, height: 96 },
  {
    type: "Text",
    var: "nameTex",
    text: "瀚海龙行",
    langCode: 815003,
    x: 196,
    y: 614,
    width: 300,
    fontSize: 30,
    bold: true,
    color: "#ffd592",
  },
  {
    type: "Box",
    x: 80,
    y: 704,
    visible: false,
    child: [
      { type: "Image", skin: "common/floor_common_dengji.png", width: 72, height: 28 },
      {
        type: "Text",
        var: "lvTex",
        text: "1级",
        langCode: 815004,
        width: 72,
        height: 28,
        align: "center",
        fontSize: 20,
      },
    ],
  },
  { type: "HTMLDivElement", var: "decTex", x: 196, y: 662, width: 460, height: 150, mouseEnabled: false },
  { ...dialogHint, text: "点击空白区域关闭", langCode: 815002, x: 160, y: 874, width: 400 },
]) {}
