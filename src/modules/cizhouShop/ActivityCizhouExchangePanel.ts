/*
 * Gives the shared exchange page its title and its line of description.
 */
import { ExchangePage } from "./ExchangePage";

export class ActivityCizhouExchangePanel extends ExchangePage {
  protected readonly title = "盛典兑换";
  protected readonly about = "以徽记换取盛典珍藏";
}
