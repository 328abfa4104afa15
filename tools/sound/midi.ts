/** Writes notes as a MIDI file, for the sound font player. */
export interface Note {
  /** In beats from the start. */
  at: number;
  length: number;
  /** 60 is the middle C. */
  pitch: number;
  /** 0 to 1. */
  force?: number;
}

export interface Voice {
  /** Instrument number of the General MIDI list, from 0. */
  instrument: number;
  /** 0 to 1. */
  volume?: number;
  /** -1 left to 1 right. */
  side?: number;
  room?: number;
  /** The pitches are drums and cymbals of the General MIDI kit. */
  isDrumKit?: boolean;
  notes: Note[];
}

const TICKS = 480;

function bytes(value: number): number[] {
  const parts = [value & 127];
  for (let rest = value >> 7; rest; rest >>= 7) parts.unshift((rest & 127) | 128);
  return parts;
}

function chunk(name: string, data: number[]): number[] {
  const { length } = data;
  return [...Buffer.from(name), length >>> 24, (length >> 16) & 255, (length >> 8) & 255, length & 255, ...data];
}

export function toMidi(voices: Voice[], beatsPerMinute: number): Buffer {
  const tempo = Math.round(60_000_000 / beatsPerMinute);
  const tracks = voices.map(({ instrument, volume = 0.8, side = 0, room = 0.35, isDrumKit, notes }, index) => {
    const channel = isDrumKit ? 9 : index < 9 ? index : index + 1;
    const events = notes.flatMap(({ at, length, pitch, force = 0.7 }) => [
      { tick: Math.round(at * TICKS), order: 1, data: [0x90 | channel, pitch, Math.round(force * 127)] },
      { tick: Math.round((at + length) * TICKS), order: 0, data: [0x80 | channel, pitch, 0] },
    ]);
    events.sort((a, b) => a.tick - b.tick || a.order - b.order);
    const control = (number: number, value: number) => [0, 0xb0 | channel, number, Math.round(value * 127)];
    const data = [
      0,
      0xc0 | channel,
      instrument,
      ...control(7, volume),
      ...control(10, (side + 1) / 2),
      ...control(91, room),
    ];
    let now = 0;
    for (const event of events) {
      data.push(...bytes(event.tick - now), ...event.data);
      now = event.tick;
    }
    return chunk('MTrk', [...data, 0, 0xff, 0x2f, 0]);
  });
  const head = chunk('MThd', [0, 1, 0, tracks.length + 1, TICKS >> 8, TICKS & 255]);
  const clock = chunk('MTrk', [0, 0xff, 0x51, 3, tempo >> 16, (tempo >> 8) & 255, tempo & 255, 0, 0xff, 0x2f, 0]);
  return Buffer.from([...head, ...clock, ...tracks.flat()]);
}
