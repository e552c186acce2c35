using System.Numerics;

namespace Dragonship.Sea;

/// <summary>What is written over a fight: the numbers that fly up where something was hit.</summary>
public sealed class BattleShowInfoManager : CustomBehaviour
{
    const float Above = 0.9f, Scatter = 0.5f, Life = 0.65f;
    const int Most = 24;

    static readonly string?[] known = new string?[2000];

    /// <summary>One number of each kind; the others are copies.</summary>
    SceneObject mDamagePrefab, mCritPrefab;

    readonly Queue<SceneObject> numbers = [], crits = [];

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
        if (damage > 0) Instance?.Show(unit.mBaseObjectData.BodyPos, damage, crit);
    }

    void Show(Vector3 place, int damage, bool crit)
    {
        if (Camera.Main is not { } camera) return;
        var waiting = crit ? crits : numbers;
        var number = waiting.Count < Most ? (crit ? mCritPrefab : mDamagePrefab).Instantiate(Object) : waiting.Dequeue();
        waiting.Enqueue(number);
        number.KillTweens();

        var start = camera.WorldToScreen(place + new Vector3(RandomHelper.RandomRange(-Scatter, Scatter), Above, 0));
        number.SetActive(true);
        number.Position = new(start, 0);
        number.LocalScale = new(crit ? 1.7f : 1.3f);
        var text = number.GetComponentInChildren<Text>()!;
        text.Value = crit ? "暴击 " + Write(damage) : Write(damage);
        text.Color = text.Color.WithAlpha(1);
        new Sequence()
            .Append(number.TweenScale(1, 0.15f).With(Ease.OutBack))
            .Insert(0, number.TweenMoveY(start.Y + (crit ? 110 : 70), Life).With(Ease.OutCirc))
            .Insert(Life * 0.7f, text.TweenAlpha(0, Life * 0.3f))
            .Call(() => number.SetActive(false));
    }

    // The same numbers come again and again.
    static string Write(int damage) => damage < known.Length ? known[damage] ??= damage.ToString() : GameFunction.GetScienceNumberNormalFont(damage);
}
