import { applicationOf, findApplicationErrors } from './programme/applicationForm';
import { durationOf } from './rewards/duration';

const START = '2026-11-20T08:00:00.000Z';

test.each([
  ['2026-11-20T08:01:30.000Z', '00:01:30'],
  ['2026-11-20T09:02:03.900Z', '01:02:03'],
  ['2026-11-21T09:00:00.000Z', '01:00:00'],
  [undefined, '00:00'],
  ['soon', '00:00'],
])('what ends at %s lasted %s', (end, duration) => {
  expect(durationOf(START, end)).toBe(duration);
});

const application = {
  name: 'Meera',
  phone: '5000000001',
  instagram: 'https://tovi.example/meera',
  facebook: '',
  youtube: '',
  reason: 'I sing',
};

test.each([
  [{}, {}],
  [{ phone: '500000000' }, { phone: 'Mobile number is not valid.' }],
  [
    { name: '', phone: '', instagram: 'x' },
    { name: 'Required', phone: 'Required' },
  ],
  [{ instagram: 'tovi.example/meera' }, { instagram: 'Please enter a valid url' }],
  [{ instagram: 'see https://tovi.example' }, {}],
  [{ instagram: 'HTTPS://tovi.example' }, { instagram: 'Please enter a valid url' }],
])('an application with %o has these faults: %o', (changes, faults) => {
  expect(findApplicationErrors({ ...application, ...changes })).toEqual(faults);
});

test('an application carries the links that were given', () => {
  expect(applicationOf({ ...application, youtube: 'https://tovi.example/v' })).toEqual({
    name: 'Meera',
    phone: '+915000000001',
    socialMedia: { igLink: application.instagram, youtubeLink: 'https://tovi.example/v' },
    description: 'I sing',
  });
});
