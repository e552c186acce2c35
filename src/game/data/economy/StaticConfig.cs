/*
 * Keeps the values as text and converts them at each call. All getters go through GetDataById, so
 * an unknown name and an empty value look the same to callers.
 */
namespace Dragonship.Data;

/// <summary>The tuning values of the game by name. What is missing reads as nothing or 0.</summary>
public sealed class StaticConfig() : StaticMap<string, Static_Config_t>("Config", row => row.Key)
{
    public string GetDataById(string id) => Find(id)?.Value ?? "";

    /// <summary>
    /// Only an empty text becomes 0; "1.5" or a word makes int.Parse throw.
    /// </summary>
    public int GetIntDataById(string id) => GetDataById(id) is { Length: > 0 } text ? int.Parse(text) : 0;
    public long GetLongDataById(string id) => GetDataById(id) is { Length: > 0 } text ? long.Parse(text) : 0;
    public float GetFloatDataById(string id) => GetDataById(id) is { Length: > 0 } text ? float.Parse(text) : 0;

    public List<string> GetStringArrayDataById(string id) => Utils.ParseStrings(GetDataById(id));
    /// <summary>
    /// One entry that is no whole number makes the entire call throw.
    /// </summary>
    public List<int> GetIntArrayDataById(string id) => GetStringArrayDataById(id).ConvertAll(int.Parse);
    public List<long> GetLongArrayDataById(string id) => GetStringArrayDataById(id).ConvertAll(long.Parse);
    public List<float> GetFloatArrayDataById(string id) => GetStringArrayDataById(id).ConvertAll(float.Parse);
}
