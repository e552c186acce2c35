namespace Dragonship.UI.Cabins;

/// <summary>Tabs that are one and the same but for their words.</summary>
public sealed class TabWightItems : Component
{
    Image[] mTabBgImgs;
    Sprite mTabBgNormalSprite, mTabBgLightSprite;

    /// <summary>Words that change their colours with their tab.</summary>
    Text[] mTabTxts = [];
    Color mTabTxtNormalColor32, mTabTxtLightColor32, mTabTxtOutlineNormalColor32, mTabTxtOutlineLightColor32;

    Action<int>? mCallBack;

    /// <summary>Begins with the first tab.</summary>
    public void Init(Action<int> clickCallBack)
    {
        InitNoSetDefault(clickCallBack);
        RefreshButton(0);
    }

    public void InitNoSetDefault(Action<int> clickCallBack) => mCallBack = clickCallBack;

    public void SetActiveTabs(ICollection<int> tabs)
    {
        for (var i = 0; i < mTabBgImgs.Length; i++) mTabBgImgs[i].Object.SetActive(tabs.Contains(i));
    }

    /// <summary>Shows a tab as the chosen one and calls back.</summary>
    public void RefreshButton(int index)
    {
        for (var i = 0; i < mTabBgImgs.Length; i++) mTabBgImgs[i].Sprite = i == index ? mTabBgLightSprite : mTabBgNormalSprite;
        for (var i = 0; i < mTabTxts.Length; i++)
            (mTabTxts[i].Color, mTabTxts[i].OutlineColor) = i == index ? (mTabTxtLightColor32, mTabTxtOutlineLightColor32) : (mTabTxtNormalColor32, mTabTxtOutlineNormalColor32);
        mCallBack?.Invoke(index);
    }

    [ButtonCall]
    public void ButtonClick(int index)
    {
        AudioManager.Instance.PlaySound("Sound/UI_ClickTab.mp3");
        RefreshButton(index);
    }
}
