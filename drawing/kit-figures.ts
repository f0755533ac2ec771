/*
 * Draws small coloured signs from layers of flat shapes, where later shapes cover earlier ones.
 * `KIT_PICTURES` takes them over, and `draw.mts` turns them into files named after their keys.
 * Larger plants are reused by shrinking them with `at`: the seedling is a sprout at 0.31 with its
 * foot at (16, 30). On the trophy and the crown the sprout gets one pale colour three times, which
 * makes it a plain emblem. The imported `crown` is the top of a tree and is renamed here, since a
 * royal crown is among the pictures.
 */
import { at, box, circle, drawing, line, path, soft } from './pen';
import { crown as leaves, sprout } from './plants';

/**
 * Fills the cup, the crown and the middle flame, so a new value changes three pictures. In the
 * fire it must stand out from the red around it and the pale core within.
 */
const GOLD = '#f8b84e';
/**
 * For parts that catch the light: the rim of the trophy and the balls on the crown. They are
 * painted after the golden shape and need to differ from it.
 */
const LIGHT_GOLD = '#ffd77f';
/**
 * For the handles and the stem of the trophy and the band of the crown. The handles end at x =
 * 10.5, inside the cup that begins at 7.5, so they are painted first and the cup hides their ends.
 */
const DARK_GOLD = '#e39a2f';
/**
 * Shared by the arm and the hand, so that both signs show the same skin.
 */
const SKIN = '#e0a57e';
/**
 * Thin lines over the skin that separate fingers and folds. They must come after the shape in
 * `SKIN`, which would cover them.
 */
const CREASE = '#b97a54';
/**
 * The envelope has the same blue but writes it out, so a change here leaves the envelope as it is.
 */
const SLEEVE = '#0290c9';
/**
 * A strip over the edge of the sleeve beside the skin: x from 18 to 19.6 on the arm, y from 24 to
 * 27 under the hand. It repeats corners of the sleeve, so both must move together.
 */
const HEM = '#66cceb';

