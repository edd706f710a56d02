/*
 * Keeps a set of lock numbers and shows a spinner panel until the last lock is released or a check
 * each second finds the wait too long. A separate panel carries connection messages and is
 * independent of the locks. Panels are made at first use and then reused, so showing one again
 * must reset its text and listeners.
 */
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { PlatParams } from "../../base/platform/PlatParams";
import { timer } from "../../engine/time/Timer";
import type { Component } from "../../engine/ui/Component";
import { Channel } from "../../net/Channel";
import { TraceUtils } from "../../utils/TraceUtils";
import { LayerManager } from "../layer/LayerManager";
import { LoadingBlackPanel, LoadingWhitePanel } from "./LoadingPanels";

const LIMIT_MS = 60_000;
const SLOW_LIMIT_MS = 80_000;

/** A busy sign while anything holds a lock, and words while the connection comes back. */
export class LoadingCtrl {
  private static _instance: LoadingCtrl | null = null;

  static get instance(): LoadingCtrl {
    LoadingCtrl._instance ??= new LoadingCtrl();
    return LoadingCtrl._instance;
  }

  private readonly locks = new Set<number>();
  /**
   * 0 means that no wait is being timed.
   */
  private showTime = 0;
  private black: LoadingBlackPanel | null = null;
  private white: LoadingWhitePanel | null = null;
  private info: LoadingWhitePanel | null = null;

  showLoading(id: number, type = 0): void {
    this.locks.add(id);
    // Each new lock restarts the time for all of them. A clock at 0 is stored as 1, since 0 would
    // switch the check off.
    this.showTime = timer.now || 1;
    timer.every(1000, this, this.checkLoadingTimeout);
    const panel = this.panel(type);
    if (panel) LayerManager.instance.addToLoadingLayer(panel);
  }

  hideLoading(id: number, type = 0): void {
    this.locks.delete(id);
    if (this.locks.size > 0) return;
    this.showTime = 0;
    timer.clear(this, this.checkLoadingTimeout);
    // The type has to match the one given to showLoading, as it picks the panel to remove.
    (type === 1 ? this.white : this.black)?.removeSelf();
  }

  /** Takes the sign away when something has held its lock for too long. */
  checkLoadingTimeout(): boolean {
    const limit = DeviceInfoManager.isTTIOS ? SLOW_LIMIT_MS : LIMIT_MS;
    const held = timer.now - this.showTime;
    if (this.showTime === 0 || held <= limit) return false;
    TraceUtils.log("checkLoadingTimeout timeout", limit);
    this.black?.removeSelf();
    this.white?.removeSelf();
    // Stops further reports for this wait. The locks themselves stay in the set until their
    // holders release them.
    this.showTime = 0;
    const detail = [Math.floor(held), [...this.locks].join(","), Channel.instance.isConnect].join("_");
    PlatParams.recordStep(30050, detail);
    return true;
  }

  /** The player may tap what keeps him waiting. */
  showInfoLoading(info: string, isModal = false, tapped: (() => void) | null = null): void {
    if (!info) {
      this.hideInfoLoading();
      return;
    }
    this.info ??= new LoadingWhitePanel();
    this.info.showInfo(info);
    this.info.setModel(isModal);
    // The panel is reused, so without this an earlier caller's handler would still run on a tap.
    this.info.offAll("click");
    if (tapped) this.info.on("click", null, tapped);
    LayerManager.instance.addToLoadingLayer(this.info);
  }

  hideInfoLoading(): void {
    this.info?.removeSelf();
    LayerManager.instance.lockLayer.mouseThrough = true;
  }

  private panel(type: number): Component | null {
    if (type === 0) {
      this.black ??= new LoadingBlackPanel();
      return this.black;
    }
    if (type !== 1) return null;
    this.white ??= new LoadingWhitePanel();
    // The empty text hides the message plate, leaving the sheet and the spinner.
    this.white.showInfo("");
    return this.white;
  }
}
