import { useTheme } from '@sylva/data-access';
import { Image, View } from 'react-native';
import Svg, { Circle, G, Rect } from 'react-native-svg';

const SIDE = 36;

/** A number that is the same for the same name, on every phone. */
const numberOf = (name: string) =>
  Array.from(name).reduce((sum, letter) => (sum * 31 + letter.codePointAt(0)!) % 1_000_003, 7);

interface DrawingProps {
  seed: number;
  colors: string[];
}

/** A ray of light that crosses a disc. */
function Beam({ seed, colors }: DrawingProps) {
  const [ground, ray, disc] = [0, 1, 2].map((step) => colors[(seed + step) % colors.length]);
  const away = (seed % 9) - 4;
  return (
    <>
      <Rect width={SIDE} height={SIDE} fill={ground} />
      <G transform={`rotate(${seed % 360} ${SIDE / 2} ${SIDE / 2})`}>
        <Rect x={-SIDE} y={13 + away} width={3 * SIDE} height={SIDE} fill={ray} />
        <Circle cx={SIDE / 2 + away} cy={13 + away} r={8 + (seed % 4)} fill={disc} />
      </G>
    </>
  );
}

const DRAWINGS = { beam: Beam };

interface Props {
  name: string;
  size: number;
  /** The address of a picture that was uploaded. */
  picture?: string;
  variant?: keyof typeof DRAWINGS;
}

/** The small round picture of a person or group. Without `picture` it is drawn, always the same for the same name. */
export function Avatar({ name, size, picture, variant = 'beam' }: Props) {
  const { avatars } = useTheme().colors;
  const Drawing = DRAWINGS[variant];
  return (
    <View aria-hidden style={{ borderRadius: size / 2, overflow: 'hidden' }}>
      {picture ? (
        <Image source={{ uri: picture }} style={{ width: size, height: size }} />
      ) : (
        <Svg width={size} height={size} viewBox={`0 0 ${SIDE} ${SIDE}`}>
          <Drawing seed={numberOf(name)} colors={Object.values(avatars)} />
        </Svg>
      )}
    </View>
  );
}
