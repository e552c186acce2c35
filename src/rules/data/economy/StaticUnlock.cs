namespace Dragonship.Data;

/// <summary>What opens each function of the game. A function without a row never opens.</summary>
public sealed class StaticUnlock() : StaticMap<string, Static_Unlock_t>("Unlock", row => row.Key)
{
    public Static_Unlock_t? GetUnlockValue(string? unlockKey) => Find(unlockKey);
    public bool IsUnlcokKey(string unlockKey, int chapter) => Find(unlockKey) is { Type: 1 } row && Utils.IntParseByString(row.Parameter) < chapter;
}
