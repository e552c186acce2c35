using System.Numerics;

namespace Dragonship.Battle;

/// <summary>A change of place that a skill may cause. Kept for fights to come.</summary>
public sealed class BattleTranslocateData
{
    public EffectTargetType mEffectTargetType = EffectTargetType.Self;
    public float mEffectTargetRange;
    public AttributeType mAttributeType = AttributeType.Attack;
    public Vector3 mPos;
    public int mTakeEffectType;
    public bool mIsAlreadyTakeEffect;
}
