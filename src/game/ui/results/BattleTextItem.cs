namespace Dragonship.UI.Results;

/// <summary>A line of a list that answers taps with its data.</summary>
public sealed class BattleTextItem : Component
{
    Text mText;
    Dictionary<string, string> mData = [];
    Action<Dictionary<string, string>>? mCallBack;

    public void Init(Dictionary<string, string> data, Action<Dictionary<string, string>> callBack)
    {
        (mData, mCallBack) = (data, callBack);
        mText.Value = data.GetValueOrDefault("Name", "");
    }

    [ButtonCall]
    public void ButtonClick() => mCallBack?.Invoke(mData);
}
