/*
 * Lays out a fixed caption above a help button. The button spreads a shared jade style, and the
 * keys after the spread override it.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";

export class ReviveCompHelpUI extends layout(BaseView, { width: 300, height: 150 }, [
  {
    type: "Text",
    text: "呼叫帮会成员前来支援",
    width: 300,
    height: 30,
    align: "center",
    fontSize: 22,
    color: "#f3ead2",
  },
  { ...jadeButton, var: "helpBtn", label: "帮会求援", x: 50, y: 36 },
]) {}
