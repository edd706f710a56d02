import { dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { teamRow, teamText } from "./teamParts";

/** What both halos of a team share: a title, what it is called, how many it joins, and a button. */
export const haloFrame = <T extends string, S extends string, C extends number>(title: T, subtitle: S, code: C) =>
  [
    { ...dialogFrame, width: 600, height: 560 },
    { ...dialogTitle, text: title, langCode: code, x: 100, width: 400 },
    { ...teamRow, x: 40, y: 86, width: 520, height: 170 },
    { ...teamText, text: subtitle, x: 150, y: 98, width: 180, align: "right", fontSize: 26, color: "#ffd592" },
    { ...teamText, var: "txtTeamNum", x: 340, y: 98, width: 120, fontSize: 26, color: "#ffffff" },
    { ...goldButton, var: "btnSure", label: "确定", x: 200, y: 456 },
    { ...dialogHint, text: "点击空白区域关闭", x: 100, y: 580, width: 400 },
  ] as const;

export const haloMember = { type: "Image", skin: "team/img_zudui_ren.png", y: 146, width: 90, height: 96 } as const;
