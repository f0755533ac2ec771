import { readFileSync, writeFileSync } from 'node:fs';
import { geoEquirectangular } from 'd3-geo';
import { geoProject } from 'd3-geo-projection';
import { feature } from 'topojson-client';

/** Makes the land of the forest's map from a public atlas. */

const atlas = JSON.parse(readFileSync('node_modules/world-atlas/land-50m.json', 'utf8'));

// Cuts land that crosses 180° in two. On a flat map it would otherwise draw lines across the whole world.
const flat = geoEquirectangular()
  .scale(180 / Math.PI)
  .translate([0, 0])
  .precision(0);
const { features } = geoProject(feature(atlas, atlas.objects.land), flat);

/** One kilometre is close enough. */
const round = (degrees) => Math.round(degrees * 100) / 100;
const isNew = ([x, y], index, ring) => !index || x !== ring[index - 1][0] || y !== ring[index - 1][1];

/** On a flat map Antarctica would be the largest land of all, and nothing grows there. */
const grows = ([coast]) => coast.some(([, latitude]) => latitude > -60);

const coordinates = features
  .flatMap(({ geometry }) => (geometry.type === 'Polygon' ? [geometry.coordinates] : geometry.coordinates))
  .map((polygon) =>
    polygon
      .map((ring) => ring.map(([x, y]) => [round(x), round(-y)]).filter(isNew))
      .filter((ring) => ring.length > 3),
  )
  .filter((polygon) => polygon.length && grows(polygon));

writeFileSync(
  'libs/mobile/platform/map/land.json',
  JSON.stringify({ type: 'MultiPolygon', coordinates }) + '\n',
);
