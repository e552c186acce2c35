using System.Numerics;

namespace Dragonship.Battle;

public partial class BattleBaseObjectUnit
{
    const float TalkFade = 0.3f, TalkStay = 2.3f, RepeatAfter = 8;

    Sequence? talk;
    SceneObject? talkBubble;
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
        if (talk == null || talkBubble != bubble)
        {
            talk?.Kill();
            (talk, talkBubble) = (ShowAndHide(bubble, BattleUnitConfig.mTalkObjectCanvasGroup), bubble);
        }
        talk.Delay(waitTime).Restart();
    }

    static Sequence ShowAndHide(SceneObject bubble, CanvasGroup? group)
    {
        var talk = new Sequence().Insert(0, bubble.TweenScale(1, TalkFade).With(Ease.OutBack)).Insert(TalkStay, bubble.TweenScale(0, TalkFade));
        return group == null ? talk : talk.Insert(0, group.TweenAlpha(1, TalkFade)).Insert(TalkStay, group.TweenAlpha(0, TalkFade));
    }
}
