namespace Dragonship.Battle;

/// <summary>A casting that can show an effect on the caster.</summary>
public abstract class ShownCastConfig : CastConfig
{
    public bool mIsHaveSelfEffect;
    public SceneObject? mSelfEffectRes;
    public float mSelfEffectTime;
    public bool mIsSameEffectDirWithCreater;

    /// <summary>Shows the second effect when the caster's target is below it.</summary>
    public bool mIsChangeResWithY;
    public SceneObject? mSelfEffectResDown;
}
