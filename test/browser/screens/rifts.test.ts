/*
 * Checks two rift places in several states. `stats` puts the player straight on floor 2, before a
 * reward, or in a given chamber, so that no hunts are needed to get there.
 */
import { checkScreens } from "../checkScreens";

checkScreens([
  ["?location=rift_valour#/tasks", ".powerUp"],
  ["?location=rift_valour#/tasks", ".enterTowerButton", "Enter the tower"],
  ['?location=rift_valour&stats={"state":"tower","floor":2}#/tasks', ".climber"],
  ['?location=rift_valour&stats={"can_claim":true,"floor":3}#/tasks', ".loot", "Claim"],
  ["?location=rift_bristle_woods#/tasks", ".entrancePortal"],
  ['?location=rift_bristle_woods&stats={"chamber_type":"guard_chamber"}#/tasks', ".portal"],
  ['?location=rift_bristle_woods&stats={"chamber_type":"acolyte_chamber"}#/tasks', ".glass"],
]);
