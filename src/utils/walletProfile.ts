/** The limits to show follow the profile level alone; an upgrade under way changes nothing yet. */
export const getWalletProfileType = async <Level>(
  _isUpgrade: unknown,
  _availableUpgrade: unknown,
  profileLevel: Level,
) => profileLevel
