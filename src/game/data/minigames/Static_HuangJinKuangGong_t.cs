namespace Dragonship.Data;

/// <summary>HuangJinKuangGong</summary>
public sealed class Static_HuangJinKuangGong_t
{
    public int ID;
    public string Name, Icon;
    public int UnlockLevel;
    public string Des;
    public int Box1Num;
    public string Box1Position;
    public int Box4Num;
    public string Box4Position;
    public string Sundries;
    public string SundriesWeight;
    public string SundriesNum;
    public string SundriesNumWeight;
    public string PreformRoute;
}
