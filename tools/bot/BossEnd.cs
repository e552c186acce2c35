namespace Dragonship.Bot;

/// <summary>Seconds for which a boss was afloat, and from his death to the end of the fight.</summary>
sealed record BossEnd(double Life, double Aftermath);
