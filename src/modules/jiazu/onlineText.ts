import { GlobalData } from "../../base/GlobalData";

const [HOUR, DAY] = [3_600_000, 86_400_000];

/** Whether a member is there, or for how long he hasn't been. */
export function onlineText(online: number, lastSeen: number): string {
  const away = GlobalData.serverTime - lastSeen;
  if (online) return "在线";
  if (away < HOUR) return "刚刚离线";
  return away < DAY ? `离线${Math.floor(away / HOUR)}小时` : `离线${Math.floor(away / DAY)}天`;
}
