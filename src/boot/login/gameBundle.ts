/*
 * Loads the code package where Platform.isWeChat holds and then runs the script, which waits until
 * all parts are there. Report 10080 tells of success: once for each part on those hosts, and once
 * after the script elsewhere.
 */
import { miniGameHost } from "../../base/platform/MiniGameHost";
import { ReportManager } from "../../base/report/ReportManager";
import { Platform } from "../../engine/platform/Platform";
import { waitAfter } from "../../utils/waitAfter";

const HUAWEI_PART = "wxgame0609";
const PARTS = ["stage1"];
const HUAWEI_ATTEMPTS = 2;

/** Brings the game's code: a part of the package on mini-game hosts, a script elsewhere. */
export async function loadSubpackage(runScript: () => Promise<void>): Promise<void> {
  ReportManager.report(10070);
  if (Platform.isWeChat) {
    await Promise.all((Platform.isHuawei ? [HUAWEI_PART] : PARTS).map(miniGameLoadSubpackage));
  }
  await runScript();
  console.log("loadSubpackage: load worker success");
  if (!Platform.isWeChat) ReportManager.report(10080);
}

async function miniGameLoadSubpackage(name: string): Promise<void> {
  const start = Date.now();
  for (let failures = 0; ; ) {
    try {
      // On a host without this method the call gives undefined, and the part counts as loaded.
      await miniGameHost.loadSubpackage?.(name);
      console.log("loadSubpackage: load worker success ", Date.now() - start, name);
      ReportManager.report(10080, undefined, undefined, name);
      return;
    } catch (error) {
      console.log("loadSubpackage: load worker fail", JSON.stringify(error));
      ReportManager.report(10090, undefined, undefined, name);
      failures++;
      // The second failure rejects loadSubpackage, so the script doesn't run; with isHuawei false
      // the loop goes on until the part loads.
      if (Platform.isHuawei && failures === HUAWEI_ATTEMPTS) throw error;
      // The first time at once: hosts fail for no reason now and then.
      await new Promise((over) => setTimeout(over, waitAfter(failures - 1)));
    }
  }
}
