namespace Dragonship.UI.Cabins;

/// <summary>The plainer cut through the ship: its rooms and one button for all harvests. The game itself opens <see cref="CabinBuildOneDialog"/>.</summary>
public sealed class CabinBuildDialog : BaseDialog, IMessageHandler
{
    static readonly string[] routes =
    [
        Constant.MSG_NOTIFY_ONEKEY_RECIEVEREWARD, Constant.MSG_NOTIFY_UPHEROUID_CABINSHIPBUILD, Constant.MSG_NOTIFY_DOWNHEROUID_CABINSHIPBUILD,
        Constant.MSG_NOTIFY_UP_LV_CABINSHIPBUILD, Constant.MSG_NOTIFY_CHANGE_CABINSHIPBUILD,
    ];

    /// <summary>The grandest ships show only their bare hull here.</summary>
    SceneObject mSpecialStageObj;
    CabinBuildSpecialItem[] mCabinBuildSpecialItems;
    SceneObject mStageCommonObj, mHeroPrefabObj;
    CabinBuildLineItem[] mCabinBuildLineItems;

    /// <summary>The keel, and the water in front of it, go below the last line: a place for each number of lines, from none.</summary>
    SceneObject mDownLineTran, mWaterTran;
    SceneObject[] mDownLineTrans, mWaterTrans;

    readonly List<CabinHeroItem> mHeroCabinHeroItems = [];

    CabinLines Lines => new(mCabinBuildLineItems, mDownLineTran, mDownLineTrans, mWaterTran, mWaterTrans);

    protected override void OnStart()
    {
        foreach (var route in routes) MessageManager.Instance.AddListener(route, this);
        Init();
    }

    void Init()
    {
        var isSpecial = StaticDataInterface.ShipData.GetShipData(UserModel.Instance.mShipStage)?.CabinBGIndex == 1;
        mSpecialStageObj.SetActive(isSpecial);
        mStageCommonObj.SetActive(!isSpecial);
        if (!isSpecial) Lines.Fill(CabinRooms.GetCabins(), null);
        RefreshState();
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        foreach (var hero in mHeroCabinHeroItems) hero.UpdateAI(time);
    }

    public void MessageCallbackHandler(string route, object? msg)
    {
        if (route == Constant.MSG_NOTIFY_DOWNHEROUID_CABINSHIPBUILD) mHeroCabinHeroItems.Find(hero => hero.HeroUid == msg as long?)?.ResetData();
        RefreshState();
    }

    public void RefreshState()
    {
        foreach (var rooms in mStageCommonObj.ActiveSelf ? Lines.Rooms : mCabinBuildSpecialItems) rooms.RefreshState();
    }

    /// <summary>A hidden crew figure; who shows it keeps it.</summary>
    public SceneObject GetHeroOBj()
    {
        if (mHeroCabinHeroItems.Find(hero => !hero.Object.ActiveSelf) is { } free) return free.Object;
        var figure = mHeroPrefabObj.Instantiate(Object);
        figure.SetActive(false);
        mHeroCabinHeroItems.Add(figure.GetComponent<CabinHeroItem>()!);
        return figure;
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (name)
        {
            case "Close": DialogManager.Instance.DestroyDialog(this); break;
            case "OneGet":
                Harvest.ReceiveAll();
                DialogManager.Instance.AddTipDialog("收取并继续生产完成");
                break;
            case "Collections": DialogManager.Instance.CreateDialog(Constant.CollectionDialog); break;
            case "FindMaterial": DialogManager.Instance.CreateDialog(Constant.ResearchMaterialDialog); break;
        }
    }
}
