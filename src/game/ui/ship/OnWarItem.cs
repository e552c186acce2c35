/*
 * Keeps a place in one of three states, all held in one number: a crew member's UID, or a mark for
 * free or locked. UpdateInfo looks the UID up and falls back to free; each change of state goes
 * through Show, which stores the number and switches the pictures to match. A level-up message
 * rewrites only the level text.
 */
namespace Dragonship.UI.Ship;

/// <summary>The place of a gunner beside a gun: taken, free or locked.</summary>
public sealed class OnWarItem : Component, IMessageHandler
{
    /// <summary>
    /// These share a field with real UIDs, so neither may belong to a crew member.
    /// </summary>
    const long Free = -1, Locked = 0;

    Image mHeroIcon, mQualityBg, mItemAddImg, mItemLockImg, mItemChangeImg, mMask, mItemLv;
    Text mItemLvTxt;
    string mQualityName = "img_main_jinengdi";

    long mGunnerUID = Free;

    protected override void OnCreate() => MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_UPHEROLV, this);
    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void MessageCallbackHandler(string route, object? msg) => UpdateOnWarHero(mGunnerUID);

    /// <summary>
    /// A locked place comes out free here, as 0 finds no hero, so UpdateUnLockInfo has to follow.
    /// </summary>
    public void Init() => UpdateInfo(mGunnerUID);
    public void GunUIDCallBack(long BackGunUID) => UpdateInfo(BackGunUID);

    /// <summary>Shows one of the crew; the place is free when the player has no such.</summary>
    public void UpdateInfo(long heroUID)
    {
        if (!UserModel.Instance.mMyHeroInfos.TryGetValue(heroUID, out var hero) || StaticDataInterface.Hero.GetData(hero.heroID) is not { } row)
        {
            UpdataNoInfo();
            return;
        }
        // Must precede UpdateOnWarHero, which writes the level only for the UID stored here.
        Show(heroUID, mHeroIcon, mItemChangeImg, mMask, mItemLv);
        Icons.Show($"QualityImages/{mQualityName}{row.Quality}", mQualityBg);
        Icons.Show("HeroIcon/" + row.Icon, mHeroIcon);
        UpdateOnWarHero(heroUID);
    }

    public void UpdataNoInfo() => Show(Free, mItemAddImg);
    public void UpdateUnLockInfo() => Show(Locked, mMask, mItemLockImg);

    /// <summary>Writes the level anew, if this is who stands here.</summary>
    public void UpdateOnWarHero(long UpdateHeroUID)
    {
        if (UpdateHeroUID == mGunnerUID && UserModel.Instance.mMyHeroInfos.TryGetValue(mGunnerUID, out var hero)) mItemLvTxt.Value = $"Lv.{hero.level}";
    }

    public static void IsOpenImg(Image image, bool isOpen) => image.Object.SetActive(isOpen);

    void Show(long gunnerUID, params Image[] shown)
    {
        mGunnerUID = gunnerUID;
        IsOpenImg(mQualityBg, gunnerUID is not (Free or Locked));
        // Pictures not passed in are switched off, so none stays from the former state.
        foreach (var image in new[] { mHeroIcon, mItemAddImg, mItemLockImg, mItemChangeImg, mMask, mItemLv }) IsOpenImg(image, shown.Contains(image));
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        // At stage 2 the tip names the ship of stage 3; without such a row there is only the
        // sound.
        if (mGunnerUID == Locked && StaticDataInterface.ShipData.GetShipData(UserModel.Instance.mShipStage + 1) is { } ship)
            DialogManager.Instance.AddTipDialog($"船只类型达到{ship.Name}解锁");
    }
}
