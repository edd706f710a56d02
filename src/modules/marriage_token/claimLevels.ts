import { MarriageModel } from "../marriage/MarriageModel";
import { PassTokenCtrl } from "../pass_token/PassTokenCtrl";
import { PassTokenModel } from "../pass_token/PassTokenModel";
import { passes } from "../pass_token/passes";

export const PASS = passes.marriage.id;

/** Does what only couples can do; who has no partner is shown where to look. */
export function asCouple(run: () => void): void {
  if (MarriageModel.instance.checkMarriage()[0]) run();
}

/** Claims all levels at once, whichever column was tapped. */
export function claimLevels(): void {
  asCouple(() => {
    if (PassTokenModel.instance.marriageTokenLevelData) PassTokenCtrl.instance.ReqMonthPassLevelAward(PASS);
  });
}
