import { HaldenProject, RspbProject, ZuzeProject } from '@sylva/types';
import { targetOf, zoomsOf } from './camera';

const TREES = { isHalden: false, isRestoring: false };
const HABITATS = { isHalden: false, isRestoring: true };
const FOUNDATION = { isHalden: true, isRestoring: false };

const positions = {
  [ZuzeProject.kenya]: [36, -1],
  [RspbProject.farnham]: [-1, 51],
  [HaldenProject.ruegen1]: [13, 54],
} satisfies Parameters<typeof targetOf>[2];
const kenya = { project: ZuzeProject.kenya };
const tree = { id: 'p1', center: [36.2, -1] as [number, number] };

it.each([
  ['nowhere before anything was chosen', TREES, undefined, undefined],
  ['at the world', TREES, null, { zoom: -1 }],
  ['at a country', HABITATS, null, { zoom: 4 }],
  ['at an island', FOUNDATION, null, { zoom: 12 }],
  ['at a project', TREES, kenya, { center: [36, -1], zoom: 8 }],
  ['at a habitat', HABITATS, { project: RspbProject.farnham }, { center: [-1, 51], zoom: 8 }],
  ['at a wood', FOUNDATION, { project: HaldenProject.ruegen1 }, { center: [13, 54], zoom: 14 }],
  ['nowhere for a project without a place', TREES, { project: ZuzeProject.nepal }, undefined],
  ['at a tree', TREES, { ...kenya, tree }, { center: tree.center, zoom: 9 }],
  ['at a tree of a wood', FOUNDATION, { ...kenya, tree }, { center: tree.center, zoom: 15 }],
])('looks %s', (_where, provider, focus, target) => {
  expect(targetOf(focus, zoomsOf(provider, 844), positions)).toEqual(target);
});
