namespace Dragonship.Battle;

/// <summary>What an effect does besides being seen: it sounds, and the strong ones shake the sea. Many at once are heard as one.</summary>
public sealed class Impact : Component
{
    const float LeastGap = 0.06f;

    static readonly Dictionary<string, long> lastHeard = [];

    static Impact() => World.OnReset(lastHeard.Clear);

    [Content, AssetPath(AssetKind.Sound)] public string Sound { get; set; } = "";
    [Content] public float Volume { get; set; } = 1;

    /// <summary>How far the view is thrown, in units.</summary>
    [Content] public float Shake { get; set; }

    // Heard with its first frame: copies that are only laid in store never come so far.
    bool isNew;

    protected override void OnEnable() => isNew = true;

    protected override void OnFrame(float time)
    {
        if (!isNew) return;
        isNew = false;
        if (World.FrameCount - lastHeard.GetValueOrDefault(Sound, long.MinValue / 2) < LeastGap / World.FrameTime) return;
        lastHeard[Sound] = World.FrameCount;
        AudioManager.Instance.PlaySound(Sound, Volume);
        if (Shake > 0) BattleManager.Instance.mScene.StartShake(0.25f, Shake);
    }
}
