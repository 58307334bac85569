import { Helper } from './helper';

describe('form validation', () => {
  const required = (fieldName: string) => ({ fieldName, message: 'Required' });
  const email = { fieldName: 'email', message: 'Email address is not valid.' };
  const unmatched = (fieldName: string) => ({ fieldName, message: 'Password is not matched.' });

  it.each([
    [{ name: '', email: 'a' }, [required('name'), email]],
    [{ email: '' }, [required('email'), email]],
    [
      { password: 'secret', confirm_password: 'secreT' },
      [unmatched('password'), unmatched('confirm_password')],
    ],
    [
      { password: 'short', confirm_password: 'short' },
      [{ fieldName: 'password', message: 'Password at least 6 characters' }],
    ],
    [
      { mobile_number: '123456789' },
      [{ fieldName: 'mobile_number', message: 'Mobile number is not valid.' }],
    ],
    [
      { mobile_number: null },
      [
        required('mobile_number'),
        { fieldName: 'mobile_number', message: 'Mobile number is not valid.' },
      ],
    ],
  ])('finds every problem of %j', async (values, response) => {
    expect(await Helper.isValidForm(Object.keys(values), values)).toEqual({
      status: false,
      response,
    });
  });

  it('accepts a filled form, and names the missing fields of an empty one', async () => {
    const values = { name: 'Asha', mobile_number: '9876543210', email: 'asha@tovi.example' };
    expect(await Helper.isValidForm(['name'], values)).toEqual({
      status: true,
      message: 'Success',
    });
    expect(await Helper.isValidForm(['name'], {})).toEqual({ status: false, response: ['name'] });
  });

  it.each([
    ['josé.garcía@tovi.example', true],
    ['"two words"@tovi.example', true],
    ['a@[300.1.1.1]', true],
    ['a..b@tovi.example', false],
    ['.a@tovi.example', false],
    ['a@tovi.e', false],
    ['a@tóvi.example', false],
    ['a b@tovi.example', false],
    ['a@tovi.example\n', false],
  ])('judges the address %j', (address, valid) => {
    expect(Helper.validateEmail(address)).toBe(valid);
  });
});

it.each([
  [999, 999],
  [-999, -999],
  [1000, '1k'],
  [1150, '1.1k'],
  [1250, '1.3k'],
  [-1500, '-1.5k'],
  [999_999, '1000k'],
])('shortens the count %d to %s', (count, short) => {
  expect(Helper.convertCounts(count)).toBe(short);
});

it('masks typed numbers', () => {
  expect(Helper.MakeCardMask('4111 1111 1111 1111')).toBe('4111-1111-1111-1111');
  expect(Helper.MakeDateMask('1229')).toBe('12/29');
  expect(['12', '123', '1234567', '9876543210'].map(Helper.MakePhoneNumberMask)).toEqual([
    '12',
    '123-',
    '123-456-7',
    '987-654-3210',
  ]);
});
