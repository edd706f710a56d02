/*
 * Lays out a title over a single row that scrolls sideways; the list names no cell, so one must be
 * set.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { CompTitleItem } from "../comp/CompTitleItem";

export class CompStrongNewUI extends layout(BaseView, { width: 720, height: 192 }, [
  { type: CompTitleItem, var: "compTitle" },
  { type: "List", var: "list", y: 68, height: 116, repeatY: 1, hScrollBarSkin: "" },
]) {}
