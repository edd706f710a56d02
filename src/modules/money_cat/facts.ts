/*
 * Tells from the model whether the cat is bought, active or not.
 */
import { MoneyCatModel } from "./MoneyCatModel";

export const moneyCatFacts = {
  isOwned: (): boolean => MoneyCatModel.instance.state,
};
