namespace Dragonship.Data;

/// <summary>One step of the tutorial.</summary>
public sealed class Static_Guide_t
{
    public string GuideID;

    /// <summary>The group of the step, and its place in the group.</summary>
    public int ID;
    public int Index;

    /// <summary>May begin its group though it is not the first step.</summary>
    public bool IsBegin;

    /// <summary>1 locks the player's touches when the step ends, 2 frees them.</summary>
    public int ReleaseOperation;

    /// <summary>The name under which analytics counts the step.</summary>
    public string Remark;
    public string Tip;

    /// <summary>The fight that must be won first; 0 = none.</summary>
    public int RequireStage;

    /// <summary>The function that must be open; empty = none.</summary>
    public string OpenMod;

    /// <summary>The group that must be finished first; 0 = none.</summary>
    public int RequireGuideGroupID;

    /// <summary>A group that ends together with this step; 0 = none.</summary>
    public int SkipGuideGroupID;
    public int SkipStageID, RequireLevel;
}
