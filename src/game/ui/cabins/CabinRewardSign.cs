namespace Dragonship.UI.Cabins;

/// <summary>The bubble over a room that is ready for the harvest.</summary>
public sealed class CabinRewardSign : Component
{
    /// <summary>Hidden in place of the whole object, which would then be lent to somebody else.</summary>
    SceneObject mRootObj;
    Image mCabinRewardIcon;

    ShipBuildType mShipBuildType;
    int mSlotIndex = -1;

    public void Init(ShipBuildType cabin, int slotIndex)
    {
        (mShipBuildType, mSlotIndex) = (cabin, slotIndex);
        EngineHelper.UpdateSprite($"Dialog/CabinBuildDialog/Res/img_chuancang_shouhuo{cabin - ShipBuildType.AnimalHouse + 1}.png", mCabinRewardIcon, isSetNativeSize: false);
        RefreshState();
    }

    public void RefreshState() =>
        SetActive(UserModel.Instance.mShipBuildInfos.GetValueOrDefault(mShipBuildType)?.collectiblesSlotInfos.GetValueOrDefault(mSlotIndex)?.makeStatus == TaskStatus.Completed);

    public void SetActive(bool isShow)
    {
        if (isShow && !mRootObj.ActiveSelf)
        {
            mRootObj.LocalScale = new(0.2f);
            mRootObj.TweenScale(1, 0.35f).With(Ease.OutBack);
        }
        mRootObj.SetActive(isShow);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        Harvest.ReceiveAll();
    }
}
