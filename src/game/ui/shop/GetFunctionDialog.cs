/*
 * Lists the places where a lacking kind of prop can be got now. OnStart takes the kind from the
 * parameter getPropType, looks up its row, pairs place types with IDs and keeps those that IsOpen
 * lets through. Each kept place fills a cell, which also receives ClickCallBack to close this
 * dialog when it leads the player away.
 */
namespace Dragonship.UI.Shop;

/// <summary>Tells where to get what the player is short of, and leads there.</summary>
public sealed class GetFunctionDialog : BaseDialog
{
    GetFunctionItem[] mGetFunctionItems;
    SceneObject mNothing;

    protected override void OnStart()
    {
        // Hidden before the lookup, so neither an unknown kind nor a short list leaves an unfilled
        // cell in view.
        foreach (var cell in mGetFunctionItems) cell.Object.SetActive(false);
        var lacking = GetParameter<GetPropType>("getPropType");
        if (StaticDataInterface.GetFunction.GetFunctionData((int)lacking) is not { } row)
        {
            Log.Error($"不存在的{lacking}");
            return;
        }
        var (types, ids) = (Utils.ParseIntStrings(row.GetType), Utils.ParseIntStrings(row.GetTypeID));
        // Types and IDs are paired by position, and a type without an ID gets -1: types 1 and 2
        // with the single ID 7 become (1, 7) and (2, -1).
        var open = types.Select((type, i) => (Type: (GetFunctionType)type, ID: i < ids.Count ? ids[i] : -1)).Where(place => IsOpen(place.Type, place.ID, lacking)).ToList();
        // With more open places than cells the last ones stay, in their order: of five places,
        // three cells show the third to the fifth.
        open = [.. open.TakeLast(mGetFunctionItems.Length)];
        mNothing.SetActive(open.Count == 0);
        for (var i = 0; i < open.Count; i++)
        {
            mGetFunctionItems[i].Object.SetActive(true);
            mGetFunctionItems[i].Init(open[i].Type, open[i].ID, ClickCallBack);
        }
    }

    static bool IsOpen(GetFunctionType type, int id, GetPropType lacking) => type switch
    {
        GetFunctionType.ExploreType => GameFunction.IsUnlockFunctionCompass(false) && (id < 0 || IsInThisSea(id)),
        GetFunctionType.Dungeons => GameFunction.IsUnlockFunctionDungeon(false),
        GetFunctionType.MainTask => IsPaidByTasks(lacking),
        GetFunctionType.Event => GameFunction.IsUnlockFunctionEvent(false),
        GetFunctionType.Shop or GetFunctionType.ExchangeShop => GameFunction.IsUnlockShop(false),
        GetFunctionType.Salvage => true,
        GetFunctionType.CabinBuild => GameFunction.IsUnlockFunctionCabinBuild(false),
        _ => false,
    };

    /// <summary>Not every sea has every island, and nobody should turn the compass for one in vain.</summary>
    static bool IsInThisSea(int island) =>
        Utils.ParseIntStrings(StaticDataInterface.Chapter.GetChapter(UserModel.Instance.mUnlockChapterID)?.SailEventGroupID)
            .Exists(group => Utils.ParseIntStrings(StaticDataInterface.SailEventGroup.GetEventGroupData(group)?.SailEventType).Contains(island));

    /// <summary>Animals, plants and curios come from a task or two, and later from none.</summary>
    static bool IsPaidByTasks(GetPropType lacking)
    {
        // The walk starts at the current main task, so rewards of earlier ones do not count.
        // TaskNext has to lead to an end, or a chain without a match would never stop.
        var tasks = StaticDataInterface.Task;
        for (var task = tasks.GetTask(UserModel.Instance.mMainTaskID); task != null; task = tasks.GetTask(task.TaskNext))
            if (CellLists.Texts(task.RewardIDs).Any(id => StaticDataInterface.Props.GetProps(id)?.GetFunctionID == (int)lacking)) return true;
        return false;
    }

    void ClickCallBack()
    {
        BattleManager.Instance.mScene?.LookAtVoyage();
        DialogManager.Instance.DestroyDialog(this);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }
}
