namespace Dragonship.Platform;

/// <summary>Asks for the legal name and the identity number. The publisher checks them and says when the dialog may go.</summary>
public sealed class CertificationDialog : BaseDialog, IMessageHandler
{
    InputField mNameInputField, mPeopelUidInputField;
    Action<string, string>? mCallBack;

    protected override void OnCreate() => MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_CLOSE_CERTIFICATION_DIALOG, this);
    protected override void OnStart() => mCallBack = GetParameter<Action<string, string>>("CallBack");
    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void MessageCallbackHandler(string route, object? msg) => DialogManager.Instance.DestroyDialog(this);

    [ButtonCall]
    public void ButtonClick(string param)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (param == "Confirm") mCallBack?.Invoke(mNameInputField.Value, mPeopelUidInputField.Value);
    }
}
