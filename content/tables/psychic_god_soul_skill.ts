import { ints, num, table } from "../table";

/** The skills that the levels of an origin bring. */
const t = table(
  "psychic_god_soul_skill",
  { key: ["crestId", "slot", "level"], shape: "list" },
  { crestId: num(), slot: num(), level: num(), skill: ints() },
);
export default t;

declare module "../table" {
  interface Tables {
    psychic_god_soul_skill: typeof t;
  }
}
