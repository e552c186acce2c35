/*
 * Fills the panel with the head count of the cabin it is given and a line for each talent that its
 * job asks for; a cabin or job that is not found leaves the panel as it was.
 */
namespace Dragonship.UI.Crew;

/// <summary>How many work in a cabin, and what their talents do for it.</summary>
public sealed class CabinMsgPanel : Component
{
    Text mOnWarTxt;
    AttrLineItem[] mAttrLineItems;

    public void Refresh(ShipBuildType shipBuildType)
    {
        if (UserModel.Instance.mShipBuildInfos.GetValueOrDefault(shipBuildType) is not { } cabin) return;
        if (cabin.GetRow() is not { } row || StaticDataInterface.Job.GetJobData(row.Job) is not { } job) return;
        var (talents, labels) = (CellLists.Numbers(job.NeedAttrType), CellLists.Texts(job.NeedAttrDes));
        mOnWarTxt.Value = $"{cabin.heroUIDs.Count}/{StaticDataInterface.ShipBuild.GetMaxOnWarHeroCount((int)shipBuildType)}";
        for (var i = 0; i < mAttrLineItems.Length; i++)
        {
            mAttrLineItems[i].Object.SetActive(i < talents.Count);
            if (i < talents.Count) mAttrLineItems[i].Init(i, labels[2 * i], labels[2 * i + 1], shipBuildType, (JobNeedAttrType)talents[i]);
        }
    }
}
