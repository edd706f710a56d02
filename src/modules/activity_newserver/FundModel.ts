/*
 * Keeps the last state of each fund under its name and answers from it whether the fund is bought
 * and how far a day is. An update stores first, then sets the red point, then fires the event, so
 * listeners read the new state.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { FundState, KnownFund } from "./funds";

export class FundModel {
  static get instance(): FundModel {
    return ModulesUtil.getInstance(FundModel);
  }

  private readonly states = new Map<string, FundState>();

  update(fund: KnownFund, state: FundState): void {
    this.states.set(fund.name, state);
    const isReady = state[1].some(([, of]) => of === ClaimState.ready);
    RedPointCtrl.instance.setRPProperty(fund.redPoint, isReady && FuncOpenModel.instance.getFuncIsOpen(fund.funcId));
    GlobalData.dispatcher.event(fund.event);
  }

  isBought = ({ name }: KnownFund): boolean => this.states.get(name)?.[0] === 1;

  stateOf({ name }: KnownFund, day: number): ClaimState {
    // A fund without a state yet, or a day missing from it, counts as not yet claimable.
    const [, state = ClaimState.notYet] = this.states.get(name)?.[1].find(([known]) => known === day) ?? [];
    return state as ClaimState;
  }
}
