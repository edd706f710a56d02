import type { BaseView } from "../core/BaseView";
import type { CommonResultDlgVO, CompData, CompType } from "./CommonResultDlgVO";
import type { Entrance } from "./Entrance";

/** One component of a described dialog. */
export interface ResultComp<T> extends BaseView {
  setData(data: T): void;
  /** Lets its parts come in one by one. */
  animIn?(entrance: Entrance): void;
}

type CompViews = { [K in CompType]?: { create(): ResultComp<CompData[K]> } };

/** Makes the components of described dialogs. The dialogs tell which view shows which kind. */
export class ComponentManager {
  private static _instance: ComponentManager | null = null;

  static get instance(): ComponentManager {
    ComponentManager._instance ??= new ComponentManager();
    return ComponentManager._instance;
  }

  private readonly views: CompViews = {};

  register(views: CompViews): void {
    Object.assign(this.views, views);
  }

  /** Null for a kind that no view shows, and when there is nothing to show. */
  createComponent<K extends CompType>(kind: K, data: CompData[K] | null): ResultComp<CompData[K]> | null {
    const View = this.views[kind] as { create(): ResultComp<CompData[K]> } | undefined;
    return data === null ? null : (View?.create() ?? null);
  }

  /** All components of a description in their order, each with its data. */
  createAll({ compList }: CommonResultDlgVO): ResultComp<never>[] {
    return compList.flatMap(([kind, data]) => {
      const comp = this.createComponent(kind, data as never) as ResultComp<never> | null;
      comp?.setData(data as never);
      return comp ? [comp] : [];
    });
  }
}
