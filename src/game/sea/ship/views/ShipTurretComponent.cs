namespace Dragonship.Sea;

/// <summary>Shows a gun: its barrel, and in a fight the row of its shells.</summary>
public sealed class ShipTurretComponent : CustomBehaviour
{
    const float PipGap = 16, FadeTime = 0.3f, SwellTime = 0.2f, SettleTime = 0.1f;

    /// <summary>The row stands beyond the muzzle, outside the rail. A long one is squeezed; where guns stand close, every second is a step farther out.</summary>
    const float RowAbove = 1.02f, RowBelow = -0.72f, RowWidth = 1.08f, RowRim = 10, RowStep = 0.36f;

    /// <summary>Turned to where the gun aims.</summary>
    public SceneObject mTurretGunObject = null!;

    /// <summary>The row of shells.</summary>
    public SceneObject mTurretBulletObject = null!;
    /// <summary>The dark ground behind them.</summary>
    public Image mRowGround = null!;

    /// <summary>The places for shells, and the shell in each.</summary>
    public List<SceneObject> mBulletObjectList = [];
    public List<CanvasGroup> mBulletCanvasGroupList = [];

    [SetByCode] BattleTurretObjectData mBattleTurretObjectData = null!;
    readonly Dictionary<(int Pip, float End), Sequence> moves = [];

    public void Init(BattleTurretObjectData tData)
    {
        mBattleTurretObjectData = tData;
        var (shells, most) = (tData.GetCurBulletNum(), tData.GetMaxBulletNum());
        PlaceRow(PipGap * Math.Min(most, mBulletObjectList.Count) + RowRim);
        for (var i = 0; i < mBulletObjectList.Count; i++)
        {
            mBulletObjectList[i].SetActive(i < most);
            mBulletObjectList[i].LocalPosition = new(PipGap * (i - (most - 1) / 2f), 0, 0);
            mBulletCanvasGroupList[i].Alpha = i < shells ? 1 : 0;
            mBulletCanvasGroupList[i].Object.LocalScale = new(1);
        }
    }

    // Slots take turns between the rails, so the neighbour towards the stern has the number before the last.
    static bool IsCrowded(int slot) =>
        (slot - 1) / 2 % 2 == 1 && BattleManager.Instance.mBattleShipObjectData?.mShipComponent is { } ship
        && ship.GetShipPosComponentById(slot)?.mPosObject.Position.X - ship.GetShipPosComponentById(slot - 2)?.mPosObject.Position.X < RowWidth;

    void PlaceRow(float width)
    {
        var step = IsCrowded(mBattleTurretObjectData.mSlot) ? RowStep : 0;
        var height = mBattleTurretObjectData.mTurretDir == BattleObjectDirectionType.UP ? RowAbove + step : RowBelow - step;
        var (row, ground) = (mTurretBulletObject, mRowGround.Object.Rect!);
        ground.Size = ground.Size with { X = width };
        row.LocalPosition = row.LocalPosition with { Y = height };
        row.LocalScale = row.LocalScale with { X = Math.Min(row.LocalScale.Y, RowWidth / width) };
    }

    public void ShowBulletMsg() => mTurretBulletObject.SetActive(true);
    public void HideBulletMsg() => mTurretBulletObject.SetActive(false);

    /// <summary>A shell is fired: it swells and is gone.</summary>
    public void UseBullet(int pos) => MovePip(pos, 0);

    /// <summary>A shell is loaded: it pops up.</summary>
    public void ReloadBullet(int pos) => MovePip(pos, 1);

    void MovePip(int pos, float end)
    {
        if (pos < 0 || pos >= mBulletObjectList.Count) return;
        if (moves.TryGetValue((pos, end), out var known))
        {
            known.Restart();
            return;
        }
        var pip = mBulletCanvasGroupList[pos];
        moves[(pos, end)] = new Sequence()
            .Insert(0, pip.TweenAlpha(end, FadeTime))
            .Insert(0, pip.Object.TweenScale(2, SwellTime))
            .Insert(SwellTime, pip.Object.TweenScale(end, SettleTime));
    }
}
