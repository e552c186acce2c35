namespace Dragonship.Model;

/// <summary>A tavern and the heroes who wait there.</summary>
public sealed class PubInfo
{
    public int refreshTimes;
    public List<PubHeroInfo> heroInfos = [];
}
