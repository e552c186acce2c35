namespace Dragonship.Data;

/// <summary>The steps of the tutorial, in groups.</summary>
public sealed class StaticGuide() : StaticMap<string, Static_Guide_t>("Guide", row => row.GuideID)
{
    static Dictionary<string, Static_Guide_t>? _datasEditor;

    /// <summary>The group that begins the game; 999 without any.</summary>
    public int GetStartGuideGroupID() => Rows.Select(row => row.ID).Append(999).Min();

    public Static_Guide_t? GetGuideData(int guideID, int guideIndex) => Rows.FirstOrDefault(row => row.ID == guideID && row.Index == guideIndex);
    public Static_Guide_t? GetGuideData(string? guideID) => Find(guideID);

    /// <summary>Whether no step of the group follows.</summary>
    public bool IsFinishGuide(int guideID, int guideIndex) => !Rows.Any(row => row.ID == guideID && row.Index > guideIndex);

    public List<Static_Guide_t> GetGuideGroup(int guideID) => [.. Rows.Where(row => row.ID == guideID)];
    public int GetNextGuideID(int guideID) => -1;

    /// <summary>The steps of an editing tool, which a game in play does not have.</summary>
    public static Dictionary<string, Static_Guide_t>? mDatasEditor { get => _datasEditor; set => _datasEditor = value; }

    public Dictionary<string, Static_Guide_t>? GetAllGuideData() => mDatasEditor;
    public Static_Guide_t? GetGuideDataEditor(string guideID) => mDatasEditor?.GetValueOrDefault(guideID);
    public List<int> GetGroupList() => [.. EditorSteps.Select(row => row.ID).Distinct()];
    public List<int> GetIndexList(int groupId) => [.. EditorSteps.Where(row => row.ID == groupId).Select(row => row.Index)];

    static IEnumerable<Static_Guide_t> EditorSteps => mDatasEditor?.Values ?? Enumerable.Empty<Static_Guide_t>();
}
