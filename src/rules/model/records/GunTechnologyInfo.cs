namespace Dragonship.Model;

/// <summary>A researched gun technology.</summary>
public sealed class GunTechnologyInfo
{
    public string technologyID;
    public int technologyLevel;
}
