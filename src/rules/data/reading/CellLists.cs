/*
 * Turns cells split at semicolons into read-only lists. Each public method hands Split the
 * dictionary and the parser for its element type; Split parses a text on first request and stores
 * the list under that text for later calls.
 */
using System.Collections.ObjectModel;

namespace Dragonship.Data;

/// <summary>Splits list cells once and hands out the same list ever after, so that prices cost nothing to look up.</summary>
public static class CellLists
{
    static readonly Dictionary<string, ReadOnlyCollection<string>> texts = [];
    static readonly Dictionary<string, ReadOnlyCollection<int>> numbers = [];
    static readonly Dictionary<string, ReadOnlyCollection<long>> counts = [];
    static readonly Dictionary<string, ReadOnlyCollection<float>> floats = [];

    public static ReadOnlyCollection<string> Texts(string? cell) => Split(texts, cell, Utils.ParseStrings);
    public static ReadOnlyCollection<int> Numbers(string? cell) => Split(numbers, cell, Utils.ParseIntStrings);
    public static ReadOnlyCollection<long> Counts(string? cell) => Split(counts, cell, Utils.ParseLongStrings);
    public static ReadOnlyCollection<float> Floats(string? cell) => Split(floats, cell, Utils.ParseFloatStrings);

    static ReadOnlyCollection<T> Split<T>(Dictionary<string, ReadOnlyCollection<T>> known, string? cell, Func<string?, char, List<T>> parse)
    {
        // Null cannot be a dictionary key, so null and empty cells end here as an empty list.
        if (string.IsNullOrEmpty(cell)) return ReadOnlyCollection<T>.Empty;
        // The key is the whole text, so equal cells of different tables share one list, which is
        // why it must stay read-only.
        if (!known.TryGetValue(cell, out var list)) known.Add(cell, list = parse(cell, ';').AsReadOnly());
        return list;
    }
}
