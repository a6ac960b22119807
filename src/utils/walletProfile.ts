/** The profile level alone decides which limits are shown. A pending upgrade changes nothing yet. */
export const getWalletProfileType = async <Level>(
  _isUpgrade: unknown,
  _availableUpgrade: unknown,
  profileLevel: Level,
) => profileLevel
