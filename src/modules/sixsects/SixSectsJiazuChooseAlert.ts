import { jiazuFacts } from "../jiazu/facts";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { SixSectsChooseAlert } from "./SixSectsChooseAlert";

/** The head of a guild names the sect that its members should choose. */
export class SixSectsJiazuChooseAlert extends SixSectsChooseAlert {
  protected override get current(): number {
    return jiazuFacts.sixKarma();
  }

  protected override choose(type: number): void {
    if (type === this.current) {
      SystemNoticeManager.instance.addNotice("不可重复选择", true);
      return;
    }
    this.close();
    jiazuFacts.chooseSect(type);
  }
}
