using System.Numerics;

namespace Dragonship.Sea;

/// <summary>What is written over a fight: the numbers that fly up where something was hit.</summary>
public sealed partial class BattleShowInfoManager : CustomBehaviour
{
    const float Above = 0.9f, Scatter = 0.5f, WideScatter = 0.3f, Life = 0.65f;
    const int Most = 24;

    static readonly string?[] known = new string?[2000], knownCrits = new string?[2000];

    /// <summary>One number of each kind, the last for what hurts the player's side; the others are copies.</summary>
    SceneObject mDamagePrefab, mCritPrefab, mHurtPrefab;

    readonly Queue<FlyingNumber> numbers = [], crits = [], hurts = [];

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
        if (Camera.Main is not { } camera) return;
        var (waiting, prefab) = target.CampType == BattleObjectCampType.PLAYER ? (hurts, mHurtPrefab) : crit ? (crits, mCritPrefab) : (numbers, mDamagePrefab);
        var number = waiting.Count < Most && (waiting.Count == 0 || waiting.Peek().IsFlying) ? new FlyingNumber(prefab.Instantiate(Object), crit ? 110 : 70) : waiting.Dequeue();
        waiting.Enqueue(number);

        // Large bodies are hit all over, so their numbers have room.
        var (scatter, lift) = (Math.Max(Scatter, target.BattleBodyComponent.mWidth * WideScatter), RandomHelper.RandomRange(-Scatter, Scatter));
        var start = camera.WorldToScreen(target.BodyPos + new Vector3(RandomHelper.RandomRange(-scatter, scatter), Above + lift, 0));
        number.Text.Value = crit ? WriteCrit(damage) : Write(damage);
        number.Text.Color = number.Text.Color.WithAlpha(1);
        number.Fly(new(start, 0), crit ? 1.7f : 1.3f);
    }

    // The same numbers come again and again.
    static string Write(int damage) => damage < known.Length ? known[damage] ??= damage.ToString() : GameFunction.GetScienceNumberNormalFont(damage);
    static string WriteCrit(int damage) => damage < knownCrits.Length ? knownCrits[damage] ??= "暴击 " + Write(damage) : "暴击 " + Write(damage);

    /// <summary>One number with its way up, which it flies again and again.</summary>
    sealed class FlyingNumber
    {
        readonly SceneObject shown;
        readonly Sequence flight;

        public FlyingNumber(SceneObject number, float rise)
        {
            shown = number;
            Text = number.GetComponentInChildren<Text>()!;
            flight = new Sequence()
                .Append(number.TweenScale(1, 0.15f).With(Ease.OutBack))
                .Insert(0, number.TweenMoveBy(new(0, rise, 0), Life).With(Ease.OutCirc))
                .Insert(Life * 0.7f, Text.TweenAlpha(0, Life * 0.3f))
                .Call(() => number.SetActive(false));
        }

        public Text Text { get; }
        public bool IsFlying => !flight.IsFinished;

        public void Fly(Vector3 start, float scale)
        {
            shown.SetActive(true);
            shown.Position = start;
            shown.LocalScale = new(scale);
            flight.Restart();
        }
    }
}
