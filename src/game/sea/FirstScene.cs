/*
 * Runs the opening picture. OnCreate looks up the parts and writes the texts, and OnStart sets off
 * the music, the rocking ship and the walking cook, which then go on by themselves. OnFrame only
 * moves the sea, foam and clouds, each at its own speed for depth. The button salutes through
 * Hail.
 */
namespace Dragonship.Sea;

/// <summary>A calm morning at sea, until the voyage begins here.</summary>
public sealed class FirstScene : Component
{
    const float StripWidth = 29.2f;
    const float DeckEnd = 2.1f;

    static readonly string[] log =
    [
        "卯时，风自东南，正好。", "厨子说：今天有鱼。", "鼓手说：昨天也有鱼。", "桅顶见海鸥三只，其中一只偷了饼干。",
        "左舷捞起木桶一个，里面是另一个木桶。", "午后补帆。线是红的，因为只剩红线。", "舵手与罗盘意见不合，罗盘赢了。",
        "远处有岛，岛上有烟，烟里有烤肉味。", "甲板擦过两遍，第二遍是给猫擦的。", "酉时，海面像一碗热汤。",
        "点灯。飞虫与诗人都来了。", "夜里平安。明天往东。",
    ];

    SceneObject sea = null!, foam = null!, clouds = null!, ship = null!, cook = null!;

    protected override void OnCreate()
    {
        SceneObject Part(string name) => Object.FindDeep(name)!;
        (sea, foam, clouds, ship, cook) = (Part("Sea"), Part("Foam"), Part("Clouds"), Part("Ship"), Part("Cook"));
        Part("Title").GetComponent<Text>()!.Value = "航海日志";
        Part("Label").GetComponent<Text>()!.Value = "鸣炮致意";
        // Needs Line0 to Line11 in the scene, one for each of the twelve entries; a new entry
        // needs a new line object.
        for (var i = 0; i < log.Length; i++) Part("Line" + i).GetComponentInChildren<Text>()!.Value = log[i];
    }

    protected override void OnStart()
    {
        Sounds.PlayMusic("Sound/SailBgm.mp3");
        // Starts at one end, so that the swing runs evenly from -1.6 to 1.6.
        ship.LocalRotation = -1.6f;
        ship.TweenRotate(1.6f, 2.2f).With(Ease.InOutSine).Loops(-1, LoopKind.Yoyo);
        // 1.7 against 2.2 for the roll keeps the two movements out of step.
        ship.TweenMoveY(0.12f, 1.7f).With(Ease.InOutSine).Loops(-1, LoopKind.Yoyo);
        Walk(-DeckEnd);
    }

    protected override void OnFrame(float time)
    {
        Drift(sea, 0.9f * time, StripWidth);
        Drift(foam, 1.3f * time, StripWidth);
        Drift(clouds, 0.35f * time, 9);
    }

    [ButtonCall]
    void Hail()
    {
        Sounds.Play("Sound/GunKinetic");
        ship.TweenShake(0.4f, 0.12f);
    }

    /// <summary>Sends the cook to the other end of the deck and back, for ever.</summary>
    void Walk(float to)
    {
        cook.GetComponent<Figure>()!.Mirrored = to > 0;
        // The next walk begins only when this one ends, with the sign turned: -2.1, 2.1, -2.1.
        cook.TweenLocalMoveX(to, 5).With(Ease.Linear).OnEnd(() => Walk(-to));
    }

    /// <summary>Moves the parts to the left; one that has left the screen comes back at the right end.</summary>
    static void Drift(SceneObject parts, float way, float reach)
    {
        for (var i = 0; i < parts.Children.Count; i++)
        {
            var part = parts.Children[i];
            var place = part.LocalPosition;
            place.X -= way;
            // Adding twice the reach keeps the overshoot, and so the gaps between parts: with a
            // reach of 9, -9.1 becomes 8.9, not 9.
            if (place.X < -reach) place.X += 2 * reach;
            part.LocalPosition = place;
        }
    }
}
