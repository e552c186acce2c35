/*
 * Fills the sea floor of the gold miner with boxes and sundries. Refresh starts the LayOut
 * routine, which clears the old things, waits a frame, draws a new random list with
 * RefreshSalvageSundriesInfo and hands each entry to Place, which loads its template and sets it
 * up. The layout number travels along, so that a routine or a load begun for an older layout gives
 * up. The list of places must be filled before the first Refresh.
 */
using System.Collections;
using System.Numerics;

namespace Dragonship.MiniGames;

public sealed partial class HuangJinKuangGongDialog
{
    const int Places = 32, OnlyField = 1;
    const string Items = "Dialog/HuangJinKuangGong/Res/Prefab/";

    /// <summary>The drawing levels; the first one holds all places.</summary>
    SceneObject[] mSundriesParentRoots;
    /// <summary>
    /// Indexed by parentIndex, so it needs at least 32 entries. The order stays fixed even while
    /// the places move between drawing levels.
    /// </summary>
    List<SceneObject> mSundruesParents = [];

    /// <summary>Counts the layouts, for a template may arrive when its layout is gone.</summary>
    int mLayout;

    void Refresh()
    {
        mLayout++;
        StartRoutine(LayOut(mLayout));
    }

    IEnumerator LayOut(int layout)
    {
        foreach (var place in mSundruesParents)
        {
            // Place may have moved it to another drawing level for its last thing.
            place.SetParent(mSundriesParentRoots[0]);
            foreach (var item in place.Children)
                if (item.GetComponent<KuangGongWidget>() != null) item.Destroy();
        }
        yield return null;
        // Another Refresh may have come during the waiting frame; only the newest routine may fill
        // the field.
        if (layout != mLayout) yield break;
        foreach (var info in RefreshSalvageSundriesInfo()) Place(info, layout);
    }

    void Place(SalvageSundriesInfo info, int layout)
    {
        var row = StaticDataInterface.HuangJinKuangGongeSundries.GetDataByID(info.ID);
        var isBox = info.type == SalvageType.Box;
        var name = isBox ? $"Box{info.ID}SavlageWidget" : row?.Prefab;
        if (string.IsNullOrEmpty(name)) return;
        // A box needs no row. Anything else without one has left above for want of a name, so row
        // is not null here. A level beyond the last root becomes the last one.
        var level = Math.Min(isBox ? 0 : row!.ParentRootLevel, mSundriesParentRoots.Length - 1);
        ResourceManager.LoadResourceAsync<SceneObject>($"{Items}{name}.prefab", template =>
        {
            if (template == null || !this.IsAlive() || layout != mLayout) return;
            var place = mSundruesParents[info.parentIndex];
            var item = template.Instantiate(place);
            item.LocalPosition = Vector3.Zero;
            item.LocalScale = Vector2.Zero;
            // Comes after the item has its parent and position, because InitWidget takes the
            // present X as the middle of its swimming range.
            item.GetComponent<KuangGongWidget>()!.InitWidget(info);
            item.TweenScale(1, 0.3f);
            place.SetParent(mSundriesParentRoots[level]);
        });
    }

    static List<SalvageSundriesInfo> RefreshSalvageSundriesInfo()
    {
        var layout = new List<SalvageSundriesInfo>();
        if (StaticDataInterface.HuangJinKuangGong.GetDataByID(OnlyField) is not { } row) return layout;
        var free = Enumerable.Range(0, Places).ToList();
        // Boxes go first, as they are bound to the places in their own lists; the sundries get
        // what is left of the 32. With 3 boxes on different places, 29 remain.
        AddBoxes("1", row.Box1Num, row.Box1Position);
        AddBoxes("2", row.Box4Num, row.Box4Position);
        var (kinds, weights) = (Utils.ParseStrings(row.Sundries), Utils.ParseIntStrings(row.SundriesWeight));
        var count = RandomHelper.RandomItemByWeights(Utils.ParseIntStrings(row.SundriesNum), Utils.ParseIntStrings(row.SundriesNumWeight));
        for (var i = 0; i < count; i++) Add(SalvageType.Sundries, RandomHelper.RandomItemByWeights(kinds, weights) ?? "", free);
        return layout;

        void AddBoxes(string id, int number, string places)
        {
            var left = Utils.ParseIntStrings(places).ToList();
            for (var i = 0; i < number; i++) Add(SalvageType.Box, id, left);
        }

        void Add(SalvageType type, string id, List<int> places)
        {
            var place = RandomHelper.RandomItem(places);
            places.Remove(place);
            // Keeps sundries off the boxes' places. For sundries both lists are the same one, and
            // this second removal finds nothing.
            free.Remove(place);
            layout.Add(new() { UID = IdGenerater.GenerateId(), type = type, ID = id, parentIndex = place });
        }
    }
}
