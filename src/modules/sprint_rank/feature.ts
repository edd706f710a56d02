import type { Feature } from "../core/Feature";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";

const SPRINT = 125;
const SOARING = 164;

export default {
  ways: { [SPRINT]: () => (FuncOpenModel.instance.getFuncIsOpen(SOARING) ? SOARING : SPRINT) },
} satisfies Feature;
