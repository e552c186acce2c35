using Dragonship.Framework;

namespace Zu.Combat;

/// <summary>The numbers of a unit. A stat is worked out anew when one of its parts changes.</summary>
public sealed class AttributeComponent : Component
{
    const int Parts = 10; // the keys of a stat's parts are the stat's own times 10, plus 1 to 5
    const float SlowestInterval = 5;

    readonly Dictionary<int, int> NumericDic = Enum.GetValues<AttributeType>().ToDictionary(key => (int)key, _ => 0);

    public UnitEntity mOwnerUnit => (UnitEntity)Entity;

    /// <summary>Seconds between two attacks.</summary>
    public float mAttackInterval { get; set; } = 2;

    public int this[AttributeType key]
    {
        get => GetByKey(key);
        set
        {
            if (value == GetByKey(key)) return;
            NumericDic[(int)key] = value;
            Update(key);
            if (key != AttributeType.Hp) return;
            if (value <= 0) mOwnerUnit.mIsDead = true;
            BattleContext.Instance.OnHpChanged?.Invoke(mOwnerUnit, value, GetByKey(AttributeType.MaxHP));
        }
    }

    public int GetByKey(AttributeType key) => GetByKey((int)key);
    public int GetByKey(int key) => NumericDic.GetValueOrDefault(key);

    public override void Setup(object? initData)
    {
        base.Setup(initData);
        foreach (var start in mOwnerUnit.mUnitDataObject.mUnitAttributeList)
        {
            if ((int)start.AttributeType % Parts == 1) this[start.AttributeType] = start.Value;
            else Log.Info("初始化属性只能设置基础值：" + mOwnerUnit.mUnitDataObject.Id);
        }
    }

    /// <summary>Changes the hit points, unless the unit is dead or nothing can touch it.</summary>
    public void AddHP(int amount)
    {
        var hp = this[AttributeType.Hp];
        if (mOwnerUnit.mIsImmuneDamage || hp <= 0) return;
        this[AttributeType.Hp] = Math.Clamp(hp + amount, 0, this[AttributeType.MaxHP]);
        Log.Info($"Hp={this[AttributeType.Hp]}");
    }

    /// <summary>Works out the stat that a changed part belongs to.</summary>
    public void Update(AttributeType key)
    {
        if (key <= AttributeType.Max) return;
        var stat = (int)key / Parts;
        int Part(int number) => GetByKey(stat * Parts + number);
        var (start, add, percent, finalAdd, finalPercent) = (Part(1), Part(2), Part(3), Part(4), Part(5));
        var hundredfold = (finalPercent + 100) * (finalAdd + (start + add) * (percent + 100) / 100);
        var before = GetByKey(stat);
        var now = NumericDic[stat] = hundredfold / 100;

        if (stat == (int)AttributeType.AttackSpeed) mAttackInterval = hundredfold < 2000 ? SlowestInterval : 100f / now;
        if (stat == (int)AttributeType.MaxHP) FitHp(now, now - before);
    }

    // More room comes filled; less takes only what no longer fits.
    void FitHp(int most, int gain)
    {
        var hp = this[AttributeType.Hp];
        if (gain > 0) this[AttributeType.Hp] = MathHelper.CompareNumber(0, most, hp + gain);
        else if (hp > most) this[AttributeType.Hp] = most;
    }
}
