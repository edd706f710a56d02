/*
 * Shows a list of people in the space of the chat panel, with everything particular to a kind of
 * page supplied by the subclass as one PeoplePage. initialize builds the list from that page and
 * addListeners ties its event to updateView. The page holds functions for the people and their
 * limit, so each update reads both afresh.
 */
import type { GameSignal } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import type { Make } from "../../engine/layout/blueprint";
import type { ItemRender } from "../core/ItemRender";
import { CustomList } from "../widgets/CustomList";
import { ChatJiuzhouPanel } from "./ChatJiuzhouPanel";

export interface PeoplePage {
  readonly columns: readonly [string, string];
  readonly emptyText: string;
  readonly event: GameSignal;
  readonly row: Make<ItemRender>;
  readonly most: () => number;
  readonly people: () => readonly unknown[];
}

/** A page of the chat with people in place of what they say. */
export abstract class ChatPeoplePanel extends ChatJiuzhouPanel {
  /**
   * initialize reads the size of the columns and the row type from here, so it must be set by the
   * time that runs.
   */
  protected abstract readonly page: PeoplePage;
  private people: CustomList | null = null;

  protected override initialize(): void {
    super.initialize();
    const { width, height } = this.peopleBox;
    this.people = this.peopleBox.addChild(CustomList.create<CustomList>("v", 0, 0, width, height, this.page.row, 8));
    this.msgBox.visible = false;
    this.listBox.visible = true;
    [this.columnTxt0.text, this.columnTxt1.text] = this.page.columns;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, this.page.event, this, this.updateView);
  }

  protected override updateView(): void {
    const people = this.page.people();
    this.limitTxt.text = `屏蔽上限:${people.length}/${this.page.most()}`;
    this.emptyBox.visible = people.length === 0;
    this.emptyTxt.text = this.page.emptyText;
    // The list is null until initialize has made it; an update before that changes only the texts.
    if (this.people) this.people.datas = people;
  }
}
