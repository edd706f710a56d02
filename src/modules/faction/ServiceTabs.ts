/*
 * Drives a row of three buttons that open the windows in SERVICES. A page calls show with its own
 * id, which marks its button; when another one is chosen, the group reports a change and turn
 * opens the window at that index.
 */
import type { Button } from "../../engine/ui/Button";
import { WindowManager } from "../core/WindowManager";
import { BtnGroup } from "../widgets/BtnGroup";
import { ServiceTabsUI } from "./ui/ServiceTabsUI";

/**
 * feature.ts registers the windows under the same ids, so the two must agree.
 */
export const [SKILLS, WHEEL, SHOP] = [295, 269, 443] as const;
const FRAME = 6;
const SERVICES = [SKILLS, WHEEL, SHOP] as const;

/** Leads from each of the clan's services to the others. */
export class ServiceTabs extends ServiceTabsUI {
  private readonly group = new BtnGroup<Button>();
  private place = -1;

  protected override initialize(): void {
    super.initialize();
    // The buttons stand in the order of SERVICES, as one index serves for both.
    this.group.setBtns(this.btnGroup_0, this.btnGroup_1, this.btnGroup_2);
    this.group.on("change", this, this.turn);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoRegisteRedPoint(this.skillRPImg, ["factionSkillRP"]);
    this.addAutoRegisteRedPoint(this.wealRPImg, ["factionDialRP"]);
  }

  protected override onDestroy(): void {
    this.group.destroy();
    super.onDestroy();
  }

  /** Says which of them the page is. */
  show(service: (typeof SERVICES)[number]): void {
    // Set before the group's index, so that a change event fired by that assignment finds the two
    // equal and opens nothing.
    this.place = SERVICES.indexOf(service);
    this.group.selectedIndex = this.place;
    this.chosenImg.x = (this.group.selectedBtn?.x ?? 0) - FRAME;
  }

  private turn(): void {
    const { selectedIndex } = this.group;
    if (selectedIndex !== this.place) WindowManager.instance.open(SERVICES[selectedIndex] ?? WHEEL);
  }
}
