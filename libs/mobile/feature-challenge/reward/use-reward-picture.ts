import { useTheme } from '@sylva/data-access';
import { pictures } from '../assets';

/** The picture that comes with every reward, in the company's theme. */
export function useRewardPicture() {
  const { id = 'default' } = useTheme();
  return id === 'default' ? pictures.seedling : pictures.quendaSeedling;
}
