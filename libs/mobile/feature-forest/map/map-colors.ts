/**
 * Gives the map one of two palettes, depending on whether habitats are restored.
 */
const OF_TREES = { sea: '#bde6ef', coast: '#e3f5f7', land: '#f3f6e9', ground: '#b5d99c' };
const OF_HABITATS = { sea: '#4fddec', coast: '#a5eef5', land: '#f5f5f5', ground: 'transparent' };

export const mapColors = (isRestoring: boolean) => (isRestoring ? OF_HABITATS : OF_TREES);
