import { useQuery } from '@tanstack/react-query';
import type { QRCodeProps } from 'react-native-qrcode-svg';
import { Waiting } from './Waiting';

/** The library that draws QR codes is large, and few families ever see one: it's loaded with the first code. */
const loadPainter = async () => ({ Painter: (await import('react-native-qrcode-svg')).default });

export function QrCode(props: Pick<QRCodeProps, 'value' | 'size' | 'color'>) {
  const { data, isError, refetch } = useQuery({ queryKey: ['qrCodePainter'], queryFn: loadPainter });
  return data ? <data.Painter {...props} /> : <Waiting hasFailed={isError} onRetry={refetch} />;
}
