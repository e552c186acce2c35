namespace Dragonship.UI.Shop;

/// <summary>Tells where to get what the player is short of, and leads there.</summary>
public sealed class GetFunctionDialog : BaseDialog
{
    GetFunctionItem[] mGetFunctionItems;
    SceneObject mNothing;

    protected override void OnStart()
    {
        foreach (var cell in mGetFunctionItems) cell.Object.SetActive(false);
        var lacking = GetParameter<GetPropType>("getPropType");
        if (StaticDataInterface.GetFunction.GetFunctionData((int)lacking) is not { } row)
        {
            Log.Error($"不存在的{lacking}");
            return;
        }
        var (types, ids) = (Utils.ParseIntStrings(row.GetType), Utils.ParseIntStrings(row.GetTypeID));
        var open = types.Select((type, i) => (Type: (GetFunctionType)type, ID: i < ids.Count ? ids[i] : -1)).Where(place => IsOpen(place.Type)).ToList();
        open = [.. open.TakeLast(mGetFunctionItems.Length)];
        mNothing.SetActive(open.Count == 0);
        for (var i = 0; i < open.Count; i++)
        {
            mGetFunctionItems[i].Object.SetActive(true);
            mGetFunctionItems[i].Init(open[i].Type, open[i].ID, ClickCallBack);
        }
    }

    static bool IsOpen(GetFunctionType type) => type switch
    {
        GetFunctionType.ExploreType => GameFunction.IsUnlockFunctionCompass(false),
        GetFunctionType.Dungeons => GameFunction.IsUnlockFunctionDungeon(false),
        GetFunctionType.MainTask => StaticDataInterface.Task.GetTask(UserModel.Instance.mMainTaskID) != null,
        GetFunctionType.Event => GameFunction.IsUnlockFunctionEvent(false),
        GetFunctionType.Shop or GetFunctionType.ExchangeShop => GameFunction.IsUnlockShop(false),
        GetFunctionType.Salvage => true,
        GetFunctionType.CabinBuild => GameFunction.IsUnlockFunctionCabinBuild(false),
        _ => false,
    };

    void ClickCallBack()
    {
        BattleManager.Instance.mScene?.SetCommonCameraMsg();
        DialogManager.Instance.DestroyDialog(this);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }
}
