using Range = Zu.Combat.Range;

namespace Dragonship.Battle;

/// <summary>A change of one attribute as a skill file describes it: for a while or at once, or a push.</summary>
public sealed class AttributeBuffData
{
    public EffectTargetType mEffectTargetType = EffectTargetType.Self;
    public float mEffectTargetRange;

    /// <summary>An attribute or one of its parts; <see cref="AttributeType.Force"/> is a push.</summary>
    public AttributeType mAttributeType = AttributeType.Attack;

    /// <summary>A change at once counts as a part of this attribute of who causes it, or of the target.</summary>
    public bool mIsSpecialAttributeValue, mIsUseTargetAttributeValue;
    public AttributeType mSpecialAttributeType = AttributeType.Attack;
    public float mAttributeValue;
    public FormulaType mLevelChangeFormulaType;
    public float mLevelChangeValue;

    /// <summary>For a while instead of at once and for good.</summary>
    public bool mIsBuff;

    /// <summary>A unit bears only one with this id.</summary>
    public bool mIsUniqueness;
    public string mUniquenessId = "";

    /// <summary>Seconds; 0 or less is for ever.</summary>
    public float mDuration = -1;
    public bool mIsStackable;
    public int mCanStackableNum = 1;

    /// <summary>Not refused by those who cannot be weakened.</summary>
    public bool mIsBeneficial;

    /// <summary>The push: units a second, the way (-1 = towards what hit, any other number = on along its flight) and seconds.</summary>
    public float mForcePower, mForceDir, mForceDuration;

    /// <summary>What is shown on each target, after how many seconds, how large (0 is 1).</summary>
    public bool mIsHaveEffectRes;
    public SceneObject? mEffectRes;
    public float mEffectResTimer, mEffectResScale;

    // A file may set these; the game does not read them.
    public bool mIsForce;
    public bool mIsFixX, mIsFixY;
    public float mOffsetX, mOffsetY;
    public Range mOffsetXRange, mOffsetYRange;
    public BattleObjectHierarchyType mBattleObjectHierarchyType = BattleObjectHierarchyType.DEFAULT;
    public bool mIsFollowUnit;

    public float GetValue(int level)
    {
        var value = mAttributeValue;
        for (var i = 1; i < level; i++)
        {
            if (mLevelChangeFormulaType == FormulaType.Addition) value += mLevelChangeValue;
            else if (mLevelChangeFormulaType == FormulaType.Multiplication) value *= mLevelChangeValue;
        }
        return value;
    }
}
