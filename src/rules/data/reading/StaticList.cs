/*
 * Collects rows in file order and refuses none, since Add always answers null.
 */
namespace Dragonship.Data;

/// <summary>A design table without a key.</summary>
public abstract class StaticList<TRow>(string name) : StaticTable<TRow>(name) where TRow : class, new()
{
    public List<TRow> mDatas { get; private set; } = [];

    public override IReadOnlyList<TRow> Rows => mDatas;

    /// <summary>
    /// A new list leaves one handed out earlier untouched.
    /// </summary>
    public override void DeInit() => mDatas = [];

    protected override string? Add(TRow row)
    {
        mDatas.Add(row);
        return null;
    }
}
