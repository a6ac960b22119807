import General from './General'

/**
 * The texts of the first page, which are in the start bundle. The texts of all other screens load
 * later.
 */
export default {
  lang: 'english',
  currency: ' JOD ',
  Home: 'Home',
  General,
  NewRegistration: {
    TopupInLessThanOneMinute: 'Top-up In Less Than a Minute!',
    YourFavoriteWayToPay: 'Your Favorite Way To Pay!',
    ExperienceTheConvenienceAndJoyOfOnlineShopping:
      'Experience The Convenience And Joy Of Online Shopping!',
    GetStarted: 'Get Started',
  },
}
