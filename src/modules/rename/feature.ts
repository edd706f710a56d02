import type { Feature } from "../core/Feature";
import { RenameCtrl } from "./RenameCtrl";

export default {
  controllers: [() => RenameCtrl.instance],
} satisfies Feature;
