/*
 * Serves the news posts and remembers how far the player has read. The posts are a fixed list, and
 * the recent posts, the archive and the single post are all read from it. The order of the list
 * carries meaning, since the slices take the newest posts from its front. Reading is tracked by
 * one number, the highest id seen, so ids have to grow with each new post.
 */
import { feature } from "../feature";

/**
 * The two bylines are spread into the posts, so the poster's name and id stay together.
 */
const byJuniper = { poster_name: "Juniper Marsh", poster_snuid: "wx_juniper" };
const byOtto = { poster_name: "Otto Brandt", poster_snuid: "wx_otto" };

/** News posts, the newest first. "ptc" marks a note on changes to the game. */
const NEWS = [
  {
    id: 6,
    category: "news",
    title: "The Fort wants hunters, and pays them",
    subtitle: "Three nights, three kinds of cheese",
    description: "The walls hold. What they hold back is another matter.",
    body: `
      <h2>Where to go</h2>
      <div class="environmentImage fort_rox"></div>
      <p>Follow the meteor. <a href="#/map">The map</a> shows the way, and
        <a href="https://example.com/fort">the Guild&rsquo;s own page</a> tells how the walls were built.</p>
      <h2>What they like</h2>
      <table width="900">
        <tr><th>Night</th><th>Cheese that draws them</th><th>What they drop</th><th>How many have been seen</th></tr>
        <tr><td>Twilight</td><td>Crescent Cheese</td><td>Meteorite Pieces</td><td>more than one would wish</td></tr>
        <tr><td>Midnight</td><td>Moon Cheese</td><td>Dawn Shards</td><td>nobody stayed to count</td></tr>
      </table>
      <img src="/images/environments/whole/fort_rox.svg" width="1200" alt="The Fort at night">
      <p>Whoever comes unprepared may want one of these:</p>
      <a class="donationButton" data-type-ios="sb_gift_basket_ios" data-type-android="sb_gift_basket_google" data-type="sb_gift_basket">A Gift Basket</a>`,
    date: "Today",
    banner_visible: true,
    banner_image_url: "/images/environments/whole/fort_rox.svg",
    banner_color: "#b23a2e",
    ...byOtto,
  },
  {
    id: 5,
    category: "news",
    title: "The Bakers&#39; Guild wants its rolling pins back",
    subtitle: "Nine are missing, one is dented",
    description: "Whoever hunts at the Windmill this week may find one in the flour.",
    body: "<p>The Guild asks <b>every</b> hunter to look twice before using one as a base.</p>",
    date: "This week",
    banner_visible: true,
    banner_image_url: "/images/environments/whole/windmill.svg",
    banner_color: "#d9a441",
    ...byJuniper,
  },
  {
    id: 4,
    category: "ptc",
    title: "Quieter horns",
    subtitle: "",
    description: "The horn no longer wakes the cows.",
    body: "<ul><li>The horn no longer wakes the cows.</li><li>The cows say thank you.</li></ul>",
    date: "Last week",
    banner_visible: false,
    banner_image_url: "",
    banner_color: "#6f8f2f",
    ...byOtto,
  },
  {
    id: 3,
    category: "news",
    title: "Ship sighted off the Harbour",
    subtitle: "It sits rather low in the water",
    description: "Bring a hydro trap and a dry pair of socks.",
    body: "<p>The crew claims to carry <i>nothing of value</i>. All six of them said so at once.</p>",
    date: "Two weeks ago",
    banner_visible: true,
    banner_image_url: "/images/environments/whole/harbour.svg",
    banner_color: "#4d86b0",
    ...byOtto,
  },
  {
    id: 2,
    category: "ptc",
    title: "Steadier cheese",
    subtitle: "",
    description: "",
    body: "<ul><li>Cheese no longer rolls off the table.</li></ul>",
    date: "Three weeks ago",
    banner_visible: false,
    banner_image_url: "",
    banner_color: "#6f8f2f",
    ...byJuniper,
  },
  {
    id: 1,
    category: "news",
    title: "The kingdom is open",
    subtitle: "Bring your own trap",
    description: "",
    body: "<p>The King has counted his cheese and found too little of it. Hunters, to your traps!</p>",
    date: "Long ago",
    banner_visible: false,
    banner_image_url: "/images/environments/whole/meadow.svg",
    banner_color: "#6f8f2f",
    ...byJuniper,
  },
];
/** The number of recent posts. Older ones are in the archives alone. */
const NUM_RECENT = 5;

/**
 * Adds the field to the shared `Player` type, so that this feature can keep its state on the
 * player.
 */
declare module "../player" {
  interface Player {
    /** The newest post that the player has seen. */
    last_read_news_id: number;
  }
}

/**
 * The archive leaves out just the newest post, so it overlaps with the recent ones. A single post
 * is found by comparing ids as text, because the id in the path is a string; an unknown id yields
 * undefined.
 */
export const news = feature({
  // Starting at 3 leaves the posts 4, 5 and 6 newer than the mark, so there is something unread.
  first: () => ({ last_read_news_id: 3 }),

  // The list is cut to the recent posts before the filter, so `ptc` can hold fewer than five: now
  // the posts 4 and 2. These also stay in `gdn`, which takes both categories.
  told: player => ({
    news: {
      gdn: NEWS.slice(0, NUM_RECENT),
      ptc: NEWS.slice(0, NUM_RECENT).filter(post => post.category === "ptc"),
      last_read_id: player.last_read_news_id,
    },
  }),

  paths: {
    "get/newsposts": () => ({ archived: NEWS.slice(1) }),
    "get/newspost/:id": ({ params }) => NEWS.find(({ id }) => String(id) === params.id),

    /** The player has read everything up to this post. */
    "action/newsposts"({ player, form }) {
      // The maximum keeps the mark from moving back: after post 5, opening post 4 leaves it at 5.
      // A new post must therefore get a higher id than the others, or it would count as read.
      player.last_read_news_id = Math.max(player.last_read_news_id, form.number("id"));
    },
  },
});
