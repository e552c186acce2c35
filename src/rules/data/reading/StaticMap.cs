namespace Dragonship.Data;

/// <summary>A design table whose rows are found by a key.</summary>
public abstract class StaticMap<TKey, TRow>(string name, Func<TRow, TKey> key) : StaticTable<TRow>(name)
    where TKey : notnull where TRow : class, new()
{
    /// <summary>The rows by their key, in the order of the file.</summary>
    public OrderedDictionary<TKey, TRow> mDatas { get; private set; } = [];

    public override IReadOnlyList<TRow> Rows => mDatas.Values;

    public override void DeInit() => mDatas = [];

    /// <summary>The row of a key, or null.</summary>
    protected TRow? Find(TKey? id) => id != null && mDatas.TryGetValue(id, out var row) ? row : null;

    protected override string? Add(TRow row) =>
        key(row) is not { } id ? "the row has no key" : mDatas.TryAdd(id, row) ? null : $"{id} already has a row";
}
