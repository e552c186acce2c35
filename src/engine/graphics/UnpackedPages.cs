namespace Dragonship.Engine;

/// <summary>
/// The texels of pages, in memory as long as pictures are taken from them. Unpacking begins beside the game when a picture is first asked
/// for, which is mostly some frames before it is drawn.
/// </summary>
sealed class UnpackedPages
{
    // Of the world's time, not in pictures drawn: there may be few of those.
    const double SecondsKept = 4;

    /// <summary>A page on its way into memory, or there.</summary>
    sealed record Entry(TexturePage Page, Task<PageTexels> Texels)
    {
        public double LastUse { get; set; }
    }

    readonly List<Entry> entries = [];

    /// <summary>Drops the pages from which nobody takes any more.</summary>
    public void DropUnused()
    {
        for (var i = entries.Count - 1; i >= 0; i--)
        {
            if (Math.Abs(World.Time - entries[i].LastUse) < SecondsKept) continue;
            entries[i].Page.Handle = null;
            entries[i].Texels.ContinueWith(static read => read.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
            entries.RemoveAt(i);
        }
    }

    /// <summary>Gets a page ready.</summary>
    public void Begin(TexturePage page) => Open(page);

    /// <summary>Whether the texels of a page are there; if not, they will be soon.</summary>
    public bool IsReady(TexturePage page) => Open(page).Texels.IsCompleted;

    /// <summary>The texels of a page, at once; a page that cannot be read throws.</summary>
    public PageTexels Read(TexturePage page) => Open(page).Texels.GetAwaiter().GetResult();

    Entry Open(TexturePage page)
    {
        if (page.Handle is not Entry entry)
        {
            page.Handle = entry = new(page, Task.Run(page.ReadTexels));
            entries.Add(entry);
        }
        entry.LastUse = World.Time;
        return entry;
    }
}
