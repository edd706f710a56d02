/*
 * Passes broadcasts to one bar, made at the first broadcast and kept for later ones.
 */
import { LayerManager } from "../layer/LayerManager";
import { ServerBroadcastPanel } from "./ServerBroadcastPanel";

/** Shows what the server tells all players. */
export class ServerBroadcastManager {
  private static _instance: ServerBroadcastManager | null = null;

  static get instance(): ServerBroadcastManager {
    ServerBroadcastManager._instance ??= new ServerBroadcastManager();
    return ServerBroadcastManager._instance;
  }

  private panel: ServerBroadcastPanel | null = null;

  addBroadcast(html: string): void {
    this.panel ??= new ServerBroadcastPanel();
    // The bar removes itself when its queue runs dry, so it may have to be put back on the layer
    // before the text is added.
    if (!this.panel.displayedInStage) LayerManager.instance.addToNoticeLayer(this.panel);
    this.panel.addBroadcast(html);
  }
}
