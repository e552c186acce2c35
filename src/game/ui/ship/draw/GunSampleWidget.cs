/*
 * Shows one gun and keeps its selection mark in step with the other widgets through a broadcast.
 * Init binds it to a gun and a callback; a click opens the info dialog and then invokes that
 * callback. The callback from GunTechnologyItem emits the selection message, which returns to the
 * handler here and switches the mark on or off by comparing ids. Listening lasts from creation to
 * destruction.
 */
namespace Dragonship.UI.Ship;

/// <summary>A gun in the book of all guns. Those that the player does not have yet are locked.</summary>
public sealed class GunSampleWidget : Component, IMessageHandler
{
    Image mGunIcon, mGunQuality, mScoreIDIcon;
    Text mGunName;
    SceneObject mUnlockRoot, mSelctFlag, mGunStage;

    string mGunID = "";
    int mAptitudeValue = -1;
    Action<string>? mCallBack;

    Static_GunType_t? mGunData => StaticDataInterface.GunType.GetGunTypeData(mGunID);

    protected override void OnCreate() => MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_REFRESH_GUN_SAMPLE_ITEM_SELECT, this);
    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    /// <summary>One gun was chosen on any of the rows.</summary>
    public void MessageCallbackHandler(string route, object? msg) => mSelctFlag.SetActive(msg is string gunID && gunID == mGunID);

    public void Init(string gunId, Action<string> callBack)
    {
        (mGunID, mCallBack) = (gunId, callBack);
        if (mGunData is not { } gun) return;
        mAptitudeValue = GameFunction.GetMyGunAptitudeScoreID(gunId);
        mGunName.Value = gun.Name;
        GunPictures.ShowGun(gun, mGunQuality, mGunIcon, mScoreIDIcon);
        mGunStage.SetActive(gun.GunKind == (int)GunKindType.Special);
        mUnlockRoot.SetActive(GameFunction.JudgeGunIsNew(gun.ID));
    }

    [ButtonCall]
    public void ButtonOnclick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        var parameters = new Dictionary<string, object> { ["gunID"] = mGunID };
        // Without an aptitude above 0 the key is left out, and GunInfoDialog then shows the gun at
        // its MaxAptitude.
        if (mAptitudeValue > 0) parameters["newGunAptitude"] = mAptitudeValue;
        DialogManager.Instance.ReplaceDialog(Constant.GunInfoDialog, parameters);
        mCallBack?.Invoke(mGunID);
    }
}
