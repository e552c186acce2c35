namespace Dragonship.UI.Main;

/// <summary>What a fight on the way is announced as.</summary>
public enum ChallengeType { None, NormalChallenge, EliteChallenge, BossChallenge }
