namespace Dragonship.Data;

/// <summary>One step of the tutorial.</summary>
[Ladder(nameof(Index), 1, Of = nameof(ID))]
public sealed class Static_Guide_t
{
    [Needed] public string GuideID;

    /// <summary>The group of the step, and its place in the group.</summary>
    [Between(1, 9999)] public int ID;
    [Between(1, 99)] public int Index;

    /// <summary>May begin its group though it is not the first step.</summary>
    public bool IsBegin;

    /// <summary>The name under which analytics counts the step.</summary>
    public string Remark;
    [Shown(50), OrNone] public string Tip;

    /// <summary>The fight that must be won first; 0 = none.</summary>
    [OneOf("Level.Id"), OrNone] public int RequireStage;

    /// <summary>The function that must be open; empty = none.</summary>
    [OneOf("Unlock.Key"), OrNone] public string OpenMod;

    /// <summary>The group that must be finished first; 0 = none.</summary>
    [OneOf("Guide.ID"), OrNone] public int RequireGuideGroupID;

    /// <summary>A group that ends together with this step; 0 = none.</summary>
    [OneOf("Guide.ID"), OrNone] public int SkipGuideGroupID;

    // Columns that the game does not read.
    /// <summary>1 locks the player's touches when the step ends, 2 frees them.</summary>
    public int ReleaseOperation;
    public int SkipStageID, RequireLevel;
}
