/*
 * Carries out the buttons of the hero panel: browsing, levels, stars and duty. ButtonClick sends
 * each button's name to its method, which asks ApiHelper and goes on only when the answer is Done.
 * After a success the panel redraws itself, calls mWarRefreshMsgCallBack so that the crew dialog
 * follows, and emits messages for other listeners. All of it acts on mHeroUid, which
 * RefreshHeroMsg sets.
 */
namespace Dragonship.UI.Crew;

// What the player does with the one whom the panel shows.
public sealed partial class UpMsg
{
    const float EffectScale = 1.5f;

    /// <summary>
    /// Closing works for everybody, while the other buttons need a hero that the player has. That
    /// check also keeps the remainders below from an empty list, as an owned hero normally stands
    /// in it.
    /// </summary>
    [ButtonCall]
    public void ButtonClick(string param)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        var count = mHeroStaticDataList.Count;
        // Without friends the index already belongs to the roster and goes back unchanged; a
        // remainder by 0 would throw.
        if (param == "CloseBtn") mCloseCallBack?.Invoke(count > 0 ? mChildSelectIndex % count : mChildSelectIndex);
        else if (!mIsUnlockHero) Tip("未解锁");
        else
        {
            switch (param)
            {
                // Adding count before taking 1 away keeps the number from going negative: with 5
                // heroes, place 0 leads to 4. To the right, 4 leads to 0.
                case "LeftBtn": RefreshHeroMsg((mChildSelectIndex % count + count - 1) % count); break;
                case "RightBtn": RefreshHeroMsg((mChildSelectIndex + 1) % count); break;
                case "UpLv": UpLevel(); break;
                case "UpStar" or "MaxStar":
                    // The cast is needed because the dictionary holds objects, and a bare method
                    // name has to become a delegate first.
                    DialogManager.Instance.CreateDialog(Constant.HeroUpStarDialog, new() { ["heroUid"] = mHeroUid, ["upStarCallBack"] = (Action)UpHeroStarCallBack });
                    break;
                case "UpOnWarBtn": GoToWork(); break;
                case "DownWarBtn": LeaveWork(); break;
            }
        }
    }

    static void Tip(string text) => DialogManager.Instance.AddTipDialog(text);
    static void Emit(string route, object? msg = null) => MessageManager.Instance.EmitMessage(route, msg);

    // ---- learning

    void UpLevel()
    {
        // Looks the hero up anew, since its present level decides. At the last level no request is
        // sent.
        if (!Player.mMyHeroInfos.TryGetValue(mHeroUid, out var hero)) Tip("未解锁");
        else if (hero.level >= Levels.GetMaxLv()) Tip("达到最大级");
        else
        {
            ApiHelper.UpLevelHero(mHeroUid, code =>
            {
                if (code != ApiHelper.Done) return;
                AudioManager.Instance.PlaySound("Sound/LevelUp.mp3");
                PlayEffect();
                mHeroUISkeletonCtr.Cheer();
                OnLevelGained("升级成功");
            });
        }
    }

    /// <summary>
    /// Shared by the normal and the debug way up, so both inform the same listeners. The texts are
    /// redrawn before they jump and so show the new numbers.
    /// </summary>
    void OnLevelGained(string tip)
    {
        Tip(tip);
        Emit(Constant.MSG_NOTIFY_UPHEROLV);
        mWarRefreshMsgCallBack?.Invoke();
        Emit(Constant.MSG_NOTIFY_CHANGE_HERO_ABILITY, mHeroUid);
        RefreshHeroMsg();
        Jump(mLvTxt);
        Jump(mPinFenTxt);
    }

    static void Jump(Text text)
    {
        // Stops a jump that is still running; two tweens on one text would pull its scale both
        // ways.
        text.Object.KillTweens();
        text.Object.LocalScale = new(1.2f);
        text.Object.TweenScale(1, 0.3f).With(Ease.OutBack);
    }

    /// <summary>Quick levels shine over one another.</summary>
    void PlayEffect()
    {
        // A figure that is switched off is free for use. A new one is made only while all others
        // still play, so the list grows to the largest number seen at once.
        var effect = mUpLvSkeletonGs.Find(one => !one.Object.ActiveSelf);
        if (effect == null)
        {
            var made = mUpLvSkeletonGPrefab.Instantiate(mUpSkeleGParent);
            made.LocalScale = new(EffectScale);
            mUpLvSkeletonGs.Add(effect = made.GetComponent<Figure>()!);
        }
        effect.Object.SetActive(true);
        effect.Play("animation", loop: false);
        // Switching it off at the end is what gives it back for the next level.
        effect.OnceCompleted(() => effect.Object.SetActive(false));
    }

    void UpHeroStarCallBack()
    {
        // mID stays the first star; the refresh finds the hero by its type and so picks up the new
        // star.
        RefreshHeroMsg();
        mWarRefreshMsgCallBack?.Invoke();
        Emit(Constant.MSG_NOTIFY_UPHEROSTAR);
        Emit(Constant.MSG_NOTIFY_CHANGE_HERO_ABILITY, mHeroUid);
    }

    /// <summary>Raises the level as far as it goes now; only with the debug tool.</summary>
    [ButtonCall]
    public void GMButtonClick(string parameter)
    {
        if (!GameSettings.Instance.GM_TOOL_ENBALE || parameter != "GMUpLevelHeroMaxLevel") return;
        // Repeats until an answer other than Done. This needs UpLevelHero to answer before it
        // returns, because code is reset only by that answer.
        for (var code = ApiHelper.Done; code == ApiHelper.Done;) ApiHelper.UpLevelHero(mHeroUid, answer => code = answer);
        OnLevelGained("GM升到最大等级");
    }

    // ---- duty

    void GoToWork()
    {
        // None means that the screen was opened for the deck, which has its own place value and
        // its own count of open slots.
        var isDeck = mShipBuildType == ShipBuildType.None;
        var place = isDeck ? ShipBuildType.Deck : mShipBuildType;
        var room = isDeck ? HeroUpOnWarItem.GetOpenCount() : CabinHeroOnWarItem.GetOpenCount(place);
        // Checked before the request: with 3 open slots and 3 at work, only the tip appears.
        if (GameFunction.GetShipBuildOnWarHeroUIDs(place).Count >= room)
        {
            Tip("达到最大上阵数量");
            return;
        }
        ApiHelper.ShipBuildOnWarHero(place, mHeroUid, code =>
        {
            if (code != ApiHelper.Done) return;
            OnDutyChanged("上阵成功");
            // The deck and the cabins have different messages with different contents, so
            // listeners of one don't hear the other.
            if (isDeck) NotifyDeck(mHeroUid);
            else Emit(Constant.MSG_NOTIFY_UPHEROUID_CABINSHIPBUILD, new Dictionary<string, object> { ["heroUid"] = mHeroUid, ["shipBuildType"] = place });
        });
    }

    void LeaveWork()
    {
        // Asked before the request, because after a success the hero is gone from the deck's list.
        // It looks at where the hero really works, not at the place the screen was opened for.
        var isOnDeck = GameFunction.GetShipBuildOnWarHeroUIDs(ShipBuildType.Deck).Contains(mHeroUid);
        ApiHelper.ShipBuildOffWarHero(mHeroUid, code =>
        {
            if (code != ApiHelper.Done) return;
            OnDutyChanged("下阵成功");
            if (isOnDeck) NotifyDeck(0);
            else Emit(Constant.MSG_NOTIFY_DOWNHEROUID_CABINSHIPBUILD, mHeroUid);
        });
    }

    /// <summary>
    /// The panel's own buttons change first, then the crew dialog redraws its slots and counts.
    /// </summary>
    void OnDutyChanged(string tip)
    {
        Tip(tip);
        RefreshOnWarState(mHeroUid);
        mWarRefreshMsgCallBack?.Invoke();
    }

    /// <summary>
    /// CurUid is the one who takes the place, 0 when it becomes empty; ChangeUid is the hero who
    /// came or went.
    /// </summary>
    void NotifyDeck(long uid) => Emit(Constant.MSG_NOTIFY_CHANGE_SHIP_CREW, new Dictionary<string, object> { ["CurUid"] = uid, ["ChangeUid"] = mHeroUid, ["HeroJobType"] = HeroJobType.None });
}
