import anvil from "~icons/game-icons/anvil";
import cog from "~icons/game-icons/cog";
import hunter from "~icons/game-icons/cowled";
import knapsack from "~icons/game-icons/knapsack";
import lifeBuoy from "~icons/game-icons/life-buoy";
import newspaper from "~icons/game-icons/newspaper";
import podium from "~icons/game-icons/podium";
import present from "~icons/game-icons/present";
import handshake from "~icons/game-icons/shaking-hands";
import team from "~icons/game-icons/three-friends";
import treasureMap from "~icons/game-icons/treasure-map";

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
