namespace Dragonship.UI.Cabins;

/// <summary>Tabs that are one and the same but for their words.</summary>
public sealed class TabWightItems : Component
{
    Image[] mTabBgImgs;
    Sprite mTabBgNormalSprite, mTabBgLightSprite;

    Action<int>? mCallBack;

    public void Init(Action<int> clickCallBack) => mCallBack = clickCallBack;

    public void SetActiveTabs(ICollection<int> tabs)
    {
        for (var i = 0; i < mTabBgImgs.Length; i++) mTabBgImgs[i].Object.SetActive(tabs.Contains(i));
    }

    /// <summary>Shows a tab as the chosen one and calls back.</summary>
    public void RefreshButton(int index)
    {
        for (var i = 0; i < mTabBgImgs.Length; i++) mTabBgImgs[i].Sprite = i == index ? mTabBgLightSprite : mTabBgNormalSprite;
        mCallBack?.Invoke(index);
    }

    [ButtonCall]
    public void ButtonClick(int index)
    {
        AudioManager.Instance.PlaySound("Sound/UI_ClickTab.mp3");
        RefreshButton(index);
    }
}
