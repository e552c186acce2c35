namespace Dragonship.Data;

/// <summary>The rules of one animal catch.</summary>
[Unique(nameof(GameID))]
public sealed class Static_MiniGameAnimalCatch_t
{
    [Needed] public int GameID;
    [AtLeast(5)] public int Time;
    [AtLeast(1)] public int MaxEnergy;

    /// <summary>Energy of the cannon: gained a second, spent on a shot.</summary>
    [AtLeast(0.1)] public float ReceiveEnergy, UseEnergy;
    [AtLeast(0.1)] public float BulletHurt;

    /// <summary>Seconds between two bombs.</summary>
    [AtLeast(1)] public string Buf0;
    [AtLeast(0.1)] public float BufHurt;

    /// <summary>Seconds before the end at which the wild time begins.</summary>
    [List<int>] public string Buf1;
    [AtLeast(1)] public string Buf1KeepTime;

    /// <summary>Seconds before the end at which many animals come.</summary>
    [List<int>] public string Buf2;
    [AtLeast(1)] public string Buf2KeepTime;

    /// <summary>Without effect: the game begins to count far below 0.</summary>
    [AtLeast(1)] public int TotalAnimalCount;

    /// <summary>The share of the boss's health that may be left when the smaller chest is won.</summary>
    [List<float>] public string RewardTerms;

    // Columns that the game does not read.
    public float BulletSpeed, BulletHurtRange;
    [Needed] public string AnimalCreateTime;
}
