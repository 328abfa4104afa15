import { showAlert } from '#/platform/alert';
import { copyWith } from '../content/copyWith';
import { EventEmitter } from '../EventEmitter';
import { isVerdict } from '../http/keptRequests';
import { type Answer, WATCHED } from '../http/requestOptions';
import { i18n } from '../language/i18n';
import { ServerTimeService } from '../storage/ServerTimeService';
import { type PerUserService, Storage } from '../storage/Storage';
import {
  type RecordName,
  type Records,
  SETTINGS,
  type Setting,
  type SettingName,
  SHOWN,
  type ValueOf,
} from './settings';

const STORAGE_KEY = 'choices';

/** A server that can't take a choice isn't asked again at once. */
const REST_MS = 10_000;

interface Choice {
  name: SettingName;
  value: unknown;
  /** When it was made, by the server's clock. */
  at: number;
}

/** By setting: a newer choice takes the older one's place. */
type Waiting = Record<string, Choice>;

interface Events {
  /** What waits is another. */
  change: undefined;
  /** The server has taken or refused these. */
  answered: SettingName[];
}

/**
 * The one way of all that a family chooses. A choice is written down on the device and shows at once. Then it goes to the
 * server, alone, and leaves the device only when that has answered. What comes from the server until then is shown with
 * the choices laid over it.
 */
export const Choices = new (class Choices extends EventEmitter<Events> implements PerUserService {
  /** The child for whom they were made. */
  private userId: number | null = null;
  waiting: Waiting = {};
  /** Counts questions and answers, to tell what came before what. */
  private step = 0;
  /** Since which step the server knows what shows. What was asked for before is older. */
  private readonly shownStep: Partial<Record<RecordName, number>> = {};
  private lastMoment = 0;
  /** Until when those rest that the server could neither take nor refuse. */
  private readonly restUntil = new WeakMap<Choice, number>();
  private lastPass = Promise.resolve();

  async configure(): Promise<void> {
    // What a full device can't take away would wait once more after every answer.
    if (this.userId === Storage.userId) return;
    this.userId = Storage.userId;
    this.wait({});
    // Comes after whatever is still being written.
    await Storage.changeItem<Waiting>(STORAGE_KEY, stored => {
      const whole = Object.entries(stored ?? {}).filter(isWhole);
      this.wait({ ...Object.fromEntries(whole), ...this.waiting });
      return undefined;
    });
  }

  choose<Name extends SettingName>(name: Name, value: ValueOf<Name>, at = this.getMoment()): void {
    const choice: Choice = { name, value, at };
    const key = getKey(name, value);
    this.wait({ ...this.waiting, [key]: choice });
    show(SETTINGS[name].record, choice);
    Storage.changeItem<Waiting>(STORAGE_KEY, stored => ({ ...stored, [key]: choice }))
      // On a full device it waits until the app ends.
      .catch(() => {})
      .then(() => this.send());
  }

  /** What is to be shown after an answer of the server. */
  async layOver<Name extends RecordName>(
    record: Name,
    question: Promise<Answer<Records[Name]>>,
  ): Promise<Records[Name]> {
    const step = ++this.step;
    const { data, fromOffline } = await question;
    const shown = SHOWN[record].get();
    // Neither a copy nor an answer that was overtaken is newer than what shows.
    const isOld = shown !== null && (fromOffline || step < (this.shownStep[record] ?? 0));
    if (!isOld && !fromOffline) this.shownStep[record] = step;
    return Object.values(this.waiting)
      .filter(({ name }) => SETTINGS[name].record === record)
      .reduce(lay, isOld ? shown : data);
  }

  /** Takes what waits to the server, the oldest first. What fails waits for the next call. */
  send(): Promise<void> {
    const pass = () => this.sendWaiting();
    this.lastPass = this.lastPass.then(pass, pass);
    return this.lastPass;
  }

  private async sendWaiting(): Promise<void> {
    const answered: SettingName[] = [];
    for (let choice = this.findOldest(); choice; choice = this.findOldest()) {
      try {
        const refusal = await deliver(choice, this.userId!);
        this.settle(choice);
        if (refusal) showAlert(getSetting(choice.name).getTitle(choice.value), refusal);
        answered.push(choice.name);
      } catch (error) {
        // Without a network none gets through.
        if (!(error as { response?: unknown }).response) break;
        this.restUntil.set(choice, Date.now() + REST_MS);
      }
    }
    if (answered.length > 0) this.emit('answered', answered);
  }

  /** A later one is newer, even if the device's clock is set back meanwhile. */
  private getMoment(): number {
    this.lastMoment = Math.max(Date.now() - ServerTimeService.getTimeDiff(), this.lastMoment + 1);
    return this.lastMoment;
  }

  private wait(waiting: Waiting): void {
    this.waiting = waiting;
    this.emit('change', undefined);
  }

  private findOldest(): Choice | undefined {
    if (this.userId !== Storage.userId) return undefined;
    return Object.values(this.waiting)
      .filter(choice => (this.restUntil.get(choice) ?? 0) <= Date.now())
      .sort((one, other) => one.at - other.at)[0];
  }

  /** A newer one of the same setting stays, and goes out next. */
  private settle(choice: Choice): void {
    const key = getKey(choice.name, choice.value);
    if (this.waiting[key] !== choice) return;
    const remove = ({ [key]: _, ...others }: Waiting): Waiting => others;
    this.wait(remove(this.waiting));
    this.shownStep[SETTINGS[choice.name].record] = ++this.step;
    Storage.changeItem<Waiting>(STORAGE_KEY, stored =>
      stored?.[key]?.at === choice.at ? remove(stored) : undefined,
    ).catch(() => {
      // It goes out again after the next start, and is as old as it was.
    });
  }
})();

/** The record may be damaged, or from a version of the app that had other settings. What fails here would fail later. */
function isWhole([key, choice]: [string, Choice]): boolean {
  try {
    lay({} as Records[RecordName], choice);
    return choice.value !== undefined && key === getKey(choice.name, choice.value);
  } catch {
    return false;
  }
}

const getSetting = <Record extends RecordName>(name: SettingName) => SETTINGS[name] as Setting<unknown, Record>;

function getKey(name: SettingName, value: unknown): string {
  const id = getSetting(name).getId?.(value);
  return id === undefined ? name : `${name}/${id}`;
}

function lay<Name extends RecordName>(record: Records[Name], { name, value }: Choice): Records[Name] {
  return copyWith(record, getSetting<Name>(name).change(record, value));
}

function show<Name extends RecordName>(name: Name, choice: Choice): void {
  const shown = SHOWN[name].get();
  // A limit may be chosen before it is known.
  if (shown || name === 'limit') SHOWN[name].set(lay<Name>(shown ?? ({} as Records[Name]), choice));
}

/** Gives the reason when the server refuses the choice. */
async function deliver({ name, value, at }: Choice, userId: number): Promise<string | undefined> {
  const options = { ...WATCHED, outlivesPage: true, headers: { 'Chosen-At': String(at) } };
  try {
    const answer = await getSetting(name).send(value, userId, options);
    return typeof answer === 'string' ? answer : undefined;
  } catch (error) {
    if (isVerdict(error)) return i18n.t('personal:certificates.Certificate.somethingWentWrong');
    throw error;
  }
}
