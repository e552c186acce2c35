namespace Dragonship.Data;

/// <summary>One item.</summary>
public sealed class Static_Prop_t
{
    [Needed] public string Id;
    [Shown(10)] public string Name;

    /// <summary>A PropType.</summary>
    [Needed] public int Type;

    /// <summary>A GetPropType: where the player can get more; 0 = no hint.</summary>
    [OneOf("GetFunction.Id"), OrNone] public int GetFunctionID;
    [Between(100, 107)] public int Quality;

    /// <summary>What an item of its kind needs to know: units of time, a gun, the level of a box, a quality, attributes.</summary>
    public string Parameter;

    /// <summary>The amounts of the attributes in Parameter.</summary>
    public string Parameter2;

    /// <summary>Above 0 hides the item among the rewards of the main task.</summary>
    public int IsShowReward;
    [Picture("Common/ImageRes/PropIcons/{}.png")] public string SmallIcon;
    [Needed] public string BigIcon;
    [Shown(34)] public string Des;

    /// <summary>A box holds one thing, however many are given at once.</summary>
    public bool IsBox => (PropType)Type is >= PropType.CollectionBoxByAnimal and <= PropType.CollectionBoxByTreasure or PropType.ShipPart;

    // Columns that the game does not read.
    public int Star;
    public int DiamondPrice;
    public string Remark;
}
