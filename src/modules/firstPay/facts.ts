import { FirstPayModel } from "./FirstPayModel";

const OVER = 2;

export const firstPayFacts = {
  /** -1 until it is known, 0 until the first payment, 1 while its gifts go on, 2 when all are claimed. */
  giveState: (): number => (FirstPayModel.instance.isOver ? OVER : FirstPayModel.instance.giveState),
};
