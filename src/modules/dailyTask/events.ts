export {};

declare module "../../base/GameEvents" {
  interface RedPoints {
    /** A gift for a function that has opened waits among what is coming. */
    dailytaskCalendar: boolean;
  }
}
