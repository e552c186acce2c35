/*
 * Shows one facility as a cell with level, icon, red dot and building sign, read afresh from the
 * player's owned facilities. Init ties the cell to a type and a click callback, and Refresh
 * redraws all of it except the selection light, which the owner switches through SetLight.
 * Messages about props or red dots redraw just the two signs through RefreshRed.
 */
namespace Dragonship.UI.Ship;

/// <summary>A facility on deck, in the row to choose from. One that the ship cannot have yet does not show.</summary>
public sealed class BuildItem : Component, IMessageHandler
{
    const float LightTime = 0.2f;

    Image mIcon;
    Text mLvTxt;
    SceneObject mRedObj, mBuildingObj, mLightObj;

    ShipBuildType mShipBuildType;
    bool mIsUnlock;
    /// <summary>
    /// Starts at the largest int so that the first Refresh does not jump: 5 &gt; int.MaxValue is
    /// false, then 5 is stored, and a later 6 &gt; 5 jumps.
    /// </summary>
    int shownLevel = int.MaxValue;
    Action<ShipBuildType>? mClickCallBack;

    static OrderedDictionary<ShipBuildType, ShipBuildInfo> Owned => UserModel.Instance.mShipBuildInfos;

    protected override void OnCreate()
    {
        MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_REFRESH_BUILDITEM_RED, this);
        MessageManager.Instance.AddListener(Constant.MSG_UPDATE_PROPS, this);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void MessageCallbackHandler(string route, object? msg) => RefreshRed();

    public void Init(ShipBuildType type, Action<ShipBuildType> callBack)
    {
        mShipBuildType = type;
        mClickCallBack = callBack;
        Refresh();
    }

    public void Refresh()
    {
        var facility = Owned.GetValueOrDefault(mShipBuildType);
        mIsUnlock = facility != null;
        Object.SetActive(mIsUnlock);
        // A facility that is not owned has no level to draw, and shownLevel stays as it was.
        if (facility == null) return;
        mLvTxt.Value = $"Lv.{facility.buildLevel}/{StaticDataInterface.ShipData.GetShipBuildIsMaxLevel((int)mShipBuildType, UserModel.Instance.mShipStage)}";
        Icons.Show($"CabinOutShipBuild/{facility.GetRow()?.Icon}", mIcon);
        RefreshRed();
        // Compare before storing the new level, or the rise would go unnoticed.
        if (facility.buildLevel > shownLevel) Jump();
        shownLevel = facility.buildLevel;
    }

    // It has just been built higher.
    void Jump()
    {
        Object.LocalScale = new(1.2f);
        Object.TweenScale(1, 0.35f).With(Ease.OutBack);
    }

    public void RefreshRed()
    {
        mBuildingObj.SetActive(Owned.GetValueOrDefault(mShipBuildType)?.buildStatus == TaskStatus.Pending);
        mRedObj.SetActive(GameFunction.ShipBuildCanUpLv(mShipBuildType));
    }

    public void SetLight(bool isShowLight, bool isPlayAnim)
    {
        // A light still growing from an earlier call would go on changing the scale set here.
        mLightObj.KillTweens();
        mLightObj.SetActive(isShowLight);
        mLightObj.LocalScale = new(1);
        if (!isShowLight || !isPlayAnim) return;
        mLightObj.LocalScale = new(0);
        mLightObj.TweenScale(1, LightTime).With(Ease.OutSine);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (mIsUnlock) mClickCallBack?.Invoke(mShipBuildType);
    }
}
