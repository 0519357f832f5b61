/*
 * Checks the launch pad, the workshop and an island, each with its boxes.
 */
import { checkScreens } from "../checkScreens";

/**
 * Starts with `stats=` and has no `&`, so the rows put one before it. It adds the vault upgrade
 * and the flight log.
 */
const HIGH = 'stats={"airship":{"has_sky_vault_upgrade":true},"has_flight_log":true}';
/**
 * An island type in the hunting site stands for a player who is already out there.
 */
const ISLAND = 'stats={"hunting_site_atts":{"island_type":"arcane_island"}}';

checkScreens([
  ["?location=floating_islands#/tasks", ".satchel"],
  [`?location=floating_islands&${HIGH}#/tasks`, ".flightLog", "Flight Log"],
  ["?location=floating_islands#/tasks", ".setup", "Trap library"],
  ["?location=floating_islands#/tasks/floatingislands/adventureboard", ".skyMap"],
  ["?location=floating_islands#/tasks/floatingislands/workshop", ".oculusCard"],
  ["?location=floating_islands#/tasks/floatingislands/workshop/customize", ".wardrobe"],
  [`?location=floating_islands&${HIGH}#/tasks/floatingislands/gateboard`, ".console"],
  [`?location=floating_islands&${ISLAND}#/tasks`, ".modPanels"],
]);
