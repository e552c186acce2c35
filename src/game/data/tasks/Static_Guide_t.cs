namespace Dragonship.Data;

/// <summary>Guide</summary>
public sealed class Static_Guide_t
{
    public string GuideID;
    public int ID;
    public int Index;
    public bool IsBegin;
    public int ReleaseOperation;
    public string Remark;
    public string Tip;
    public int RequireStage;
    public string OpenMod;
    public int RequireGuideGroupID;
    public int SkipGuideGroupID;
    public int SkipStageID, RequireLevel;
}
