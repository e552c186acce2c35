namespace Dragonship.Data;

/// <summary>The steps of the tutorial, in groups.</summary>
public sealed class StaticGuide() : StaticMap<string, Static_Guide_t>("Guide", row => row.GuideID)
{
    /// <summary>The group that begins the game; 999 without any.</summary>
    public int GetStartGuideGroupID() => Rows.Select(row => row.ID).Append(999).Min();

    public Static_Guide_t? GetGuideData(int guideID, int guideIndex) => Rows.FirstOrDefault(row => row.ID == guideID && row.Index == guideIndex);
    public Static_Guide_t? GetGuideData(string? guideID) => Find(guideID);

    /// <summary>Whether no step of the group follows.</summary>
    public bool IsFinishGuide(int guideID, int guideIndex) => !Rows.Any(row => row.ID == guideID && row.Index > guideIndex);

    public List<Static_Guide_t> GetGuideGroup(int guideID) => [.. Rows.Where(row => row.ID == guideID)];
    public int GetNextGuideID(int guideID) => -1;
}
