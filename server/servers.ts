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
const now = Math.floor(Date.now() / 1000);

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
  open_time: now - age * DAY,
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
  record(3, "沙海迷城", 2, 3, 1, 1),
  record(4, "幽冥鬼船", 2, -2, 1, 1),
];
