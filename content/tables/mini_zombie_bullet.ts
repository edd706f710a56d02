import { num, table, text } from "../table";

/** How shots fly. */
const t = table(
  "mini_zombie_bullet",
  { key: ["id"] },
  {
    id: num(0),
    res: text(),
    width: num(),
    height: num(),
    /** 0: the hit is decided on arrival; 1: tested at the end of the flight; else: during the flight. */
    hit_check: num(),
    /** Pixels a second. */
    fly_speed: num(),
    /** 2 flies straight to the aim; 3 shows there and stays. */
    path_type: num(),
    /** 1: turns to where it flies. */
    rotate_type: num(),
    live_time: num(),
    delay_time: num(),
    offset_x: num(),
    offset_y: num(),
    /** 0: ends at its first hit. */
    penetrate: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    mini_zombie_bullet: typeof t;
  }
}
