import General from './General'

/** What the first page says. All other screens wait for the rest. */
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
