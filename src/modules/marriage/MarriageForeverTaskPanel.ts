import { MarriageForeverTaskItem } from "./MarriageForeverTaskItem";
import { type LifetimeStep, MarriageModel } from "./MarriageModel";
import { MarriageTaskPage } from "./MarriageTaskPage";

/** What the couple does together once in a lifetime, step by step. */
export class MarriageForeverTaskPanel extends MarriageTaskPage {
  protected readonly funcId = 485;

  protected override initialize(): void {
    super.initialize();
    this.taskPane.cell = MarriageForeverTaskItem;
  }

  protected tasks(): readonly LifetimeStep[] {
    return MarriageModel.instance.getForeverTaskList();
  }
}
