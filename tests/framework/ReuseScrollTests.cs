/*
 * Checks a list that shows many entries with a few cells which it uses again while it scrolls.
 * Shelf is the owner of the list: it states sizes and counts, makes cells on demand and notes
 * which entry each cell was last told to show. Show builds the view and must run first in a test.
 * After a change, Check compares these notes and the places of the cells with what ought to be in
 * sight.
 */
using System.Numerics;
using Dragonship.Engine;
using Dragonship.Framework;

namespace Dragonship.Tests;

public sealed class ReuseScrollTests : IDisposable
{
    readonly UiWorld world = new();
    readonly Shelf shelf = new();

    public void Dispose() => world.Dispose();

    ReuseScrollRectCtrl Show(int count)
    {
        var view = world.Box("List", 100, 200, 880, 1000);
        shelf.Content = world.Box("Content", 0, 0, 880, 0, view);
        // With the pivot at the upper left, cells are placed to the right and downwards from
        // there, so their y is negative.
        shelf.Content.Rect!.Pivot = new(0, 1);
        shelf.Scroll = view.AddComponent<ScrollView>();
        shelf.Count = count;
        var list = view.AddComponent<ReuseScrollRectCtrl>();
        // Content, Scroll and Count must be set before this, since from here on the list may ask
        // the shelf for them.
        list.InitComponent(shelf);
        World.Step();
        return list;
    }

    [Fact]
    public void Cells_stand_in_rows_and_no_more_than_needed_are_made()
    {
        Show(30);
        // 30 entries in lines of 4 make 8 rows of 270, which is 2160, and the bottom space of 400
        // gives 2560. The 24 cells are six of these rows.
        Assert.Equal((24, 2560f), (shelf.Cells.Count, shelf.Content.Rect!.Height));
        // Cell 5 is the second in the second row: x = 25 + 210 * 1.5 = 340 and y = -125 - 270 =
        // -395.
        Assert.Equal(new(340, -395, 0), shelf.Cells[5].LocalPosition);
        Assert.Equal(Enumerable.Range(0, 24), shelf.Cells.Select(shelf.Entry));
    }

    [Theory]
    [InlineData(5, 5)]
    [InlineData(29, -1)]
    public void One_entry_is_drawn_again_only_if_a_cell_shows_it(int entry, int shown)
    {
        var list = Show(30);
        // This spoils the note of cell 5, which now claims entry 0. Only a redraw of entry 5 puts
        // it right, while entry 29 has no cell among the first 24 and must change nothing.
        shelf.UpdateItem(5, 0);
        list.RefreshOneItem(entry);
        Assert.Equal(shown, shelf.Cells.FindIndex(cell => shelf.Entry(cell) == entry));
    }

    [Fact]
    public void An_owner_may_take_the_cells_back()
    {
        var (list, back) = (Show(3), new List<SceneObject>());
        list.OnDestroyAction = back.Add;
        // A second start gives up the three cells of the first. As the action is set, they must be
        // handed over alive.
        list.InitComponent(shelf);
        Assert.Equal(3, back.Count(cell => cell.IsAlive()));
    }

    [Theory]
    [InlineData(1000)]
    [InlineData(30)]
    [InlineData(9)]
    [InlineData(1)]
    [InlineData(0)]
    public void Wherever_it_is_scrolled_every_entry_in_sight_has_its_cell(int count)
    {
        var list = Show(count);
        // 1 is the upper end and 0 the lower one. The places jump in both directions, so cells
        // must be found again after long ways too.
        foreach (var part in (float[])[1, 0.83f, 0.4f, 0, 0.02f, 0.5f, 1])
        {
            shelf.Scroll.Position = new(0, part);
            World.Step();
            Check();
        }
        // The data shrinks and grows while the list stands at its end.
        shelf.Scroll.Position = Vector2.Zero;
        World.Step();
        // For 30 entries this gives 10, 0, 70 and 30: fewer, none, more than at first, and back.
        foreach (var other in (int[])[count / 3, 0, count + 40, count])
        {
            shelf.Count = other;
            list.RefreshScroll(-1);
            World.Run(2);
            Check();
        }
        // The window changes its shape.
        foreach (var height in (int[])[2000, 600])
        {
            list.Object.Rect!.Height = height;
            World.Run(2);
            Check();
        }
    }

    [Fact]
    public void A_thousand_entries_scroll_without_allocations()
    {
        Show(1000);
        // The first 200 steps are not measured, so that what is allocated only once does not
        // count.
        for (var i = 0; i < 200; i++) ScrollOn(i);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 200; i < 800; i++) ScrollOn(i);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void ScrollOn(int frame)
        {
            shelf.Scroll.Position = new(0, 1 - frame / 800f);
            World.Step();
        }
    }

    void Check()
    {
        var top = shelf.Scroll.Object.Rect!;
        for (var entry = 0; entry < shelf.Count; entry++)
        {
            // Where the entry belongs, seen from the upper edge of the view.
            var y = shelf.Content.LocalPosition.Y - top.LocalMax.Y - entry / 4 * 270;
            // y is the upper edge of the entry and a cell is 250 high, so entries wholly above or
            // below the view are skipped. In the unscrolled list entry 9 lies in row 9 / 4 = 2,
            // which makes y = -540.
            if (y - 250 > 0 || y < -top.Height) continue;
            // Exactly one active cell may show an entry: none would leave a gap, and two would
            // mean that a cell was not freed.
            var cell = Assert.Single(shelf.Cells, c => c.ActiveSelf && shelf.Entry(c) == entry);
            Assert.Equal((25 + 210 * (entry % 4 + 0.5f), -125 - 270 * (entry / 4)), (cell.LocalPosition.X, cell.LocalPosition.Y));
        }
        // After the data has shrunk, no active cell may still show an entry beyond its end.
        Assert.DoesNotContain(shelf.Cells, c => c.ActiveSelf && shelf.Entry(c) >= shelf.Count);
    }

    sealed class Shelf : IReuseScrollRect
    {
        /// <summary>
        /// The index is that of the cell, the value the entry it shows. A cell that was never
        /// updated reads as entry 0.
        /// </summary>
        readonly int[] entries = new int[2000];

        public SceneObject Content = null!;
        public ScrollView Scroll = null!;
        public int Count;
        public readonly List<SceneObject> Cells = [];

        public int Entry(SceneObject cell) => entries[Cells.IndexOf(cell)];

        public Vector2 GetItemSize() => new(200, 250);
        public Vector2 GetItemGap() => new(10, 20);
        public int GetAllDataCount() => Count;
        public int GetEachLineCount() => 4;
        public int GetTopSpace() => 0;
        public int GetBottomSpace() => 400;
        /// <summary>
        /// An entry outside the data throws, so a list that asks for one makes the running test
        /// notice it.
        /// </summary>
        public void UpdateItem(int itemIndex, int dataIndex) => entries[itemIndex] = dataIndex >= 0 && dataIndex < Count ? dataIndex : throw new ArgumentOutOfRangeException(nameof(dataIndex));

        public List<SceneObject> CreateUIItems(int count)
        {
            var made = new List<SceneObject>();
            for (var i = 0; i < count; i++)
            {
                var cell = new SceneObject("Cell", Content);
                cell.AddRect().SizeDelta = new(200, 250);
                made.Add(cell);
            }
            // New cells go to the end, so the earlier ones keep their index, on which UpdateItem
            // and Entry rely.
            Cells.AddRange(made);
            return made;
        }
    }
}
