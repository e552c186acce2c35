/*
 * Holds the start until the player ticks the box and agrees. The callback given as "CallBack"
 * stores the consent and ends the wait in AskConsent, so it runs only from "Agree" with the box
 * ticked.
 */
namespace Dragonship.Platform;

/// <summary>Asks for consent before anything leaves the player's machine.</summary>
public sealed class PrivacyDialog : BaseDialog
{
    SceneObject mObjectSelect;
    bool mIsSelect;
    Action? mCallBack;

    protected override void OnStart() => mCallBack = GetParameter<Action>("CallBack");

    [ButtonCall("Disagree")]
    public void ButtonClick(string param)
    {
        Log.Info("ButtonClick param = " + param);
        AudioManager.Instance.PlayDefaultClickSound();
        switch (param)
        {
            // This case must stand before the plain "Agree", which would otherwise accept without
            // the tick.
            case "Agree" when !mIsSelect: DialogManager.Instance.AddTipDialog("请确认已阅读并同意完整版"); break;
            case "Agree":
                DialogManager.Instance.DestroyDialog(this);
                mCallBack?.Invoke();
                break;
            // Flips the flag and shows the mark in one step, so the two cannot differ.
            case "Select": mObjectSelect.SetActive(mIsSelect = !mIsSelect); break;
            case "Privacy": SDKManager.Instance.OpenPersonalPrivacySettingWindow(); break;
            case "UserProtocol": SDKManager.Instance.OpenUserProtocol(); break;
        }
    }
}
