namespace Dragonship.Data;

/// <summary>The rules of one animal catch.</summary>
public sealed class Static_MiniGameAnimalCatch_t
{
    public int GameID;
    public int Time;
    public int MaxEnergy;

    /// <summary>Energy of the cannon: gained a second, spent on a shot.</summary>
    public float ReceiveEnergy, UseEnergy;
    public float BulletHurt;
    public float BulletSpeed, BulletHurtRange;

    /// <summary>Seconds between two bombs.</summary>
    public string Buf0;
    public float BufHurt;

    /// <summary>Seconds before the end at which the wild time begins.</summary>
    public string Buf1;
    public string Buf1KeepTime;
    public string AnimalCreateTime;

    /// <summary>Seconds before the end at which many animals come.</summary>
    public string Buf2;
    public string Buf2KeepTime;
    public int TotalAnimalCount;

    /// <summary>The share of the boss's health at which the smaller chest is won.</summary>
    public string RewardTerms;
}
