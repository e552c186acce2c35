/*
 * Holds the steps of the start that InitSDK waits for: consent, real name and test group. Each
 * coroutine first looks for a stored answer in PlayerPrefsEx; without a sufficient one it opens a
 * dialog or sends a request, then idles until a callback sets its flag. Login comes after the real
 * name, so a player who is refused there gets no further.
 */
using System.Collections;
using VornSDK_Core;

namespace Dragonship.Platform;

// What the publisher wants to know about the player: consent, real name and test group.
public sealed partial class SDKInterfaceVorn
{
    const string ConsentKey = "IsPrivacy", VerifiedKey = "IsRealName", NameKey = "RealName", NumberKey = "RealIdCard", GroupKey = "UserGroup";
    const int VerifiedAdult = 1, VerifiedMinor = 2;
    const int AdultAge = 18;

    // Seconds to wait for the test group.
    const int GroupPatience = 5;

    bool mIsPrivacySuccess, mIsRealNameSuccess, isABTestFinished;
    int mABTestTimer;

    // ---- consent

    IEnumerator AskConsent()
    {
        // Only a stored 1 skips the dialog; Privacy writes it, so consent is asked for once per
        // set of preferences.
        if (PlayerPrefsEx.GetInt(ConsentKey) == 1) yield break;
        DialogManager.Instance.CreateDialog(Constant.PrivacyDialog, new() { ["CallBack"] = (Action)Privacy });
        while (!mIsPrivacySuccess) yield return null;
    }

    public void Privacy()
    {
        PlayerPrefsEx.SetInt(ConsentKey, 1);
        mIsPrivacySuccess = true;
    }

    // ---- real name

    IEnumerator AskRealName()
    {
        // An adult passes on the stored mark alone. A minor is checked anew at each start, since
        // the permission to play may differ from one start to the next.
        var verified = PlayerPrefsEx.GetInt(VerifiedKey);
        Log.Info("IsRealName:" + verified);
        if (verified == VerifiedAdult) yield break;
        // Open gives an empty text when the key has changed or the stored value is unreadable; the
        // player then has to type both again.
        var (name, number) = (IdentitySafe.Open(PlayerPrefsEx.GetString(NameKey)), IdentitySafe.Open(PlayerPrefsEx.GetString(NumberKey)));
        if (verified == VerifiedMinor && name.Length > 0 && number.Length > 0) RealName(name, number);
        else OpenCertification();
        while (!mIsRealNameSuccess) yield return null;
    }

    /// <summary>
    /// Serves both the silent check of a remembered minor and the dialog's "Confirm". The dialog
    /// stays open during the request and goes only on the close message, so a refused or failed try
    /// can be repeated in it.
    /// </summary>
    public void RealName(string realName, string realIdCard) => VornAuth.instance.checkRealName(new()
    {
        realName_appid = Settings.RealNameAppId,
        user_name = realName,
        user_idCard = realIdCard,
        success = player =>
        {
            // Stored even when play is refused, because the identity was verified all the same: a
            // minor turned away now is checked without typing at the next start.
            Remember(realName, realIdCard, player.age);
            if (player.isCanPlay)
            {
                mIsRealNameSuccess = true;
                DialogManager.Instance.AddTipDialog("认证成功");
                MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_CLOSE_CERTIFICATION_DIALOG);
            }
            else
            {
                DialogManager.Instance.AddTipDialog("按照规定不允许进入游戏");
                OpenCertification();
            }
            if (player.age >= AdultAge) DataAnalyticsManager.RealName();
        },
        fail = error =>
        {
            // The reason may quote the name and the number.
            Log.Warning("vorn 实名失败:" + error.errCode);
            TipComponent.GetInstance().AddPrivateTip(error.errMsg);
            OpenCertification();
        },
    });

    /// <summary>Only who is checked at every start has to be remembered by name.</summary>
    static void Remember(string name, string number, int age)
    {
        // Age 17 gives VerifiedMinor with sealed name and number, 18 gives VerifiedAdult and
        // clears both.
        var isMinor = age < AdultAge;
        PlayerPrefsEx.SetInt(VerifiedKey, isMinor ? VerifiedMinor : VerifiedAdult);
        PlayerPrefsEx.SetString(NameKey, isMinor ? IdentitySafe.Seal(name) : "");
        PlayerPrefsEx.SetString(NumberKey, isMinor ? IdentitySafe.Seal(number) : "");
    }

    /// <summary>
    /// After a failed try the dialog may still be open; the check keeps a second one from being
    /// laid over it.
    /// </summary>
    void OpenCertification()
    {
        if (!DialogManager.Instance.IsDialogExist(Constant.CertificationDialog))
            DialogManager.Instance.CreateDialog(Constant.CertificationDialog, new() { ["CallBack"] = (Action<string, string>)RealName });
    }

    // ---- test group

    IEnumerator AssignUserGroup()
    {
        // A stored group from 1 to 3 is final and needs no request. Anything else, such as 0,
        // counts as not yet assigned.
        if (PlayerPrefsEx.GetInt(GroupKey) is >= 1 and <= 3 and var stored)
        {
            SetUserGroup(stored);
            yield break;
        }
        NetAPI.LoadABTest(false, ABTest);
        while (!isABTestFinished)
        {
            // Passes one to four each wait a second; the fifth answers "default" itself, which
            // sets the flag and ends the loop.
            if (++mABTestTimer == GroupPatience) ABTest("default");
            else yield return Wait.Seconds(1);
        }
    }

    /// <summary>An answer that comes too late counts from the next start on: by now the tables of another group are loaded.</summary>
    public void ABTest(string id)
    {
        // "default" and unknown names fall to group 1.
        var group = id switch { "group_1" => 2, "group_2" => 3, _ => 1 };
        PlayerPrefsEx.SetInt(GroupKey, group);
        if (!isABTestFinished) SetUserGroup(group);
        isABTestFinished = true;
    }

    /// <summary>
    /// Group 2 becomes letter B with the tables of Test_1, group 3 letter C with Test_2, and any
    /// other number A with the default tables.
    /// </summary>
    public static void SetUserGroup(int id)
    {
        RunningManager.Instance.UserGroup = id;
        var (letter, tables) = id switch { 2 => ("B", ABTestGroup.Test_1), 3 => ("C", ABTestGroup.Test_2), _ => ("A", ABTestGroup.Default) };
        Log.Info("进行用户分组" + letter);
        Analytics?.SetCommon("user_group", "分组" + letter);
        ABTestManager.Instance.SetTestGroup(tables);
    }
}
