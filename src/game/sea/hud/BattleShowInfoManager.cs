using System.Numerics;

namespace Dragonship.Sea;

/// <summary>What is written over a fight: the numbers that fly up where something was hit.</summary>
public sealed partial class BattleShowInfoManager : CustomBehaviour
{
    const float Above = 0.7f, Scatter = 0.6f, BossSide = 1.8f, Life = 0.65f;

    /// <summary>In the units of the numbers' own canvas.</summary>
    const float Rise = 40, Gap = 14;
    const int Most = 8, Tries = 4;

    static readonly string?[] known = new string?[2000], knownCrits = new string?[2000];

    /// <summary>One number of each kind, the last for what hurts the player's side; the others are copies.</summary>
    SceneObject mDamagePrefab, mCritPrefab, mHurtPrefab;

    readonly List<FlyingNumber> numbers = [], crits = [], hurts = [];

    /// <summary>Not the game's dice: how a fight looks must not change how it goes.</summary>
    readonly Random chance = new(1);

    static BattleShowInfoManager() => World.OnReset(() => Instance = null);

    public static BattleShowInfoManager? Instance { get; private set; }

    protected override void OnCreate() => Instance = this;

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }

    /// <summary>Lets a number fly up from a unit.</summary>
    public static void ShowDamage(BattleBaseObjectUnit unit, int damage, bool crit)
    {
        if (damage > 0) Instance?.Show(unit.mBaseObjectData, damage, crit);
    }

    void Show(BattleBaseObjectData target, int damage, bool crit)
    {
        var (waiting, prefab) = target.CampType == BattleObjectCampType.PLAYER ? (hurts, mHurtPrefab) : crit ? (crits, mCritPrefab) : (numbers, mDamagePrefab);
        var number = waiting.Find(static one => !one.IsFlying);
        if (number == null)
        {
            if (waiting.Count == Most) return;
            waiting.Add(number = new(prefab.Instantiate(prefab.Parent!)));
        }
        number.Write(crit ? WriteCrit(damage) : Write(damage));

        // Better one number fewer than two that cannot be read.
        for (var i = 0; i < Tries; i++)
        {
            number.Start = DrawPlace(target, number.Size);
            if (number.Meets(numbers) || number.Meets(crits) || number.Meets(hurts)) continue;
            number.Fly();
            return;
        }
    }

    /// <summary>Somewhere about a unit, and in sight. A large body has its numbers at its sides, where they leave its face free.</summary>
    Vector2 DrawPlace(BattleBaseObjectData target, Vector2 size)
    {
        var unit = mDamagePrefab.Parent!.LocalScale.X;
        var way = new Vector2(chance.NextSingle() * 2 - 1, chance.NextSingle() * 2 - 1) * Scatter;
        if (target == BattleManager.Instance.mBossData) way = new(way.X / 2 + MathF.CopySign(BossSide + size.X / 2 * unit, way.X), way.Y * 2 - Above);
        var place = (new Vector2(target.BodyPos.X, target.BodyPos.Y + Above) + way) / unit;
        if (Camera.Main is not { } camera || BattleManager.Instance.mScene is not { } scene) return place;
        var side = Math.Max(camera.HalfWidth / unit - size.X / 2, 0);
        return new(Math.Clamp(place.X, -side, side), Math.Min(place.Y, (scene.GetBattleUpBoundary() + Above) / unit));
    }

    // The same numbers come again and again.
    static string Write(int damage) => damage < known.Length ? known[damage] ??= damage.ToString() : GameFunction.GetScienceNumberNormalFont(damage);
    static string WriteCrit(int damage) => damage < knownCrits.Length ? knownCrits[damage] ??= "暴击 " + Write(damage) : "暴击 " + Write(damage);

    /// <summary>One number with its way up, which it flies again and again.</summary>
    sealed class FlyingNumber
    {
        readonly SceneObject shown;
        readonly Text text;
        readonly Sequence flight;

        public FlyingNumber(SceneObject number)
        {
            shown = number;
            text = number.GetComponentInChildren<Text>()!;
            flight = new Sequence()
                .Append(number.TweenScale(1, 0.15f).With(Ease.OutBack))
                .Insert(0, number.TweenMoveBy(new(0, Rise, 0), Life).With(Ease.OutCirc))
                .Insert(Life * 0.7f, text.TweenAlpha(0, Life * 0.3f))
                .Call(() => number.SetActive(false));
        }

        public Vector2 Start { get; set; }
        public Vector2 Size { get; private set; }
        public bool IsFlying => shown.ActiveSelf;

        public void Write(string words)
        {
            text.Value = words;
            Size = new(text.PreferredSize.X + Gap, text.Size + Gap);
        }

        /// <summary>Whether it would lie on another one. All rise alike, so their starts tell.</summary>
        public bool Meets(List<FlyingNumber> others)
        {
            foreach (var other in others)
            {
                var apart = Vector2.Abs(other.Start - Start) - (other.Size + Size) / 2;
                if (other.IsFlying && apart is { X: < 0, Y: < 0 }) return true;
            }
            return false;
        }

        public void Fly()
        {
            shown.SetActive(true);
            shown.LocalPosition = new(Start, 0);
            shown.LocalScale = new(1.3f);
            text.Color = text.Color.WithAlpha(1);
            flight.Restart();
        }
    }
}
