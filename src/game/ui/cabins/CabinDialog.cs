/*
 * Draws the part that cabin screens share, from static tables and the player's live data. A
 * subclass must set mShipBuildType before it calls CommonRefresh, which fills the fixed texts,
 * shows the places this kind of cabin can have and ends in RefreshHeroMsg. Level and crew
 * messages, and the callback handed to the hero dialog, come back to RefreshHeroMsg, so they leave
 * the fixed texts alone.
 */
namespace Dragonship.UI.Cabins;

/// <summary>Base of the screens of one cabin: its name and level, what its crew should be good at, and the places for them.</summary>
public abstract class CabinDialog : BaseDialog, IMessageHandler
{
    Text mNameTxt, mLvTxt, mJobNameTxt, mJobNeedAttrTxt;
    CabinBuildOnWarItem[] mCabinBuildOnWarItems;

    protected ShipBuildType mShipBuildType;

    DialogActionDoMoveY? mDialogActionDoMoveY => GetComponent<DialogActionDoMoveY>();

    protected override void OnCreate()
    {
        foreach (var route in new[] { Constant.MSG_NOTIFY_UP_LV_CABINSHIPBUILD, Constant.MSG_NOTIFY_UPHEROUID_CABINSHIPBUILD, Constant.MSG_NOTIFY_DOWNHEROUID_CABINSHIPBUILD })
            MessageManager.Instance.AddListener(route, this);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public virtual void MessageCallbackHandler(string route, object? msg) => RefreshHeroMsg();

    protected void CommonRefresh()
    {
        var builds = StaticDataInterface.ShipBuild;
        // Both the cabin's row and its job must exist; otherwise the texts keep what they had,
        // while the places and the level below are still refreshed.
        if (builds.GetDefaultShipBuildData((int)mShipBuildType) is { } row && StaticDataInterface.Job.GetJobData(row.Job) is { } job)
        {
            mNameTxt.Value = row.Name;
            mJobNameTxt.Value = job.JobName;
            mJobNeedAttrTxt.Value = $"({string.Join("、", CabinJob.GetNames(job))})";
        }
        for (var i = 0; i < mCabinBuildOnWarItems.Length; i++) mCabinBuildOnWarItems[i].Object.SetActive(i < builds.GetMaxOnWarHeroCount((int)mShipBuildType));
        RefreshHeroMsg();
    }

    /// <summary>Shows the level and who works here.</summary>
    protected void RefreshHeroMsg()
    {
        // A cabin that the player doesn't have gives null: the level reads 0, and the comparison
        // with a null count is false, so the places get -1 for nobody. With two heroes, places 1
        // and 2 get their uids and place 3 gets -1.
        var cabin = UserModel.Instance.mShipBuildInfos.GetValueOrDefault(mShipBuildType);
        mLvTxt.Value = $"Lv.{cabin?.buildLevel ?? 0}";
        for (var i = 0; i < mCabinBuildOnWarItems.Length; i++)
            mCabinBuildOnWarItems[i].Init(i < cabin?.heroUIDs.Count ? cabin.heroUIDs[i] : -1, i + 1, mShipBuildType, OnWarHeroBtnCallBack);
    }

    void OnWarHeroBtnCallBack(long heroUid) =>
        DialogManager.Instance.CreateDialog(Constant.MyHerosDialog, new()
        {
            ["shipBuildType"] = mShipBuildType, ["heroUid"] = heroUid, ["Type"] = EntryType.Cabin, ["onWarCallBack"] = (Action)RefreshHeroMsg,
        });

    protected void Leave()
    {
        // With the slide component, closing is left to its animation.
        if (mDialogActionDoMoveY is { } slide) slide.CloseAnim(this);
        else DialogManager.Instance.DestroyDialog(this);
    }
}
