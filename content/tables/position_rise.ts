import { num, pairs, table, text } from "../table";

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
    panelPic: text(10),
    alertPic: text(11),
    quality: num(12),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    position_rise: typeof t;
  }
}
