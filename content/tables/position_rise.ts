/*
 * Describes the rows of position_rise by id: prestige, rewards, salaries and attributes, with two
 * picture columns whose templates share a folder but carry different numbers.
 */
import { names, num, pairs, table, text } from "../table";

const t = table(
  "position_rise",
  { key: ["id"] },
  {
    id: num(0),
    name: text(1),
    prestige: num(2),
    rewards: pairs(3),
    salaries: pairs(4),
    fight: num(5),
    attrs: pairs(9),
    panelPic: names(text(10), ["resources/icon/position/$", 240, 190]),
    alertPic: names(text(11), ["resources/icon/position/$", 230, 64]),
    quality: num(12),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    position_rise: typeof t;
  }
}
