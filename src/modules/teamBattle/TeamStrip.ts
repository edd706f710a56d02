import { WindowManager } from "../core/WindowManager";
import { CompPageTabList } from "../widgets/CompPageTabList";
import { INVITATIONS, MY_TEAM, REQUESTS, ROOMS } from "./teamWindows";

const PAGES = [ROOMS, MY_TEAM, REQUESTS, INVITATIONS] as const;

/** Leads from one page of the teams to the others. */
export class TeamStrip extends CompPageTabList {
  private page = 0;

  protected override initialize(): void {
    super.initialize();
    this.setValue(["队伍列表", "我的队伍", "入队申请", "组队邀请"], ["", "", "teamJoinRP", "teamInviteRP"], PAGES);
    this.on("change", this, this.turn);
  }

  /** Shows on which page it stands. */
  show(page: (typeof PAGES)[number]): void {
    this.page = page;
    this.selectedIndex = PAGES.indexOf(page);
  }

  private turn(): void {
    const chosen = this.getSelectGroupId();
    if (chosen !== this.page) WindowManager.instance.openPanel(chosen);
  }
}
