using System.Numerics;

namespace Dragonship.Battle;

/// <summary>The salvage rope: shoots its hook at a floater and drags it in.</summary>
public sealed class BattleEffectLineData : BattleEffectObjectData
{
    const float Speed = 20;

    enum Phase { Out, In, Got, Done }

    Phase phase;
    Vector3 hook;

    public Vector3 StartPos { get; set; }

    /// <summary>What draws the rope.</summary>
    public ShipSalvageComponent? mShipSalvageComponent;
    public BattleEffectGoldData? mTargetFloaterData;

    public void StartAnim(float px, float py)
    {
        phase = Phase.Out;
        Pos = hook = StartPos;
    }

    public override void UpdateAI(float time)
    {
        if (IsStatic || mTargetFloaterData is not { } floater) return;
        mShipSalvageComponent?.UpdateByPos(Pos, hook);
        switch (phase)
        {
            case Phase.Out:
                if (!FlyTo(floater.Pos, time)) break;
                floater.Pick();
                phase = Phase.In;
                break;
            case Phase.In:
                if (FlyTo(Pos, time))
                {
                    floater.Get();
                    phase = Phase.Got;
                }
                floater.SetPosWithOutZ(hook);
                break;
            case Phase.Got:
                Disappear();
                phase = Phase.Done;
                break;
        }
    }

    /// <summary>Moves the hook; true once it has arrived.</summary>
    bool FlyTo(Vector3 goal, float time)
    {
        var way = new Vector2(goal.X - hook.X, goal.Y - hook.Y);
        var isThere = way.Length() <= Speed * time;
        if (!isThere) way *= Speed * time / way.Length();
        hook += new Vector3(way, 0);
        return isThere;
    }
}
