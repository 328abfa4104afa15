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
  SHOWN_RECORDS,
  type ValueOf,
} from './settings';

const STORAGE_KEY = 'choices';

/** The pause before a choice is sent again that the server could neither accept nor refuse. */
const RETRY_PAUSE_MS = 10_000;

interface Choice {
  name: SettingName;
  value: unknown;
  /** The moment at which it was made, by the server's clock. */
  at: number;
}

/** Choices by their setting (`getKey`), so that a newer one replaces the older one. */
type ChoicesByKey = Record<string, Choice>;

interface Events {
  /** `waiting` has changed. */
  change: undefined;
  /** The server has accepted or refused a choice of each of these settings. */
  answered: SettingName[];
}

/**
 * Keeps what a family chooses in its settings until the server has it. `choose` shows a choice at once, stores it on
 * the device and sends it in a request of its own. When the server has answered, the choice is deleted from the device.
 * Until then `layOver` applies it to every record that the server sends, as those don't contain it yet.
 */
export const Choices = new (class Choices extends EventEmitter<Events> implements PerUserService {
  /** The child to whom the waiting choices belong. */
  private userId: number | null = null;
  /** Choices that the server hasn't answered yet. */
  waiting: ChoicesByKey = {};
  /** Goes up with each record that is asked for and each choice that is answered, to tell which of them came first. */
  private step = 0;
  /** Answers to questions that were asked before this step are out of date. */
  private readonly outdatedBefore: Partial<Record<RecordName, number>> = {};
  private lastMoment = 0;
  /** When a choice that failed may be sent again. */
  private readonly retryAt = new WeakMap<Choice, number>();
  private lastPass = Promise.resolve();

  async configure(): Promise<void> {
    // This runs whenever the profile is loaded, but the stored choices are read only once for each child: a full device
    // can't delete those that were sent, and they would go out again each time.
    if (this.userId === Storage.userId) return;
    this.userId = Storage.userId;
    this.setWaiting({});
    // Changes nothing, but unlike `getItem` it waits for earlier changes to be written.
    await Storage.changeItem<ChoicesByKey>(STORAGE_KEY, stored => {
      const usable = Object.entries(stored ?? {}).filter(isUsable);
      this.setWaiting({ ...Object.fromEntries(usable), ...this.waiting });
      return undefined;
    });
  }

  choose<Name extends SettingName>(name: Name, value: ValueOf<Name>, at = this.getMoment()): void {
    const choice: Choice = { name, value, at };
    const key = getKey(name, value);
    this.setWaiting({ ...this.waiting, [key]: choice });
    showChoice(SETTINGS[name].record, choice);
    Storage.changeItem<ChoicesByKey>(STORAGE_KEY, stored => ({ ...stored, [key]: choice }))
      // On a full device the choice is only kept until the app is closed.
      .catch(() => {})
      .then(() => this.send());
  }

  /**
   * Waits for the server's answer to the question for a record, and gives the record to show: the answer, or the shown
   * record if the answer is out of date, with the waiting choices applied.
   */
  async layOver<Name extends RecordName>(
    record: Name,
    question: Promise<Answer<Records[Name]>>,
  ): Promise<Records[Name]> {
    const askedAt = ++this.step;
    const { data, fromOffline } = await question;
    const shown = SHOWN_RECORDS[record].get();
    const isOutdated = shown !== null && (fromOffline || askedAt < (this.outdatedBefore[record] ?? 0));
    if (!isOutdated && !fromOffline) this.outdatedBefore[record] = askedAt;
    return Object.values(this.waiting)
      .filter(({ name }) => SETTINGS[name].record === record)
      .reduce(applyChoice, isOutdated ? shown : data);
  }

  /** Sends the waiting choices one after another, the oldest first. Those that fail wait for the next call. */
  send(): Promise<void> {
    const pass = () => this.sendWaiting();
    this.lastPass = this.lastPass.then(pass, pass);
    return this.lastPass;
  }

  private async sendWaiting(): Promise<void> {
    const answered: SettingName[] = [];
    for (let choice = this.findNext(); choice; choice = this.findNext()) {
      try {
        const refusal = await deliver(choice, this.userId!);
        this.settle(choice);
        if (refusal) showAlert(getSetting(choice.name).getTitle(choice.value), refusal);
        answered.push(choice.name);
      } catch (error) {
        // Without a network the other choices would fail, too.
        if (!(error as { response?: unknown }).response) break;
        this.retryAt.set(choice, Date.now() + RETRY_PAUSE_MS);
      }
    }
    if (answered.length > 0) this.emit('answered', answered);
  }

  /** The present time by the server's clock. It goes up with each choice, even if the device's clock is set back. */
  private getMoment(): number {
    this.lastMoment = Math.max(Date.now() - ServerTimeService.getTimeDiff(), this.lastMoment + 1);
    return this.lastMoment;
  }

  private setWaiting(waiting: ChoicesByKey): void {
    this.waiting = waiting;
    this.emit('change', undefined);
  }

  /** The oldest choice that may be sent now: none while the device turns to another child. */
  private findNext(): Choice | undefined {
    if (this.userId !== Storage.userId) return undefined;
    return Object.values(this.waiting)
      .filter(choice => (this.retryAt.get(choice) ?? 0) <= Date.now())
      .sort((one, other) => one.at - other.at)[0];
  }

  /** Removes a choice that was answered, unless a newer one of the same setting has replaced it meanwhile. */
  private settle(choice: Choice): void {
    const key = getKey(choice.name, choice.value);
    if (this.waiting[key] !== choice) return;
    const remove = ({ [key]: _, ...others }: ChoicesByKey): ChoicesByKey => others;
    this.setWaiting(remove(this.waiting));
    this.outdatedBefore[SETTINGS[choice.name].record] = ++this.step;
    Storage.changeItem<ChoicesByKey>(STORAGE_KEY, stored =>
      stored?.[key]?.at === choice.at ? remove(stored) : undefined,
    ).catch(() => {
      // The choice is sent again after the next start. By its `at` the server sees if something newer was chosen since.
    });
  }
})();

/** Whether a stored choice can be applied. It may be damaged, or from a version of the app that had other settings. */
function isUsable([key, choice]: [string, Choice]): boolean {
  try {
    const changed = Object.values(applyChoice({} as Records[RecordName], choice));
    return ![choice.value, ...changed].includes(undefined) && key === getKey(choice.name, choice.value);
  } catch {
    return false;
  }
}

const getSetting = <Name extends RecordName>(name: SettingName) => SETTINGS[name] as Setting<unknown, Name>;

function getKey(name: SettingName, value: unknown): string {
  const id = getSetting(name).getId?.(value);
  return id === undefined ? name : `${name}/${id}`;
}

function applyChoice<Name extends RecordName>(record: Records[Name], { name, value }: Choice): Records[Name] {
  return copyWith(record, getSetting<Name>(name).change(record, value));
}

function showChoice<Name extends RecordName>(name: Name, choice: Choice): void {
  const shown = SHOWN_RECORDS[name].get();
  // The time limit is the only field of its record: it can be shown before the server has sent that.
  if (shown || name === 'limit') SHOWN_RECORDS[name].set(applyChoice<Name>(shown ?? ({} as Records[Name]), choice));
}

/** Sends a choice. Gives the reason if the server refuses it, and fails if the server can't be asked or has a fault. */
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
