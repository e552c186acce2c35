namespace Dragonship.Framework;

/// <summary>Marks a text that would change with the language. The game speaks Chinese only, so the words stay as the template has them.</summary>
public sealed class TranslationTextComponent : Component, IMessageHandler
{
    public void MessageCallbackHandler(string route, object? msg) => UpdateText();

    protected override void OnStart()
    {
        UpdateText();
        MessageManager.Instance.AddListener(Constant.MSG_CHANGE_LANGUAGE, this);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    void UpdateText()
    {
        if (GetComponent<Text>() == null) Log.Warning($"{this}: there is no text on this object");
    }
}
