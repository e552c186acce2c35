using System.Numerics;

namespace Dragonship.Sea;

// What a crew member does when there is nothing to do.
public sealed partial class BattleCrewObjectData
{
    const float DeckLeft = -1.4f, DeckRight = 1.4f, DeckBottom = -0.3f, DeckTop = 1;
    const float BackRow = 0.7f, FrontRow = -0.15f;
    const float PauseLength = 3, TalkInterval = 30;
    const int FloaterTip = 8;

    /// <summary>Two who are nearer than the first stand in each other; with the second, each has room.</summary>
    const float Touch = 0.4f, Elbow = 0.75f;

    /// <summary>So many places it looks at; on a full deck the freest of them must do.</summary>
    const int Looks = 12;

    float mTalkTimer, mRestTimer, mTalkIntervalTimer;
    bool mIsAlreadyRest;
    Action? finishSaunter;

    void StartIdling()
    {
        if (Manager.mIsSail)
        {
            var mood = RandomHelper.RandomRange(0, 100);
            if (mTalkIntervalTimer == 0 && mood <= 30 && HasRoomToTalk())
            {
                StartTalk();
                return;
            }
            if (mood <= 19 && !mIsAlreadyRest)
            {
                StartRest();
                return;
            }
            if (mood <= 19) mIsAlreadyRest = false;
        }
        StartSaunter();
    }

    static bool IsGlad => Manager is { HasWon: true, mIsSail: false };

    /// <summary>
    /// The fight is won: everybody drops what he has and runs to a place of his own, or those who loaded the same gun would cheer as one. Two rows
    /// take turns, so that nobody stands before a face.
    /// </summary>
    public static void GatherToCheer()
    {
        Manager.EndAllCrewAct();
        var crew = Manager.GetCrewData().FindAll(static one => one.IsActive);
        crew.Sort(static (one, other) => one.Pos.X.CompareTo(other.Pos.X)); // then no way is long
        for (var i = 0; i < crew.Count; i++)
        {
            var one = crew[i];
            var x = DeckLeft + (DeckRight - DeckLeft) * (i + 0.5f) / crew.Count;
            one.Goto(new(x, i % 2 == 0 ? BackRow : FrontRow, 0), () => one.Wait(0));
        }
    }

    void Cheer()
    {
        BattleBaseObjectUnit?.SetCommonTrigger("Cheer");
        mWaitTimer = RandomHelper.RandomRange(0.8f, 1.3f);
    }

    /// <summary>Strolls to a place on deck; with -1, -1 to any.</summary>
    public void StartSaunter(float tx = -1, float ty = -1)
    {
        mCurCrewActionType = CrewActionType.Saunter;
        WalkTo(tx == -1 && ty == -1 ? FindPlace() : new(tx, ty, 0), false, finishSaunter ??= FinishSaunter);
    }

    /// <summary>Any place on deck, but one where nobody else is or goes to.</summary>
    Vector3 FindPlace()
    {
        var right = Manager.mIsVideoMode ? 0 : DeckRight;
        var (best, most) = (Pos, -1f);
        for (var i = 0; i < Looks && most < Elbow; i++)
        {
            var place = new Vector3(RandomHelper.RandomRange(DeckLeft, right), RandomHelper.RandomRange(DeckBottom, DeckTop), 0);
            var room = GetRoom(place);
            if (room > most) (best, most) = (place, room);
        }
        return best;
    }

    /// <summary>How far the others are from a place, or will be when they have arrived.</summary>
    float GetRoom(Vector3 place)
    {
        var room = float.MaxValue;
        foreach (var one in Manager.mBattleObjectList)
            if (one is BattleCrewObjectData { IsActive: true } other && other != this)
                room = Math.Min(room, GameFunction.getDistanceByPoint(place, other.mCrewUnitState == CrewUnitState.LINE_MOVE ? other.mLineMoveMsg[^1] : other.Pos));
        return room;
    }

    void FinishSaunter() => Wait(RandomHelper.RandomRange(2f, 4));

    void StartTalk()
    {
        BattleBaseObjectUnit?.SetCommonTrigger("Victory");
        mCurCrewActionType = CrewActionType.Talk;
        mTalkTimer = 0;
        BattleBaseObjectUnit?.Talk(GetCurTalkString(), 0);
    }

    void StartRest()
    {
        BattleBaseObjectUnit?.SetCommonTrigger("Rest");
        mCurCrewActionType = CrewActionType.Rest;
        mRestTimer = 0;
        if (mTalkIntervalTimer > 0 || !HasRoomToTalk()) return;
        BattleBaseObjectUnit?.Talk(GetRestTalkString(), 0);
        mTalkIntervalTimer = TalkInterval;
    }

    void UpdateTalk(float time)
    {
        if (mCurCrewActionType != CrewActionType.Talk) mTalkIntervalTimer = Math.Max(mTalkIntervalTimer - time, 0);
        else if ((mTalkTimer += time) >= PauseLength) EndTalk();
    }

    public void EndTalk()
    {
        mTalkIntervalTimer = TalkInterval;
        Breathe();
    }

    void UpdateRest(float time)
    {
        if (mCurCrewActionType == CrewActionType.Rest && (mRestTimer += time) >= PauseLength) EndRest();
    }

    public void EndRest()
    {
        mIsAlreadyRest = true;
        Breathe();
    }

    /// <summary>The deck is too small for two bubbles, at a stop it lies behind the panel and the buttons, and the tutorial may point at something there.</summary>
    static bool HasRoomToTalk()
    {
        if (RunningManager.Instance.mSailRouteInfo.isArrived || Outside.IsGuiding?.Invoke() == true) return false;
        foreach (var one in Manager.mBattleObjectList)
            if (one is BattleCrewObjectData { BattleBaseObjectUnit.IsTalking: true }) return false;
        return true;
    }

    void Breathe() => Wait(RandomHelper.RandomRange(0, 0.2f));

    void Wait(float seconds)
    {
        mWaitTimer = seconds;
        mCurCrewActionType = CrewActionType.Nothing;
    }

    public string GetCurTalkString()
    {
        var lines = Utils.ParseStrings(Card?.Talk);
        if (Manager.IsNeedTipsClickFloater() && StaticDataInterface.Tips.GetTips(FloaterTip) is { } tip) lines.Add(tip.Des);
        return RandomHelper.RandomItem(lines) ?? "";
    }

    public string GetRestTalkString() => RandomHelper.RandomItem(Utils.ParseStrings(Card?.RestTalk)) ?? "";

    /// <summary>Tells what sort of person this is.</summary>
    Static_HeroCard_t? Card =>
        UserModel.Instance.mMyHeroInfos.GetValueOrDefault(mUid) is { } hero && StaticDataInterface.Hero.GetData(hero.heroID) is { } row
            ? StaticDataInterface.HeroCard.GetHeroCardDataByHeroType(row.HeroTypeID)
            : null;
}
