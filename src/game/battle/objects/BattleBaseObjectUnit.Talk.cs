using System.Numerics;

namespace Dragonship.Battle;

public partial class BattleBaseObjectUnit
{
    const float TalkFade = 0.3f, TalkStay = 2.3f, RepeatAfter = 8;
    const int LettersInLine = 11;

    /// <summary>Seen from farther away than this, the bubble grows, so that it can still be read.</summary>
    const float ReadableView = 8.5f, BubbleScale = 0.01f;

    Sequence? talk;
    SceneObject? talkBubble;
    string lastLine = "";
    double lastTalk;
    bool isTalkToLeft;

    public bool IsTalking => talk is { IsFinished: false };

    /// <summary>Says a line in the speech bubble, after a while; nobody says the same again at once, and a boss has the word alone.</summary>
    public void Talk(string talkString, float waitTime)
    {
        if (BattleUnitConfig is not { mTalkObject: { } bubble, mTextTalk: { } text }) return;
        if (BattleManager.Instance.mBossData is { IsActive: true } boss && boss != mBaseObjectData) return;
        if (talkString == lastLine && World.Time < lastTalk + RepeatAfter) return;
        (lastLine, lastTalk) = (talkString, World.Time);
        Log.Info($"Talk Talk Talk talkString === {talkString}");
        Write(text, talkString);
        if (BattleUnitConfig.mTalkBaseObject is { } root) root.LocalScale = new(BubbleScale * Math.Max((Camera.Main?.Size ?? 0) / ReadableView, 1));
        if (talk == null || talkBubble != bubble)
        {
            talk?.Kill();
            (talk, talkBubble) = (ShowAndHide(bubble, BattleUnitConfig.mTalkObjectCanvasGroup), bubble);
        }
        talk.Delay(waitTime).Restart();
    }

    /// <summary>Takes the bubble away in the middle of its line.</summary>
    public void Hush()
    {
        talk?.Kill();
        talk = null;
        if (talkBubble != null) talkBubble.LocalScale = default;
    }

    // The bubble opens towards the middle of the screen, away from the buttons at its sides, and its lines are about equally long.
    void Write(Text text, string words)
    {
        isTalkToLeft = mObj.Position.X > 0;
        text.Object.LocalScale = new(isTalkToLeft ? -1 : 1, 1);
        text.Value = words;
        var lines = MathF.Ceiling((float)words.Length / LettersInLine);
        var letters = lines <= 1 ? words.Length : Math.Min(MathF.Ceiling(words.Length / lines) + 2, LettersInLine);
        if (text.Object.Rect is { } rect) rect.Size = rect.Size with { X = (letters + 0.2f) * text.Size };
    }

    static Sequence ShowAndHide(SceneObject bubble, CanvasGroup? group)
    {
        var talk = new Sequence().Insert(0, bubble.TweenScale(1, TalkFade).With(Ease.OutBack)).Insert(TalkStay, bubble.TweenScale(0, TalkFade));
        return group == null ? talk : talk.Insert(0, group.TweenAlpha(1, TalkFade)).Insert(TalkStay, group.TweenAlpha(0, TalkFade));
    }
}
