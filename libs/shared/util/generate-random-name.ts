/** Splits a text at its commas. A name of several words may continue on the next line. */
const list = (text: string) => text.trim().replace(/\s+/g, ' ').split(', ');

/**
 * Both the order and the length count, as a character code is divided by the length and the
 * remainder is the place in this list. With 49 entries, "c" (99) leaves 1, which is "ample". Even
 * an entry added at the end can therefore rename existing users. A comma after the last entry
 * would become part of it.
 */
const ADJECTIVES = list(`
  alluring, ample, bountiful, brilliant, breathtaking, dazzling, elegant, enchanting, gleaming,
  glimmering, glistening, glittering, glowing, lovely, magnificent, ravishing, shimmering, shining, sleek,
  sparkling, twinkling, vivid, vibrant, vivacious, amazing, awesome, blithesome, excellent, fabulous,
  favorable, fortuitous, gorgeous, incredible, unique, mirthful, outstanding, perfect, philosophical,
  propitious, remarkable, rousing, spectacular, splendid, stellar, stupendous, super, upbeat, stunning,
  wondrous
`);

/**
 * An entry may be broken over two lines, as "Chayote Squash" is, because `list` folds the break
 * into one blank. There are more than 128 entries, so the code of an ASCII character is the place
 * itself: "b" (98) is "Kombu". An entry added at the end leaves the names of ASCII ids alone, but
 * one put in earlier moves those behind it.
 */
const VEGETABLES = list(`
  Acorn Squash, Ahipa, Amaranth, American Groundnut, Aonori, Arame, Arracacha, Arrowroot, Artichoke,
  Arugula, Asparagus, Adzuki Bean, Bamboo Shoots, Banana Squash, Beetroot, Belgian Endive, Bell Peppers,
  Black Eyed Pea, Black Radish, Black Salsify, Bok Choy, Broadleaf Arrowhead, Broccoflower, Broccoli,
  Broccolini, Brussel Sprouts, Burdock Roots, Buttercup Squash, Butternut Squash, Cabbage, Cactus, Camas,
  Canna, Caper, Cardoon, Carrot, Cassava, Catsear, Cauliflower, Celeriac, Celery, Celtuce, Chaya, Chayote
  Squash, Cherry Tomato, Chick Pea, Chickweed, Chicory, Chives, Chrysanthemum, Collard Greens, Common
  Beans, Crookneck Squash, Common Purslane, Courgette Flowers, Cress, Cucumbers, Dabberlocks, Daikon,
  Dandelion, Delicata Squash, Daylily, Dill, Dolichos, Drumstick, Dulse, Earthnut Pea, Eggplant, Elephant
  Foot Yam, Elephant Garlic, Endive, Ensete, Fat Hen, Fava bean, Fennel, Fiddlehead Green, Florence
  Fennel, Fluted Pumpkin, Galangal, Garbanzo, Garden Rocket, Garlic, Garlic Chives, Ginger, Golden
  Samphire, Good King Henry, Greater Plantain, Green Beans, Green Soybeans, Guar, Hamburg Parsley, Hijiki,
  Horse Gram, Horseradish, Indian Pea, Kale, Kohlrabi, Komatsuna, Kombu, Kurrat, Lagos Bologi, Land Cress,
  Laver, Leek, Lemongrass, Lentil, Lettuce, Lima Bean, Lotus Root, Malabar Spinach, Mangetout, Manoa,
  Mashua, Mulukhiyah, Mizuna, Morel Mushrooms, Moth Bean, Mozuku, Mung Bean, Mushrooms, Mustard Greens,
  Napa Cabbage, New Zealand Spinach, Nopal, Nori, Ogonori, Okra, Onion, Orache, Pak Choy, Paracress,
  Parsnip, Peas, Pearl Onion, Pigeon Pea, Pignut, Potato, Prussian Asparagus, Prairie Turnip, Pumpkin,
  Radicchio, Radish, Ramp, Rapini, Red Leaf Lettuce, Ricebean, Runner Bean, Rutabaga, Salad Savoy,
  Salsify, Samphire, Scorzonera, Sculpit, Sea Beet, Sea Grape, Sea Kale, Sea Lettuce, Shallot, Sierra
  Leone Bologi, Skirret, Snap Pea, Snow Pea, Soko, Sorrel, Sour Cabbage, Soybean, Spinach, Spring Onion,
  Scallion, Squash Blossoms, Summer Squash, Swede, Sweet Potato, Taro, Tarwi, Tatsoi, Tepary Bean,
  Tigernut, Tomatillo, Tomato, Tree Onion, Turmeric, Turnip, Urad Bean, Ulluco, Wasabi, Water Chestnut,
  Water Caltrop, Water Spinach, Watercress, Welsh Onion, Wheatgrass, Wild Leek, Winged Bean, Winter
  Squash, Yam, Yao Choy, Yardlong Bean, Yarrow, Yuca Root, Yukon Gold Potatoes, Zucchini
`);

/** What a user or team without a name is called: the same on every device for the same id. */
export function generateRandomName(id: string): string {
  // Past the end of the id `charCodeAt` gives NaN, which `|| 0` turns into the first entry, so an
  // empty id gets a name too. The remainder stays inside the list as long as that is not empty.
  const pick = (names: string[], position: number) => names[(id.charCodeAt(position) || 0) % names.length]!;
  // The third character picks the adjective and the second the vegetable. Nothing else in the id
  // counts: "abc" and "xbcd" are both "Ample Kombu", so a name does not identify anybody.
  const adjective = pick(ADJECTIVES, 2);
  return `${adjective[0]!.toUpperCase()}${adjective.slice(1)} ${pick(VEGETABLES, 1)}`;
}
