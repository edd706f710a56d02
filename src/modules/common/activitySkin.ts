/*
 * Mixes into a view or dialog a step that runs at each opening: from window id to feature id to
 * the running edition, then over the table rows that match both. Each row names a field of the
 * view, and the class of the element there decides how the content is read. Rich texts can also
 * carry item ids, which become icons and coloured names.
 */
import { HTMLDivElement } from "../../engine/html/HTMLDivElement";
import type { Make } from "../../engine/layout/blueprint";
import { Text } from "../../engine/text/Text";
import { Image } from "../../engine/ui/Image";
import { List } from "../../engine/ui/List";
import { DataCfg } from "../config/DataCfg";
import type { BaseDialog } from "../core/BaseDialog";
import type { BaseView } from "../core/BaseView";
import { WindowConfig } from "../core/WindowConfig";
import { ActivityOpenModel } from "../funcOpen/ActivityOpenModel";

import { getColorById, getIconById, getItemCfgById, getNameByItemId } from "./items";

/** Gives a view the pictures and texts of the edition in which its activity comes back, each time it opens. */
export function activitySkin<B extends Make<BaseView> | Make<BaseDialog>>(base: B) {
  class ActivitySkin extends (base as Make<BaseView>) {
    override onOpened(): void {
      // The base goes first, so that the rows replace what it writes while opening.
      super.onOpened();
      this.changeElementContent();
    }

    changeElementContent(): void {
      // Dialogs go by `dialogId`; a view without one falls back to its `panelId`.
      const windowId = (this as { readonly dialogId?: number }).dialogId ?? this.panelId;
      const funcId = WindowConfig.instance.getFuncIDByPanelId(windowId);
      const skinId = ActivityOpenModel.instance.getSkinIdByFuncId(funcId);
      for (const row of DataCfg.rows("operation_skin")) {
        if (row.skinId === skinId && row.funcId === funcId) this.refreshElelmentContent(row.param, row.replaceParam);
      }
    }

    refreshElelmentContent(el: string, content: string): void {
      // Only the instance's own fields count, so a row can't reach a method or anything else
      // inherited by its name.
      const element = Object.hasOwn(this, el) ? (this as unknown as Record<string, unknown>)[el] : undefined;
      if (!element) console.error(`不存在的元素：${el}`);
      else if (element instanceof Image) element.skin = content;
      else if (element instanceof Text) element.text = content;
      else if (element instanceof HTMLDivElement) element.innerHTML = withItems(content);
      else if (element instanceof List) element.array = content.split("#");
    }
  }
  // The cast gives callers back the statics and instance type of their own base, which the cast to
  // `BaseView` above hides.
  return ActivitySkin as unknown as Make<ActivitySkin & InstanceType<B>> & Omit<B, "prototype">;
}

/** "text with {0}#item id" shows the item in place of its number. */
function withItems(content: string): string {
  const [text = "", ...itemIds] = content.split("#");
  // Ids count from 0 after the text: in "a{0}b{1}#5#6", `{0}` is item 5 and `{1}` item 6. The
  // function as replacement keeps a `$` in the HTML literal.
  return itemIds.reduce((html, id, i) => html.replaceAll(`{${i}}`, () => itemHtml(Number(id))), text);
}

function itemHtml(id: number): string {
  // An unknown item leaves its placeholder empty, and the rest of the text still shows.
  if (!getItemCfgById(id)) return "";
  const icon = `<img src='${getIconById(id)}' style='width: 30px; height: 30px;'/>`;
  return `${icon}<span style='color: ${getColorById(id)}; '>${getNameByItemId(id)}</span>`;
}
