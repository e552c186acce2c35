namespace Dragonship.Data;

/// <summary>MiniGameAnimalCatch</summary>
public sealed class Static_MiniGameAnimalCatch_t
{
    public int GameID;
    public int Time;
    public int MaxEnergy;
    public float ReceiveEnergy, UseEnergy;
    public float BulletHurt;
    public float BulletSpeed, BulletHurtRange;
    public string Buf0;
    public float BufHurt;
    public string Buf1;
    public string Buf1KeepTime;
    public string AnimalCreateTime;
    public string Buf2;
    public string Buf2KeepTime;
    public int TotalAnimalCount;
    public string RewardTerms;
}
