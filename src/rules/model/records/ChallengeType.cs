namespace Dragonship.Model;

/// <summary>What a fight on the way is announced as.</summary>
public enum ChallengeType { None, NormalChallenge, EliteChallenge, BossChallenge }
