using System.Numerics;

namespace Dragonship.Battle;

public partial class BattleBaseObjectUnit
{
    const float TalkFade = 0.3f, TalkStay = 2.3f, RepeatAfter = 8;

    Sequence? talk;
    string lastLine = "";
    double lastTalk;

    /// <summary>Says a line in the speech bubble, after a while; nobody says the same again at once.</summary>
    public void Talk(string talkString, float waitTime)
    {
        if (BattleUnitConfig is not { mTalkObject: { } bubble, mTextTalk: { } text }) return;
        if (talkString == lastLine && World.Time < lastTalk + RepeatAfter) return;
        (lastLine, lastTalk) = (talkString, World.Time);
        Log.Info($"Talk Talk Talk talkString === {talkString}");
        text.Value = talkString;
        talk?.Kill();
        talk = new Sequence()
            .Insert(waitTime, bubble.TweenScale(1, TalkFade).With(Ease.OutBack))
            .Insert(waitTime + TalkStay, bubble.TweenScale(0, TalkFade));
        if (BattleUnitConfig.mTalkObjectCanvasGroup is not { } group) return;
        talk.Insert(waitTime, group.TweenAlpha(1, TalkFade)).Insert(waitTime + TalkStay, group.TweenAlpha(0, TalkFade));
    }
}
