import { CommonRewardPrewAlert } from "./CommonRewardPrewAlert";

/** What today has brought so far. */
export class CommonHuoDeRewardAlert extends CommonRewardPrewAlert {
  protected override initialize(): void {
    super.initialize();
    this.txtTitle.text = "恭喜获得";
  }
}