/** Coloured signs beside figures and good news. They stand in one row, so they weigh the same. */
export const KIT_FIGURES: Record<string, string> = {
  'assets/fire': drawing(
    32,
    32,
    soft(
      path(
        'M14 1C21 3.5 22 8 21.5 12 23.5 11.5 24.5 10 24.5 8 27.5 11.5 28.5 16 28 20 27.5 27 22.5 31 16 31S4 26.5 4 20C4 13 8.5 11.5 11.5 8 13.5 5.5 14.5 3.5 14 1z',
        '#f2653c',
      ),
    ),
    path(
      'M15.5 11C20 14 19 17 19 19 20.5 18.5 21 17.5 21.5 16.5 23.5 19 23.5 21 23.5 23 23.5 27.5 20 30 16 30S8.5 27.5 8.5 23C8.5 17.5 14.5 16.5 15.5 11z',
      GOLD,
    ),
    path(
      'M16 19.5C16.5 22 20 23 20 26 20 28.5 18 30 16 30S12 28.5 12 26C12 23 15.5 22.5 16 19.5z',
      '#fff2c9',
    ),
  ),
  'assets/seedling': drawing(32, 32, at(16, 30, 0.31, sprout())),
  'assets/tree': drawing(
    32,
    32,
    path('M13.2 31.6L14.2 17H17.8L18.8 31.6z', '#8a5f43'),
    line('M16 23L20.4 18.4M16 24.6L12 20.6', '#8a5f43', 1.7),
    at(16.2, 37.2, 0.24, leaves('#3fa564')),
  ),
  'assets/mountain': drawing(
    32,
    32,
    soft(
      path(
        'M1 27L12.4 4.6C13.2 3 15.2 3 16 4.6L20.8 13.6 22.4 11.2C23.2 10 24.8 10 25.6 11.3L31 27z',
        '#7fa3b7',
      ),
    ),
    path('M9.2 10.9L12.4 4.6C13.2 3 15.2 3 16 4.6L19.2 10.6 16.8 12.8 14.2 10.2 11.8 13z', '#deebf2'),
    soft(
      path('M1 24.4C6 20.4 11 21.4 16 23.4S27 25 31 22.8V27A3 3 0 0 1 28 30H4A3 3 0 0 1 1 27z', '#5fb574'),
    ),
  ),
  'assets/trophy': drawing(
    32,
    32,
    line('M9 6.2H3.8C3.8 11.5 6 14.4 10.5 15M23 6.2H28.2C28.2 11.5 26 14.4 21.5 15', DARK_GOLD, 2.4),
    path('M14 19H18L19 26H13z', DARK_GOLD),
    soft(path('M7.5 3H24.5V10C24.5 16.5 21 21 16 21S7.5 16.5 7.5 10z', GOLD)),
    soft(box(6.5, 1.5, 19, 3.4, 1.7, LIGHT_GOLD)),
    at(16, 18.4, 0.135, sprout('#fff8e0', '#fff8e0', '#fff8e0')),
    soft(box(9, 25.4, 14, 5.2, 1.6, '#8a5f43')),
  ),
  'assets/crown': drawing(
    32,
    32,
    soft(
      path(
        'M3.4 10.2L10 15.4 15 6.6A1.2 1.2 0 0 1 17 6.6L22 15.4 28.6 10.2A1 1 0 0 1 30.2 11.2L27.4 25H4.6L1.8 11.2A1 1 0 0 1 3.4 10.2z',
        GOLD,
      ),
    ),
    [circle(2.8, 9.4, 2.2, LIGHT_GOLD), circle(16, 5, 2.6, LIGHT_GOLD), circle(29.2, 9.4, 2.2, LIGHT_GOLD)]
      .map(soft)
      .join(''),
    soft(box(4, 23.4, 24, 4.8, 1.8, DARK_GOLD)),
    at(16, 23, 0.11, sprout('#fff8e0', '#fff8e0', '#fff8e0')),
  ),
  'assets/checkmark': drawing(
    32,
    32,
    soft(circle(16, 16, 14, '#04b581')),
    line('M9.4 16.6L14 21.2 22.8 11.4', '#fff', 3.8),
  ),
  'assets/biceps': drawing(
    24,
    24,
    soft(
      path(
        'M4.8 5.4C4.6 3 6 1.4 8.2 1.4H11.4C13.4 1.2 14.6 2.6 14.4 4.4L14.2 6.2C14 7.8 12.8 8.6 11.2 8.6 10.6 10 10.4 11.2 10.6 12.4 12.6 9.6 16.4 9.2 19 11.2L21 11.8V21.6C16 22.8 10 23.2 5.6 22 2.2 21 1.2 18.4 1.6 15.4 2 11.4 3.6 8.6 4.8 5.4z',
        SKIN,
      ),
    ),
    line('M8.6 4.4H11.4M8.8 6.6H11.2', CREASE, 0.9),
    line('M10.6 12.4C10.4 14 9.6 15 8.4 15.6', CREASE, 1),
    soft(path('M18 10L23.4 11.2V22L18 22.9z', SLEEVE)),
    path('M18 10L19.6 10.4V22.6L18 22.9z', HEM),
  ),
  'assets/peace': drawing(
    32,
    32,
    soft(path('M10.4 24H22.6L23.4 31.4H9.6z', SLEEVE)),
    path('M10.4 24H22.6L22.9 27H10.1z', HEM),
    soft(
      path(
        'M8.3 17.7L5.2 6.3A2.6 2.6 0 0 1 10.3 4.9L13.3 16.3zM14.1 16.4L16.8 4.5A2.6 2.6 0 0 1 21.9 5.7L19.1 17.6zM7.9 16.4H17.4C17.4 13 21.6 12.4 22 15 24.6 13.8 26 15.4 25.8 17.6L25.4 20C25 24 22 26.6 16.6 26.6 10.6 26.6 7.2 23.4 7.2 18.6z',
        SKIN,
      ),
    ),
    line(
      'M22 15.4V18.2M17.6 15.6V17.6M12.6 22.8C15 22.6 16.6 21.8 18.4 20.6A2.2 2.2 0 0 0 16.2 17C14.6 18 13.4 18.4 11.6 18.6',
      CREASE,
      0.9,
    ),
  ),
  'assets/email': drawing(
    32,
    32,
    at(16, 14, 0.145, sprout()),
    soft(box(2, 11, 28, 19, 3.5, '#0290c9')),
    path('M2 14.5A3.5 3.5 0 0 1 5.5 11H26.5A3.5 3.5 0 0 1 30 14.5L18 23.3a3.4 3.4 0 0 1-4 0z', '#66cceb'),
  ),
};
