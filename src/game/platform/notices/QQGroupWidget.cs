/*
 * Shows the group's number and, on a click, copies it and passes it with its key to
 * PlatformHelper. With QQEnable off, OnCreate hides the object and returns before number and key
 * are read, so both stay empty.
 */
namespace Dragonship.Platform;

/// <summary>Leads to the group where the players talk.</summary>
public sealed class QQGroupWidget : Component
{
    Text mQQNum;
    string mQQRealNum = "", mQQRealKey = "";

    protected override void OnCreate()
    {
        Object.SetActive(GameSettings.Instance.QQEnable);
        if (!GameSettings.Instance.QQEnable) return;
        (mQQRealNum, mQQRealKey) = (NetConfigManager.Instance.GetQQNum(), NetConfigManager.Instance.GetQQKey());
        mQQNum.Value = mQQRealNum;
    }

    [ButtonCall]
    public void AddGroup()
    {
        DialogManager.Instance.AddTipDialog("QQ群已复制");
        PlatformHelper.CopyText(mQQRealNum);
        PlatformHelper.AddQQClub(mQQRealNum, mQQRealKey);
    }
}
