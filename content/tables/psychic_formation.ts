import { ints, num, table } from "../table";

const t = table(
  "psychic_formation",
  { key: ["id", "level"], shape: "list" },
  { id: num(), level: num(), needStar: num(), occ: ints() },
);
export default t;

declare module "../table" {
  interface Tables {
    psychic_formation: typeof t;
  }
}
