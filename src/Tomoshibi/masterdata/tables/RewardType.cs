namespace Tomoshibi;

/// <summary>Kind of a reward; the reward's master id belongs to the table that the kind names.</summary>
public enum RewardType { None, Item, Unit, Weapon, Avatar, Gold, Seed, Memoria, Supportchar, PlayerIcon, ItemSet }
