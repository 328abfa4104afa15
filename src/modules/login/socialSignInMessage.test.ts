/*
 * Checks which texts count as an outcome of the sign-in page.
 */
import { parseSocialSignInMessage } from './socialSignInMessage';

test.each(['hello', 'null', '7', '[]', '{}', '{"type":"resize","height":600}'])('%s is no outcome', text => {
  expect(parseSocialSignInMessage(text)).toBeNull();
});

// The last case has a false value and still counts: the parser looks for the field's presence.
test.each([{ errorMessage: 'No', socialName: 'VK' }, { refreshToken: 'token' }, { alreadyRegistered: false }])(
  '%j is one',
  message => {
    expect(parseSocialSignInMessage(JSON.stringify(message))).toEqual(message);
  },
);
