import { names, num, table, text } from "../table";

/** Everything that a role can wear, ride or lead, and how its model stands. */
const t = table(
  "exterior",
  { key: ["id"] },
  {
    id: num(0),
    name: text(2),
    icon: names(text(3), ["assets/icon/skin/$", 90]),
    quality: num(4),
    femaleRes: num(5),
    rotationX: num(8),
    rotationY: num(9),
    deviationX: num(10),
    deviationY: num(11),
    scale: num(12),
    rarity: num(13),
    showID: num(15),
    type: num(16),
    path: names(text(), ["resources/charactor/$"]),
    pathShenhe: text(),
    modelScale: num(),
    nothaveMotoUp: num(),
    isMoto: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    exterior: typeof t;
  }
}
