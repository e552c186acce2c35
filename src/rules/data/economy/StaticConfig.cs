/*
 * Keeps tuning values as text and converts them on each call to the type that the caller asks for.
 * Each getter starts from GetDataById, which turns a missing key into empty text. Numbers then
 * pass through Parse, alone by One or piece by piece by All.
 */
namespace Dragonship.Data;

/// <summary>The tuning values of the game by name. What is missing reads as nothing or 0.</summary>
public sealed class StaticConfig() : StaticMap<string, Static_Config_t>("Config", row => row.Key)
{
    public string GetDataById(string id) => Find(id)?.Value ?? "";

    public int GetIntDataById(string id) => One<int>(id);
    public long GetLongDataById(string id) => One<long>(id);
    public float GetFloatDataById(string id) => One<float>(id);

    public List<string> GetStringArrayDataById(string id) => Utils.ParseStrings(GetDataById(id));
    public List<int> GetIntArrayDataById(string id) => All<int>(id);
    public List<long> GetLongArrayDataById(string id) => All<long>(id);
    public List<float> GetFloatArrayDataById(string id) => All<float>(id);

    /// <summary>
    /// Empty text gives 0 without parsing; other text must parse, so "1.5" read as an int throws.
    /// </summary>
    T One<T>(string id) where T : struct, IParsable<T> => GetDataById(id) is { Length: > 0 } text ? Parse<T>(id, text) : default;
    /// <summary>
    /// One bad piece fails the whole list.
    /// </summary>
    List<T> All<T>(string id) where T : IParsable<T> => GetStringArrayDataById(id).ConvertAll(piece => Parse<T>(id, piece));

    static T Parse<T>(string id, string text) where T : IParsable<T> =>
        T.TryParse(text, null, out var value)
            ? value
            : throw new FormatException($"Config: {id} \"{text}\" is no {(typeof(T) == typeof(float) ? "number" : "whole number")}");
}
