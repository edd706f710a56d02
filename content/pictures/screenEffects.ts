import type { PictureWish } from "../../tools/content/PictureWish";

const frames = (effect: string, count: number, width: number, height: number): PictureWish[] =>
  Array.from({ length: count }, (_, frame) => ({ skin: `${effect}/${frame}.png`, width, height }));

/** Effects of the screen itself: taps, the tutorial's target, what succeeds, what takes a while. */
const pictures: readonly PictureWish[] = [
  ...frames("commonClick", 6, 180, 180),
  // The light that runs around a button with something to take.
  ...frames("btn_light", 16, 204, 92),
  ...frames("paytab", 16, 160, 68),
  ...frames("eggClick", 9, 284, 284),
  ...frames("Success", 12, 860, 240),
  ...frames("closeDoor", 8, 340, 740),
  ...frames("openDoor", 8, 340, 740),
  ...frames("powershow", 12, 220, 192),
  ...frames("mainVip", 12, 158, 70),
  ...frames("task", 12, 364, 78),
  ...frames("SvipShow", 12, 252, 150),
  ...frames("roleWuxie", 12, 100, 106),
  ...frames("activityEnter", 12, 102, 96),
  ...frames("fireRound", 12, 238, 250),
  ...frames("addWarEffect", 12, 640, 300),
  ...frames("explodeEffect", 10, 420, 160),
  { skin: "huodongtixing/img_huodong_jineng.png", width: 720, height: 380, alone: true },
  ...frames("digging", 8, 48, 48),
  ...frames("loadingBlack", 12, 64, 64),
  ...frames("loadingWhite", 12, 64, 64),
];
export default pictures;
