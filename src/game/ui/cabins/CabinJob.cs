namespace Dragonship.UI.Cabins;

/// <summary>What the table of jobs says about the crew of a cabin.</summary>
static class CabinJob
{
    /// <summary>The attributes that count, by the name that the player knows.</summary>
    public static IEnumerable<string> GetNames(Static_Job_t job) => GetTypes(job).Select(type => (int)type switch { 1 => "火炮", 2 => "手艺", 3 => "智力", _ => "" });

    /// <summary>What each attribute does for the cabin.</summary>
    public static List<string> GetGains(Static_Job_t job) => [.. CellLists.Texts(job.NeedAttrDes).Chunk(2).Select(pair => pair[^1])];

    public static List<JobNeedAttrType> GetTypes(Static_Job_t job) => [.. CellLists.Numbers(job.NeedAttrType).Select(type => (JobNeedAttrType)type)];
}
