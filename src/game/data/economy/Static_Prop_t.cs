/*
 * One row of the item table, plain data without any logic. Id is text while Type, Quality and Star
 * are whole numbers.
 */
namespace Dragonship.Data;

/// <summary>Prop</summary>
public sealed class Static_Prop_t
{
    public string Id;
    public string Name;
    public int Type;
    public int GetFunctionID;
    public int Quality;
    public int Star;
    public string Parameter;
    public string Parameter2;
    public int DiamondPrice;
    public int IsShowReward;
    public string SmallIcon;
    public string BigIcon;
    public string Des;
    public string Remark;
}
