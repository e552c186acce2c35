using Range = Zu.Combat.Range;

namespace Dragonship.Battle;

/// <summary>One enemy that a summoning skill calls, its place measured from the caster.</summary>
public sealed class CommonSummonConfig
{
    public float mDelayTime;
    public string mEnemyId = "gou1";
    public bool mIsFixX = true;
    public float mOffsetX;
    public Range mOffsetXRange;
    public bool mIsFixY = true;
    public float mOffsetY;
    public Range mOffsetYRange;

    // A file may set these; the game does not read them.
    public float mScale = 1;
    public bool mIsAroundOwner = true;
    public bool mIsHavemSummonRes;
    public SceneObject? mSummonRes;
    public float mSummonResDelayTime;
    public bool mIsSamePosBySummon = true;
}
