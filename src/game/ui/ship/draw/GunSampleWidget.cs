namespace Dragonship.UI.Ship;

/// <summary>A gun in the book of all guns. Those that the player does not have yet are locked.</summary>
public sealed class GunSampleWidget : Component, IMessageHandler
{
    Image mGunIcon, mGunQuality, mScoreIDIcon;
    Text mGunName;
    SceneObject mUnlockRoot, mSelctFlag, mGunStage;

    string mGunID = "";
    Action<string>? mCallBack;

    protected override void OnCreate() => MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_REFRESH_GUN_SAMPLE_ITEM_SELECT, this);
    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    /// <summary>One gun was chosen on any of the rows.</summary>
    public void MessageCallbackHandler(string route, object? msg) => mSelctFlag.SetActive(msg is string gunID && gunID == mGunID);

    public void Init(Static_GunType_t gun, Action<string> callBack)
    {
        (mGunID, mCallBack) = (gun.ID, callBack);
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
        if (GameFunction.GetMyGunAptitudeScoreID(mGunID) is > 0 and var aptitude) parameters["newGunAptitude"] = aptitude;
        DialogManager.Instance.CreateDialog(Constant.GunInfoDialog, parameters);
        mCallBack?.Invoke(mGunID);
    }
}
