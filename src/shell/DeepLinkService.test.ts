import { AuthService } from '#/core/account/AuthService';
import { TrackingService } from '#/core/config/TrackingService';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Storage } from '#/core/storage/Storage';
import { keyValueStore } from '#/platform/keyValueStore';
import { openAddress } from '#/platform/openAddress';
import { askParentForLink } from './askParentForLink';
import { DeepLinkService } from './DeepLinkService';

jest.mock('#/core/navigation/links', () => ({
  ...jest.requireActual('#/core/navigation/links'),
  DEEP_LINK_DOMAINS: ['https://kids.test'],
  ONE_LINK_DOMAIN: 'https://one.test',
}));
jest.mock('./askParentForLink', () => ({ askParentForLink: jest.fn() }));
jest.mock('#/platform/openAddress', () => ({ openAddress: jest.fn().mockResolvedValue(undefined) }));

const SCHEME = 'zendry-didaru://';
const signIn = jest.spyOn(AuthService, 'authUserByToken').mockResolvedValue(true);
const setLabel = jest.spyOn(TrackingService, 'setLabel').mockResolvedValue();
const restart = jest.spyOn(NavigationService, 'resetRoot').mockReturnValue();

beforeEach(async () => {
  await Storage.reset();
  jest.clearAllMocks();
});

it.each([
  [undefined, SCHEME],
  [`${SCHEME}memory`, `${SCHEME}memory`],
  [`https://kids.test/?applink=${encodeURIComponent(`${SCHEME}glades`)}`, `${SCHEME}glades`],
  ['https://kids.test/?link=x', SCHEME],
  ['https://one.test/abc', SCHEME],
])('%s leads to %s', async (link, followed) => {
  expect(await DeepLinkService.processLink(link)).toBe(followed);
});

it.each([
  [`${SCHEME}?a-token=abc1`, true],
  ['https://one.test/x?zd=9&a-token=abc1', true],
  [`https://kids.test/?link=${encodeURIComponent('x?a-token=abc1&y')}`, true],
  ['https://one.test.evil.test/?a-token=abc1', false],
  ['https://evil.test/?a-token=abc1', false],
])('%s signs a new device in: %s', async (link, isAllowed) => {
  await DeepLinkService.processLink(link);
  expect(signIn.mock.calls).toEqual(isAllowed ? [['abc1', 'a-token']] : []);
  expect(restart).toHaveBeenCalledTimes(isAllowed ? 1 : 0);
});

it('a link replaces a signed-in account only after the parental gate', async () => {
  await Storage.setItem('authToken', 'mine');
  await DeepLinkService.processLink(`${SCHEME}?a-token=abc1`);
  await DeepLinkService.processLink(`${SCHEME}?session_id=other`);
  expect(signIn).not.toHaveBeenCalled();
  expect(await Storage.getItem('authToken')).toBe('mine');
  jest.mocked(askParentForLink).mock.calls[0][0]();
  expect(signIn).toHaveBeenCalled();
});

it('takes a session, a label and a referral code along', async () => {
  await DeepLinkService.processLink(`${SCHEME}best/st/friend7?zd=mail&session_id=fresh`);
  expect(setLabel).toHaveBeenCalledWith('mail');
  expect(await keyValueStore.getItem('hashedReferralCode')).toBe('friend7');
  expect(await Storage.getItem('authToken')).toBe('fresh');
  expect(restart).toHaveBeenCalled();
});

it.each([
  ['https://help.test/a?b=1', true],
  ['javascript:alert(1)', false],
  ['http://help.test', false],
])('%s opens behind the gate: %s', async (address, isAllowed) => {
  await DeepLinkService.processLink(`${SCHEME}?browser-link=${encodeURIComponent(address)}`);
  expect(openAddress).not.toHaveBeenCalled();
  jest.mocked(askParentForLink).mock.calls[0]?.[0]();
  expect(jest.mocked(openAddress).mock.calls).toEqual(isAllowed ? [[address]] : []);
});
