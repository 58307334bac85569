/** By the names that the payment gateway's papers list. */
const APPS =
  'tez phonepe paytmmp credpay mobikwik in.fampay.app bhim amazonpay navi kiwi payzapp jupiter omnicard icici popclubapp sbiyono myjio slice-upi bobupi shriramone indusmobile whatsapp kotakbank';

/** iPhones tell whether an app is there only if it is named here. The payment page offers the others. */
module.exports = (config) => {
  config.ios.infoPlist.LSApplicationQueriesSchemes = APPS.split(' ');
  return config;
};
