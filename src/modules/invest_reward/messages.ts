import { int, none, reply, request, tuple } from "../../net/message";

/** Which plans are invested in, and how each return stands: 0 not yet, 1 to be claimed, 2 claimed. */
export type Investments = readonly [
  plans: readonly (readonly [plan: number, invested: number])[],
  returns: readonly (readonly [rowId: number, state: number])[],
];
export const askInvestments = request(2100952, none);
export const investments = reply<Investments>(16781216);
export const investmentsChanged = reply<Investments>(16781217);
export const invest = request(2100953, tuple(int));
export const invested = reply<readonly [code: number]>(16781218);
export const claimReturn = request(2100954, tuple(int));
export const returnClaimed = reply<readonly [code: number]>(16781219);
