namespace Dragonship.Data;

/// <summary>Splits list cells once and hands out the same list ever after, so that prices cost nothing to look up.</summary>
public static class CellLists
{
    static readonly Dictionary<string, List<string>> texts = [];
    static readonly Dictionary<string, List<int>> numbers = [];
    static readonly Dictionary<string, List<long>> counts = [];
    static readonly Dictionary<string, List<float>> floats = [];

    public static List<string> Texts(string? cell) => Split(texts, cell, Utils.ParseStrings);
    public static List<int> Numbers(string? cell) => Split(numbers, cell, Utils.ParseIntStrings);
    public static List<long> Counts(string? cell) => Split(counts, cell, Utils.ParseLongStrings);
    public static List<float> Floats(string? cell) => Split(floats, cell, Utils.ParseFloatStrings);

    static List<T> Split<T>(Dictionary<string, List<T>> known, string? cell, Func<string?, char, List<T>> parse)
    {
        if (string.IsNullOrEmpty(cell)) return [];
        if (!known.TryGetValue(cell, out var list)) known.Add(cell, list = parse(cell, ';'));
        return list;
    }
}
