namespace Dragonship.Engine;

/// <summary>The running components of one kind, for a system that visits them each frame. They may come and go during the visit.</summary>
sealed class Roster<T> where T : class
{
    readonly List<T?> members = [];
    int gaps;

    public Roster() => World.OnReset(() => { members.Clear(); gaps = 0; });

    public void Add(T member) => members.Add(member);

    public void Remove(T member)
    {
        var at = members.IndexOf(member);
        if (at < 0) return;
        members[at] = null;
        gaps++;
    }

    /// <summary>The members, with gaps; ask for it once a visit.</summary>
    public List<T?> Present
    {
        get
        {
            if (gaps > 0) members.RemoveAll(static m => m == null);
            gaps = 0;
            return members;
        }
    }
}
