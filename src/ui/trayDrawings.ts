import anvil from "~icons/game-icons/anvil?raw";
import cog from "~icons/game-icons/cog?raw";
import hunter from "~icons/game-icons/cowled?raw";
import knapsack from "~icons/game-icons/knapsack?raw";
import lifeBuoy from "~icons/game-icons/life-buoy?raw";
import newspaper from "~icons/game-icons/newspaper?raw";
import podium from "~icons/game-icons/podium?raw";
import present from "~icons/game-icons/present?raw";
import handshake from "~icons/game-icons/shaking-hands?raw";
import team from "~icons/game-icons/three-friends?raw";
import treasureMap from "~icons/game-icons/treasure-map?raw";

/** The drawings of the tray's rows, by the rows' names. */
export const trayDrawings: Record<string, string> = {
  inventory: knapsack,
  gifts: present,
  crafting: anvil,
  myprofile: hunter,
  friends: handshake,
  scoreboard: podium,
  teams: team,
  treasuremap: treasureMap,
  news: newspaper,
  help: lifeBuoy,
  settings: cog,
};
