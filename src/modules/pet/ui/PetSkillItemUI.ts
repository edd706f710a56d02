/*
 * Lays out a square list cell whose data is a number. Children are drawn in the order given, so
 * iconMask darkens the icon and its frame, while grade, name and lock come later and stay readable
 * above it.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

/**
 * Shared by the cell and its full-size layers, which have to match to cover one another.
 */
const whole = { width: 142, height: 142 } as const;
/**
 * Both lock images start hidden on the same spot, so the code that fills the cell has to choose
 * which one shows.
 */
const lock = { type: "Image", width: 40, height: 40, visible: false } as const;

/** Holds an entry of the skill pool. */
export class PetSkillItemUI extends layout(ItemRender<number>, { ...whole, mouseEnabled: true }, [
  { type: "Image", var: "iconBG", skin: "pet/icon_xilian_jineng1.png", ...whole },
  { type: "Image", var: "iconBorder", skin: "pet/icon_xilian_jineng.png", ...whole },
  {
    type: "Image",
    var: "iconImg",
    x: 30,
    y: 22,
    width: 96,
    height: 96,
    scaleX: 0.85,
    scaleY: 0.85,
    mouseEnabled: true,
  },
  { type: "Image", var: "iconMask", skin: "pet/icon_xilian_zhezhu.png", ...whole, visible: false },
  { type: "Image", var: "iconGrade", x: 98, y: 4, width: 40, height: 40 },
  { type: "Image", var: "nameBG", skin: "common/img_tongling_heidi1.png", x: 11, y: 108, width: 120, height: 30 },
  {
    type: "Text",
    var: "nameTxt",
    langCode: 783001,
    x: 11,
    y: 108,
    width: 120,
    height: 30,
    align: "center",
    valign: "middle",
    fontSize: 20,
    color: "#fff3d6",
  },
  {
    type: "Box",
    var: "lockBox",
    width: 48,
    height: 48,
    mouseEnabled: true,
    child: [
      { ...lock, var: "iconLock", skin: "pet/icon_yisuo.png", x: 2, y: 2 },
      { ...lock, var: "iconUnLock", skin: "pet/icon_weisuo.png", x: 2, y: 2 },
    ],
  },
]) {}
