using System.Numerics;
using Dragonship.Framework;

namespace Zu.Combat;

/// <summary>Marks the areas of attacks; derived classes may also show damage, misses and the names of skills.</summary>
public class ShowBattleInfo : CustomBehaviour
{
    static ShowBattleInfo? Instance;

    public bool mIsShowDamageRange;
    public bool mIsShowSkillName;

    /// <summary>The path of the marker's template; what shows a part of itself there becomes the sector.</summary>
    public string? mShowPrefab;
    public float mDefaultShowTime = 0.2f;

    protected override void OnCreate() => Instance = this;
    protected override void OnDestroy() => Instance = null;

    public static void ShowDamage(UnitEntity unit, int damage, bool isCrit) => Instance?._showDamage(unit, damage, isCrit);
    public static void ShowMiss(UnitEntity unit) => Instance?._showMiss(unit);

    public static void ShowSkillName(UnitEntity unit, SkillDataObject skillData)
    {
        if (Instance is { mIsShowSkillName: true }) Instance._showSkillName(unit, skillData);
    }

    public static void ShowDamageRange(Vector3 position, float rotation, DamageRangeConfig area, float showTime)
    {
        if (Instance is { mIsShowDamageRange: true }) Instance._showDamageRange(position, rotation, area, showTime);
    }

    protected virtual void _showDamage(UnitEntity unit, int damage, bool isCrit) { }
    protected virtual void _showMiss(UnitEntity unit) { }
    protected virtual void _showSkillName(UnitEntity unit, SkillDataObject skillData) { }

    void _showDamageRange(Vector3 position, float rotation, DamageRangeConfig area, float showTime)
    {
        if (string.IsNullOrEmpty(mShowPrefab))
        {
            Log.Warning("DamageRange 未设置预设体");
            return;
        }
        if (area.mDamageRangeType == DamageRangeType.Single || Templates.Create(mShowPrefab, BattleContext.Instance.mBattleRoot, this) is not { } marker) return;
        marker.Position = position;
        marker.LocalScale = new(area.mMaxRange);
        if (area.mDamageRangeType == DamageRangeType.Sector && marker.GetComponentInChildren<IFilled>() is { } fan)
        {
            // It fills clockwise from the top, so the middle of the sector lies half of its angle behind the beginning.
            fan.FillAmount = area.mAngel / 360;
            marker.Rotation = rotation + area.mAngel / 2;
        }
        StartSchedulerOnce(marker.Destroy, showTime > 0 ? showTime : mDefaultShowTime);
    }
}
