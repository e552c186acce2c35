namespace Dragonship.Framework;

/// <summary>A row of tabs of which one is chosen. The pictures stand for label and ground of each state.</summary>
public sealed class TabWidgetController : Component
{
    Image[] mButtonBgs = [];
    Image[] mButtonTexts = [];
    Sprite? mNormalSprite, mSelectSprites;
    Sprite[] mTextNormalSprites = [];
    Sprite[] mTextSelectSprites = [];
    Action<int>? mCallBack;

    public void Init(Action<int>? callBack) => mCallBack = callBack;

    [ButtonCall]
    public void ButtonClick(string parameter)
    {
        AudioManager.Instance.PlaySound("Sound/UI_ClickTab.mp3");
        RefreshButton(Utils.IntParseByString(parameter));
    }

    /// <summary>Shows a tab as the chosen one and calls back.</summary>
    public void RefreshButton(int index)
    {
        for (var i = 0; i < mButtonBgs.Length; i++)
        {
            var ground = i == index ? mSelectSprites : mNormalSprite;
            if (ground != null) mButtonBgs[i].Sprite = ground;
            mButtonBgs[i].Color = ground == null ? Color.Clear : Color.White;
            var labels = i == index ? mTextSelectSprites : mTextNormalSprites;
            if (i >= mButtonTexts.Length || i >= labels.Length) continue;
            mButtonTexts[i].Sprite = labels[i];
            mButtonTexts[i].SetNativeSize();
        }
        mCallBack?.Invoke(index);
    }

    public void SetActiveTabs(List<int> tabIndexs)
    {
        for (var i = 0; i < mButtonBgs.Length; i++) mButtonBgs[i].Object.SetActive(tabIndexs.Contains(i));
    }
}
