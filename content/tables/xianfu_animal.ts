import { num, table } from "../table";

/** The spirit animals of the estate, in the order in which they come. */
const t = table(
  "xianfu_animal",
  { key: ["id"] },
  {
    id: num(0),
    /** How it looks. */
    exterior: num(1),
    /** The level of the estate with which it comes. */
    level: num(2),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    xianfu_animal: typeof t;
  }
}
