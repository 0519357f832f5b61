/*
 * Supplies the slides about Zugzwang's Tower, which findSlideShow loads for the type
 * zugzwang_tower. It goes on where the garden's slides end, with the amplifier that was charged
 * there.
 */
import type { SlideShow } from "#views/SlideShowView";

/**
 * The captures are told in the order of the game, from Pawns to the King.
 */
export const slideShow: SlideShow = {
  title: "Zugzwang's Tower",
  slides: [
    {
      text: "It's time to put your Tower Amplifier to use! Here in the tower, your trap's power and luck are multiplied by your current amplifier!",
      // Nothing is fetched until this function is called.
      drawing: () => import("~icons/gold/light-bulb"),
    },
    {
      text: "Long ago, the Tower mice became enchanted chess pieces in a game that never ends.",
      drawing: () => import("~icons/iron/chess-rook"),
    },
    {
      text: "Capturing eight Pawns releases the Knights, two Knights releases Bishops, and so on.",
      drawing: () => import("~icons/bone/chess-pawn"),
    },
    {
      text: "After you have captured a Queen, the King will be on the loose! Capturing a King will end the game and return you to the Seasonal Garden.",
      drawing: () => import("~icons/gold/chess-king"),
    },
    {
      text: "Be sure to make each hunt count! Every time you catch a mouse, or fail to attract, your Tower Amplifier is drained, lowering your trap's power and luck.",
      // Iron here and gold on the first slide are two separate modules, matching a drained and a
      // charged amplifier.
      drawing: () => import("~icons/iron/light-bulb"),
    },
    { text: "Good luck, and keep an eye on your amplifier!" },
  ],
};
