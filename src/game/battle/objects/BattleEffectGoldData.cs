using System.Numerics;

namespace Dragonship.Battle;

/// <summary>A floater: drifts past the ship until a hook fetches it.</summary>
public sealed class BattleEffectGoldData : BattleEffectObjectData
{
    /// <summary>Depths of the upper lane: what drifts there passes behind the ship, and is hauled in over it.</summary>
    public const float BehindTheSails = 5.5f, BehindTheRail = 1;

    const float DriftSpeed = 1, LeftEnd = -20;
    const int NeedsDecomposing = 3;

    enum Phase { Placing, Drifting, Picked, Got, Done }

    Phase mBoxState;
    Vector3 mStartPos, mTargetPos;

    public Vector3 StartPos { get => mStartPos; set => mStartPos = value; }
    public Vector3 TargetPos { get => mTargetPos; set => mTargetPos = value; }
    public string mDriftId = "";

    /// <summary>What hears the taps on it.</summary>
    public GoldComponent? mGoldComponent;

    /// <summary>A hook has been sent to it already.</summary>
    public bool mIsSelect;
    public bool mIsPick;

    /// <summary>Puts it at its start; (-1, -1) leaves it there, any other place is where it goes with its first frame.</summary>
    public void StartAnim(float px, float py)
    {
        mBattleEffectTimer = 0;
        TargetPos = (px, py) == (-1, -1) ? StartPos with { Z = 0 } : new(px, py, 0);
        mBoxState = Phase.Placing;
        Pos = StartPos;
    }

    /// <summary>A hook is on its way: the floater bears the mark and takes no more taps.</summary>
    public void Select()
    {
        mIsSelect = true;
        mGoldComponent?.Mark();
    }

    /// <summary>Its hook is charged: the rope flies out.</summary>
    public void Pick()
    {
        if (mIsPick) return;
        mIsPick = true;
        AdditionalPosZ = Math.Min(AdditionalPosZ, BehindTheRail);
        mGoldComponent?.Pick();
    }

    /// <summary>The rope has brought it in.</summary>
    public void Get()
    {
        var manager = BattleManager.Instance;
        if (manager.mIsSalvage) manager.mSalvageGetNum++;
        Log.Info("Get mDriftId = " + mDriftId);
        if (StaticDataInterface.Drift.GetDrift(mDriftId)?.AddType == NeedsDecomposing) manager.mBattleShipObjectData?.ObtainSalvageBoxItem(mDriftId);
        else ApiHelper.AddSalvageGoods(mDriftId, null);
        mBoxState = Phase.Got;
    }

    public override void UpdateAI(float time)
    {
        if (IsStatic) return;
        switch (mBoxState)
        {
            case Phase.Placing:
                SetPosWithOutZ(TargetPos);
                mBoxState = Phase.Drifting;
                break;
            case Phase.Drifting:
                // One that the tutorial points at waits for its tap.
                if (!BattleManager.Instance.mIsGuideNeedClickFloater) SetPosX(-DriftSpeed * time);
                if (mIsPick) mBoxState = Phase.Picked;
                break;
            case Phase.Got:
                Disappear();
                mBoxState = Phase.Done;
                break;
        }
        if (Pos.X <= LeftEnd) Disappear();
    }
}
