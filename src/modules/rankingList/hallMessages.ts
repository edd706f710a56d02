import { int, reply, request, tuple } from "../../net/message";

export const Action = { message: 1, like: 2, stone: 3 } as const;

export type ActionRecord = readonly [
  unused0: null,
  sender: string,
  /** Which of the fixed messages. */
  index: number,
  unused3: null,
  kind: number,
  /** Above 0: nobody learns who it was. */
  anonymous: number,
];

export type TopPlayer = readonly [
  category: number,
  actorId: number,
  /** What he was the first in; for times ms. */
  value: number,
  popularity: number,
  grievance: number,
  records: readonly ActionRecord[],
];

export const askHall = request(2119952, tuple(int));
export const sendToHall = request(2119953, tuple(int, int, int, int));
export const hall = reply<readonly [messagesToday: number, top: TopPlayer | null]>(16805904);
export const sentToHall = reply<readonly [code: number]>(16805905);
