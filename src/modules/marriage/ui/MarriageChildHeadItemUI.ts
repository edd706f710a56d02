/*
 * Lays out one square head of a child as a stack: ground, portrait, frame, plus sign, then the
 * lock with its condition. It holds no behaviour, and the portrait has no skin until one is set.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { SlotCondition } from "../child/SlotCondition";

/**
 * Nothing starts hidden, so whoever extends this must choose between plus sign and lock.
 */
export class MarriageChildHeadItemUI extends layout(BaseView, { width: 100, height: 100, mouseEnabled: true }, [
  { type: "Image", skin: "qingyuan/img_qingyuan_touxiangdi.png", width: 100, height: 100 },
  { type: "Image", var: "iconImg", width: 100, height: 100 },
  { type: "Image", skin: "qingyuan/img_qingyuan_touxiangkuang.png", width: 100, height: 100 },
  { type: "Image", var: "addBtn", skin: "qingyuan/btn_qingyuan_jia.png", x: 22, y: 22, width: 56, height: 56 },
  {
    type: "Box",
    var: "lockBox",
    width: 100,
    height: 100,
    child: [
      { type: "Image", skin: "qingyuan/img_qingyuan_touxiangsuo.png", width: 100, height: 100 },
      { type: "Text", text: "解锁", y: 22, width: 100, align: "center", fontSize: 20, color: "#b8bfc9" },
      { type: SlotCondition, var: "condition", y: 50 },
    ],
  },
]) {}
