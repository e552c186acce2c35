/*
 * Turns taps on the bottom bar into dialogs and keeps one tab picture lit. Init draws the locks
 * from the player's unlock state, at creation and again on the three messages subscribed there.
 * ButtonClick checks the lock once more and hands over to Open, which puts the old tab out,
 * remembers the new one in mCurUIName and lights it.
 */
namespace Dragonship.UI.Main;

/// <summary>The bottom bar. The tab that was opened last stays lit.</summary>
public sealed class DownWidget : CustomBehaviour, IMessageHandler
{
    /// <summary>The tabs in the order of <see cref="UIName"/>.</summary>
    Image[] mDownImgs;
    Sprite[] mDownNormalSprites, mDownLightSprites;

    SceneObject mHeroUnlockObj, mTreasureUnlockObj, mMainUIUnlockObj, mShipUnlockObj, mFindLandUnlockObj, mFindLandObj;
    UIName mCurUIName = UIName.ShipRole;

    protected override void OnCreate()
    {
        MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_PASS_LEVEL, this);
        MessageManager.Instance.AddListener(Constant.MSG_UPDATE_PROPS, this);
        MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_EVOLUTION_SHIP, this);
        Init();
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void MessageCallbackHandler(string route, object? msg) => Init();

    public void Init()
    {
        mHeroUnlockObj.SetActive(!GameFunction.IsUnlockCrew(false));
        mTreasureUnlockObj.SetActive(!GameFunction.IsUnlockFunctionCabinBuild(false));
        mMainUIUnlockObj.SetActive(!GameFunction.IsUnlockGun(false));
        mShipUnlockObj.SetActive(!GameFunction.IsUnlockBuild(false));
        var hasCompass = GameFunction.IsUnlockFunctionCompass(false);
        mFindLandUnlockObj.SetActive(!hasCompass);
        mFindLandObj.SetActive(hasCompass);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        // A locked tab fails its "when" test and matches no case, so no dialog opens and the lit
        // tab stays.
        switch (name)
        {
            case "MyHero" when GameFunction.IsUnlockCrew(true): Open(UIName.ShipRole, Constant.MyHerosDialog, new() { ["Type"] = EntryType.Normal }); break;
            case "Treasure" when GameFunction.IsUnlockFunctionCabinBuild(true): Open(UIName.Treasure, Constant.CabinBuildOneDialog); break;
            case "Deck" when GameFunction.IsUnlockGun(true): Open(UIName.Deck, Constant.GunDialog); break;
            case "Cabin" when GameFunction.IsUnlockBuild(true): Open(UIName.Cabin, Constant.BuildShipDialog); break;
            case "Shop" when GameFunction.IsUnlockShop(true): Open(UIName.Shop, Constant.ShopDialog); break;
        }
    }

    void Open(UIName tab, string dialog, Dictionary<string, object>? parameters = null)
    {
        // Must run before mCurUIName changes, because SetNormal finds the picture to put out
        // through that field.
        SetNormal();
        mCurUIName = tab;
        DialogManager.Instance.CreateDialog(dialog, parameters);
        // Tab values count from 1 and the arrays from 0, so a tab of value 3 uses picture 2.
        mDownImgs[(int)tab - 1].Sprite = mDownLightSprites[(int)tab - 1];
    }

    public void SetNormal()
    {
        var index = (int)mCurUIName - 1;
        mDownImgs[index].Sprite = mDownNormalSprites[index];
    }

    /// <summary>
    /// Takes an array index, not a UIName value, and leaves mCurUIName alone. An index outside the
    /// array, such as -1, puts all tabs out.
    /// </summary>
    public void RefreshBtn(int index)
    {
        for (var i = 0; i < mDownImgs.Length; i++) mDownImgs[i].Sprite = i == index ? mDownLightSprites[i] : mDownNormalSprites[i];
    }
}
