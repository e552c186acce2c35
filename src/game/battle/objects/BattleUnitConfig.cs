using System.Numerics;

namespace Dragonship.Battle;

/// <summary>What a template tells of a battle object: its body, its bar of hit points, its speech bubble, its markers.</summary>
public sealed class BattleUnitConfig : CustomBehaviour
{
    public BattleBodyType mBattleBodyType = BattleBodyType.Point;
    public Vector3 mBodyCenterPos;
    public float mBodyRange = 1, mBodyWidth = 1, mBodyHeight = 1;

    public bool mNeedPaintHp = true;
    public Vector2 mHpBarPaintPos;
    public SceneObject? mHpBarObject;

    /// <summary>Fades what the bar has besides its three pictures.</summary>
    public CanvasGroup? mHpBarObjectCanvasGroup;

    /// <summary>The bar's ground, the hit points, and the value that follows them.</summary>
    public SpriteRenderer? mSpriteHpBarBack, mSpriteHpBarValue1, mSpriteHpBarValue2;

    public SceneObject? mTalkBaseObject, mTalkObject;
    public CanvasGroup? mTalkObjectCanvasGroup;
    public Text? mTextTalk;

    /// <summary>The figure whose slots the game changes, and others that change with it.</summary>
    public Figure? mSkeletonMecanim;
    public List<Figure> mSkeletonMecanimList = [];

    /// <summary>Animators that hear all that the first one hears.</summary>
    public List<Animator> mAnimatorList = [];

    /// <summary>How white it flashes when it is hit, 0 to 1. What is large needs less.</summary>
    public float mHitFlash = 0.15f;

    /// <summary>What is seen where it turns up and where it goes down.</summary>
    public SceneObject? mAppearEffect, mDeadEffect;
    public float mEffectScale = 1;

    /// <summary>The markers of what there is to do here.</summary>
    public ShipEventComponent? mShipEventComponent;
    public List<ShipEventComponent> mShipEventComponentList = [];

    public BattleBodyType BattleBodyType => mBattleBodyType;
    public Vector3 BodyCenterPos => mBodyCenterPos;
    public float BodyRange => mBodyRange;
    public float BodyWidth => mBodyWidth;
    public float BodyHeight => mBodyHeight;
    public bool NeedPaintHp => mNeedPaintHp;
    public Vector2 HpBarPaintPos => mHpBarPaintPos;

    public void SetHpGroupAlpha(float num)
    {
        if (mHpBarObjectCanvasGroup.IsAlive()) mHpBarObjectCanvasGroup.Alpha = num;
        var color = Color.White.WithAlpha(num);
        if (mSpriteHpBarBack.IsAlive()) mSpriteHpBarBack.Color = color;
        if (mSpriteHpBarValue1.IsAlive()) mSpriteHpBarValue1.Color = color;
        if (mSpriteHpBarValue2.IsAlive()) mSpriteHpBarValue2.Color = color;
    }
}
