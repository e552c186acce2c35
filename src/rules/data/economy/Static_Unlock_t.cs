namespace Dragonship.Data;

/// <summary>What opens one function.</summary>
public sealed class Static_Unlock_t
{
    [Needed] public string Key;

    /// <summary>1 a fight won, 2 task points, 3 a ship stage, 4 not yet made.</summary>
    [Between(1, 4)] public int Type;

    /// <summary>The fight, the points or the stage.</summary>
    public string Parameter;

    /// <summary>An item that opens it as well.</summary>
    [OneOf("Prop.Id"), OrNone] public string UnlockPropID;

    // A column that the game does not read.
    public string Remark;
}
