namespace Dragonship.Sea;

// Whether a fight, a salvage run or another scene may begin now. Whoever wants one asks here before anything is paid.
public partial class BattleManager
{
    /// <summary>A fight is paid for and begins when the cover has closed.</summary>
    bool isFightComing;

    /// <summary>The ship is on its way to a stop, or lies there.</summary>
    public static bool IsStopPending => RunningManager.Instance.mSailRouteInfo is var route && route.eventIndex < route.eventInfos.Count;

    static bool IsStopAhead => IsStopPending && !RunningManager.Instance.mSailRouteInfo.isArrived;

    /// <summary>
    /// The ship just sails along: it neither fights nor fishes against the clock, rushes to no stop that would open at any moment, and the
    /// player is not hauling in his first catch.
    /// </summary>
    public bool IsAtLeisure => !IsHeld && !IsStopAhead && !(mScene.IsAlive() && mScene.IsFirstCatchComing);

    /// <summary>A fight or another scene is asked for: what opened now would lie over it.</summary>
    public bool IsLeaving => isFightComing || SceneHelper.Instance.IsSwitching;

    /// <summary>A fight or a salvage run holds the ship, and only its own end sets sail again.</summary>
    public bool IsHeld => isFightComing || !mIsSail || mIsSalvage;

    /// <summary>
    /// A fight, a salvage run or a small game goes on, which would be lost while nobody looks. The free voyage needs nobody, whatever screen
    /// lies over it.
    /// </summary>
    public bool NeedsPlayer => IsHeld || DialogManager.Instance.IsGameOpen() || Scenes.Current is not ("" or Constant.StartScene or Constant.MainScene);

    /// <summary>Whether this may begin now. If not, the player is told why, unless <paramref name="isShow"/> is off.</summary>
    public bool MayBegin(Venture venture, bool isShow = true)
    {
        var refusal = GetRefusal(venture);
        if (refusal != null && isShow) DialogManager.Instance.AddTipDialog(refusal);
        return refusal == null;
    }

    string? GetRefusal(Venture venture)
    {
        if (IsLeaving || Scenes.Current is not ("" or Constant.MainScene)) return "船已经出发了";
        if (venture == Venture.Retry) return !mIsSail && IsFinished && !HasWon ? null : "现在没有要重打的仗";
        if (!mIsSail) return "这一仗还没打完";
        if (mIsSalvage) return "正在打捞，捞完再去";
        if (mScene.IsAlive() && mScene.IsEvolving) return "新船正在下水，稍等一下";
        if (DialogManager.Instance.IsPaidChoiceOpen()) return DialogManager.ChoiceIsOpen;
        if (venture == Venture.Stop && !RunningManager.Instance.mSailRouteInfo.isArrived) return "船还没到地方";

        // A level may be the last of its sea, and a stop must not be carried into the next.
        return venture != Venture.Level || !IsStopPending ? null : IsStopAhead ? "航行探索中" : "船还靠着岛，先点“继续航行”";
    }

    /// <summary>Clears the screens away and begins a fight that <see cref="MayBegin"/> has allowed.</summary>
    public void BeginFight(BattleChapterData fight)
    {
        DialogManager.Instance.DestroyAllDialog();
        mCurBattleChapterData = fight;
        if (!mScene.IsAlive()) return;
        StopShipAllAct();
        mScene.StartFight(isBoss: true);
    }

    /// <summary>The same behind the cover, where <paramref name="first"/> runs before it.</summary>
    public void BeginFightCovered(BattleChapterData fight, Action? first = null)
    {
        isFightComing = true;
        TransitionScene.Instance.DoMaskOut(() =>
        {
            isFightComing = false;
            first?.Invoke();
            BeginFight(fight);
        });
    }

    /// <summary>Clears the screens away and leaves the sea for the scene of a game, if that may be.</summary>
    public void TryLeaveFor(string scene, Venture venture)
    {
        if (!MayBegin(venture)) return;
        DialogManager.Instance.DestroyAllDialog();
        SceneHelper.Instance.LoadSceneAsync(scene);
    }
}
