/*
 * Checks which applications are refused, and what a valid one looks like when it is sent.
 */
import { applicationOf, findApplicationErrors } from './programme/applicationForm';

/**
 * Valid as it stands; each row below changes only what it tests.
 */
const application = {
  name: 'Meera',
  phone: '5000000001',
  instagram: 'https://tovi.example/meera',
  facebook: '',
  youtube: '',
  reason: 'I sing',
};

// Ten digits pass, nine or eleven don't. In the fourth row the missing name and phone hide the
// fault in the link 'x'.
test.each([
  [{}, {}],
  [{ phone: '500000000' }, { phone: 'Mobile number is not valid.' }],
  [{ phone: '91500000000' }, { phone: 'Mobile number is not valid.' }],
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

// The number gains +91, and the empty facebook link isn't among the expected ones.
test('an application carries the links that were given', () => {
  expect(applicationOf({ ...application, youtube: 'https://tovi.example/v' })).toEqual({
    name: 'Meera',
    phone: '+915000000001',
    socialMedia: { igLink: application.instagram, youtubeLink: 'https://tovi.example/v' },
    description: 'I sing',
  });
});
