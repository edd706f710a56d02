// Every feature of the game server, a line each.
import "./attributes";
import "./bag";
import "./equipment";
import "./functions";
import "./guide";
import "./login";
import "./onceReward";
import "./player";
import "./preview";
import "./purse";
import "./recharge";
import "./scene";
import "./settings";
import "./store";
import "./skills";
import "./waves";
