namespace Dragonship.Model;

/// <summary>An altar and the price of one offering.</summary>
public sealed class AltarInfo
{
    public int buyTimes;
    public int adsTimes;
    public string costPropsID;
    public long costPropsCount;
}
