/*
 * Shows the head of one cabin as a component that can sit in any screen. Init must come first: it
 * stores the cabin, writes the fixed texts and gives the places their number and click handler.
 * Refresh then brings only what changes, the level and the hero uids, and runs again on level and
 * crew messages and as the callback of the hero dialog.
 */
namespace Dragonship.UI.Cabins;

/// <summary>Name and level of a cabin, what its crew should be good at, and the places for them.</summary>
public sealed class CabinHead : Component, IMessageHandler
{
    Text mNameTxt, mLvTxt, mJobNameTxt, mJobNeedAttrTxt;
    CabinBuildOnWarItem[] mCabinBuildOnWarItems;

    ShipBuildType mShipBuildType;

    protected override void OnCreate()
    {
        foreach (var route in new[] { Constant.MSG_NOTIFY_UP_LV_CABINSHIPBUILD, Constant.MSG_NOTIFY_UPHEROUID_CABINSHIPBUILD, Constant.MSG_NOTIFY_DOWNHEROUID_CABINSHIPBUILD })
            MessageManager.Instance.AddListener(route, this);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void MessageCallbackHandler(string route, object? msg) => Refresh();

    public void Init(ShipBuildType cabin)
    {
        mShipBuildType = cabin;
        var builds = StaticDataInterface.ShipBuild;
        // Without a row or a job the three texts stay as they were, so after a second Init they
        // could still name the earlier cabin.
        if (builds.GetDefaultShipBuildData((int)cabin) is { } row && StaticDataInterface.Job.GetJobData(row.Job) is { } job)
        {
            mNameTxt.Value = row.Name;
            mJobNameTxt.Value = job.JobName;
            mJobNeedAttrTxt.Value = $"({string.Join("、", CabinJob.GetNames(job))})";
        }
        for (var i = 0; i < mCabinBuildOnWarItems.Length; i++)
        {
            // Places beyond the cabin's maximum are hidden but still initialised, since Refresh
            // goes through the whole array. With a maximum of 2, indexes 0 and 1 show, numbered 1
            // and 2.
            mCabinBuildOnWarItems[i].Object.SetActive(i < builds.GetMaxOnWarHeroCount((int)cabin));
            mCabinBuildOnWarItems[i].Init(i + 1, cabin, OnWarHeroBtnCallBack);
        }
        Refresh();
    }

    void Refresh()
    {
        var cabin = UserModel.Instance.mShipBuildInfos.GetValueOrDefault(mShipBuildType);
        mLvTxt.Value = $"Lv.{cabin?.buildLevel ?? 0}";
        // A missing cabin or a place past the end of the crew list gives -1, which stands for
        // nobody.
        for (var i = 0; i < mCabinBuildOnWarItems.Length; i++) mCabinBuildOnWarItems[i].Refresh(i < cabin?.heroUIDs.Count ? cabin.heroUIDs[i] : -1);
    }

    void OnWarHeroBtnCallBack(long heroUid) =>
        DialogManager.Instance.CreateDialog(Constant.MyHerosDialog, new()
        {
            ["shipBuildType"] = mShipBuildType, ["heroUid"] = heroUid, ["Type"] = EntryType.Cabin, ["onWarCallBack"] = (Action)Refresh,
        });
}
