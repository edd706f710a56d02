import { int, none, reply, request, tuple } from "../../net/message";

type Code = readonly [code: number];

/** State 0 waits to be claimed, 1 has been. */
export type VideoState = readonly [
  watchedToday: number,
  entries: readonly (readonly [id: number, state: 0 | 1])[],
  unused2: readonly number[],
  lastMilestone: number,
  watchedThisWeek: number,
];
export const askVideos = request(2139464, none);
/** Also whenever a video has been watched. */
export const videos = reply<VideoState>(16819528);
export const claimMilestone = request(2139465, none);
export const milestoneClaimed = reply<Code>(16819529);
export const claimVideo = request(2139466, tuple(int));
export const videoClaimed = reply<Code>(16819530);
