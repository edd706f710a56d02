import { num, table, text } from "../table";

/** What the player may steer into. */
const t = table(
  "shooting_buff",
  { key: ["id"] },
  {
    id: num(0),
    name: text(1),
    /** 1 brings the next partner. */
    assist: num(3),
    attack: num(4),
    /** In hundredths. */
    speed: num(5),
    /** Pixels. */
    range: num(6),
    /** In hundredths. */
    crit: num(7),
    /** More shots at once. */
    bullets: num(8),
    /** Another kind of shot; 0 keeps the old one. */
    bullet: num(9),
    assistValue: num(10),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    shooting_buff: typeof t;
  }
}
