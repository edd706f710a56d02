import { escapeHtml } from "../../engine/html/escapeHtml";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import type { TopTeam } from "./messages";
import { GutongjingTeamItemUI } from "./ui/GutongjingTeamItemUI";

export type TeamPlace = readonly [place: number, team: TopTeam | undefined];

const two = (value: number): string => `${value}`.padStart(2, "0");

/** The time of day on the player's clock. */
export function msToHHMMSS(time: number): string {
  if (time <= 0) return "00:00:00";
  const date = new Date(time);
  return [date.getHours(), date.getMinutes(), date.getSeconds()].map(two).join(":");
}

/** A place of the day: who has come to the top, and when the red packets rain for it. */
export class GutongjingTeamItem extends GutongjingTeamItemUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.titleTex.style, { color: "#fbe6b4", fontSize: 24 });
    Object.assign(this.desTex.style, { color: "#382b25", fontSize: 24 });
  }

  override setData(data: TeamPlace | null): void {
    super.setData(data);
    if (!data) return;
    const [place, team] = data;
    const time = team ? formatHtmlStrByColor("#2be45e", msToHHMMSS(team[1])) : formatHtmlStrByColor("#ef432c", "未定");
    this.titleTex.innerHTML = `${place}.红包雨时间：${time}`;
    this.desTex.innerHTML = team
      ? `恭喜玩家${formatHtmlStrByColor("#c07600", escapeHtml(team[0]))}登顶封神！特此派发红包雨。`
      : "虚位以待...";
  }
}
