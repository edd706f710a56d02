import { clock } from "./game/clock";
import { worldPart } from "./game/World";

/** One game server as the server list shows it. All of them are this very process. */
export interface ServerRecord {
  readonly dc_server_id: number;
  readonly server_id: number;
  readonly server_num: number;
  readonly channel_num: number;
  readonly name: string;
  readonly zone: number;
  /** Seconds. */
  readonly open_time: number;
  /** 0 maintenance, 1 smooth, 2 busy, 3 full. */
  status: number;
  readonly is_recommand: number;
  readonly is_new: number;
}

const DAY = 86_400;
/** So many days the recommended server has been open when everything starts for the first time. */
const AGE = 3;

/** When that was. From then on the servers grow older. */
const firstStart = worldPart("servers", () => ({ startedAt: clock.now() - clock.ahead }));

/** Moves the clock of what starts now, so that the recommended server is on this day of its own. */
export function beginOnDay(day: number): void {
  clock.ahead = (day - 1 - AGE) * DAY * 1000;
}

const record = (
  server_id: number,
  name: string,
  zone: number,
  age: number,
  status: number,
  isNew = 0,
): ServerRecord => ({
  dc_server_id: server_id,
  server_id,
  server_num: server_id,
  channel_num: 1,
  name,
  zone,
  get open_time() {
    return Math.floor(firstStart().startedAt / 1000) - age * DAY;
  },
  status,
  is_recommand: server_id === 3 ? 1 : 0,
  is_new: isNew,
});

export const zones: readonly (readonly [id: number, name: string])[] = [
  [1, "昆仑古道"],
  [2, "楼兰秘境"],
];

export const servers: readonly ServerRecord[] = [
  record(1, "青铜古门", 1, 30, 3),
  record(2, "云顶天宫", 1, 12, 0),
  record(3, "沙海迷城", 2, AGE, 1, 1),
  record(4, "幽冥鬼船", 2, -2, 1, 1),
];
