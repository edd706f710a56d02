import type { HistoryEntry, ServerList, ServerRecord } from "./backend";

export interface Zone {
  readonly zone_id: number;
  readonly zone_name: string;
  readonly servers: readonly (ServerRecord | HistoryEntry)[];
}

export const serverOf = (entry: ServerRecord | HistoryEntry): ServerRecord =>
  "server" in entry ? entry.server : entry;

const NEWEST = 1;
const PLAYED = 0;

/** The zones as the player sees them: where he has a role, the newest server, then all others from the highest id. */
export function zonesOf({ list }: ServerList, newest: ServerRecord | null): Zone[] {
  const zones: Zone[] = Object.values(list.infos)
    .sort((a, b) => b.zone_id - a.zone_id)
    .map((zone) => ({ ...zone, servers: [...zone.servers].sort((a, b) => b.server_id - a.server_id) }));
  if (newest) zones.unshift({ zone_id: NEWEST, zone_name: "最新服", servers: [newest] });
  if (list.history_servers) {
    const played = Object.values(list.history_servers).sort(
      (a, b) => (b.user_info?.time ?? -1) - (a.user_info?.time ?? -1),
    );
    zones.unshift({ zone_id: PLAYED, zone_name: "已有角色", servers: played });
  }
  return zones;
}

/** Any server of the highest zone that has one. */
export function pickNewest({ list }: ServerList, chance = Math.random): ServerRecord | null {
  const zones = Object.values(list.infos).sort((a, b) => b.zone_id - a.zone_id);
  const servers = zones.find((zone) => zone.servers.length > 0)?.servers ?? [];
  return servers[Math.floor(chance() * servers.length)] ?? null;
}

export function statusIcon({ status, is_recommand }: Pick<ServerRecord, "status" | "is_recommand">): string {
  if (status === 0) return "login/icon_dl_yongji.png";
  return is_recommand === 1 ? "login/icon_dl_liuchang.png" : "login/icon_dl_baoman.png";
}

/** How long a maintenance still takes, in words. */
export function remainingText(seconds: number): string {
  const left = Math.abs(seconds);
  const [hours, minutes] = [Math.floor(left / 3600), Math.floor((left % 3600) / 60)];
  if (hours > 0) return `${hours}小时${minutes}分钟`;
  return `${Math.max(1, minutes)}分钟`;
}
