/*
 * Feeds replies straight into OfflineCtrl at chosen server times and counts how often the dialog
 * is opened. The opening itself is replaced, so no window is needed.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { deviceStorage } from "../../base/deviceStorage";
import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { OfflineCtrl } from "./OfflineCtrl";

const MINUTE = 60_000;
const open = vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => {});

beforeEach(async () => {
  await useTables({ blend: [{ id: 15101, numbers: [1440, 10] }] });
  // Overwrites the mark of the case before, which could otherwise keep the next one silent.
  deviceStorage.set("outfit_profit", "");
  open.mockClear();
});

it.each([
  ["not for a short absence", [[0, 10]], 0],
  ["for a longer one", [[0, 11]], 1],
  [
    "not again within half an hour",
    [
      [0, 60],
      [29, 29],
    ],
    1,
  ],
  [
    "again after it",
    [
      [0, 60],
      [31, 31],
    ],
    2,
  ],
])("tells what was earned: %s", (_, logins, shown) => {
  const now = vi.spyOn(GlobalData, "serverTime", "get");
  // Each login is [minutes after the start, minutes away]. A second one at 29 is 1,740,000 ms
  // later, within the pause of 1,800,000; at 31 it is 1,860,000 ms and shows again.
  for (const [at = 0, minutes = 0] of logins) {
    now.mockReturnValue(Date.UTC(2026, 4, 3) + at * MINUTE);
    OfflineCtrl.instance.getOutlineInfoReply([100, 200, minutes]);
  }
  expect(open).toHaveBeenCalledTimes(shown);
});
