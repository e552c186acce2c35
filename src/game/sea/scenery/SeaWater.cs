namespace Dragonship.Sea;

/// <summary>
/// The water: two strips that follow each other without end, foam that drifts over them at its own pace, and the light of the sea that the
/// ship is in. It breathes even when the ship stands still.
/// </summary>
public sealed class SeaWater : Component
{
    public const float StripWidth = 29.2f;
    const float FoamPace = 1.25f, Drift = 0.25f, Swell = 0.12f, SwellTime = 5.5f, ChangeTime = 3;

    /// <summary>What foam and islands take of the water's light.</summary>
    const float FoamShare = 0.3f, IslandShare = 0.45f;

    /// <summary>By the number that a sea's row names: clear, evening, north, storm.</summary>
    static readonly string[] moods = ["clear", "evening", "north", "storm"];

    /// <summary>The water's strips, and those of the foam over it.</summary>
    SceneObject[] mStrips, mFoam;

    /// <summary>The colour to which each sea's water leans, the first sea first; the opacity tells how far.</summary>
    Color[] mLights;

    readonly List<SpriteRenderer> water = [], foam = [];
    int mood, shownMood;
    Color before, light;
    float time, change;

    protected override void OnCreate()
    {
        foreach (var strip in mStrips) water.AddRange(strip.GetComponentsInChildren<SpriteRenderer>());
        foreach (var strip in mFoam) foam.AddRange(strip.GetComponentsInChildren<SpriteRenderer>());
    }

    /// <summary>Puts a strip at this place, or ahead again when it has passed; answers where it lies.</summary>
    public static float Pass(SceneObject strip, float x)
    {
        if (x < -StripWidth) x += 2 * StripWidth;
        strip.LocalPosition = strip.LocalPosition with { X = x };
        return x;
    }

    /// <summary>The water has passed by so far; the foam hurries ahead of it.</summary>
    public void ScrollFoam(float way) => MoveFoam(way * FoamPace);

    /// <summary>Shows the water of a sea, by the number that its row names, in the sea's own light. The first one is there at once.</summary>
    public void ShowSea(int sea, int mood)
    {
        var light = mLights[Math.Clamp(sea, 1, mLights.Length) - 1];
        mood = Math.Clamp(mood, 1, moods.Length);
        if (light == this.light && mood == this.mood) return;
        before = this.light;
        (this.light, this.mood) = (light, mood);
        change = 0;
        if (shownMood == 0) Change(1);
    }

    /// <summary>Lays the light of this sea over something that stands in it.</summary>
    public void ShineOn(SceneObject island)
    {
        foreach (var picture in island.GetComponentsInChildren<SpriteRenderer>()) Shine(picture, light, light.A * IslandShare);
    }

    protected override void OnFrame(float time)
    {
        this.time += time;
        MoveFoam(Drift * time);
        var place = Object.LocalPosition;
        Object.LocalPosition = place with { Y = Swell * MathF.Sin(this.time * (MathF.Tau / SwellTime)) };
        if (shownMood != 0 && change < 1) Change(change + time / ChangeTime);
    }

    /// <summary>Half-way the water is of one colour only, so that nobody sees its pictures change.</summary>
    void Change(float part)
    {
        change = Math.Min(part, 1);
        if (change >= 0.5f && shownMood != mood) ShowMood();
        var now = Color.Lerp(before, light, change);
        var plain = 1 - Math.Abs(2 * change - 1);
        foreach (var picture in water) Shine(picture, now, now.A + (1 - now.A) * plain);
        foreach (var picture in foam) Shine(picture, now, now.A * FoamShare);
    }

    void ShowMood()
    {
        shownMood = mood;
        for (var i = 0; i < water.Count; i++)
            water[i].Sprite = Assets.LoadSprite($"Common/Battle/Water/{moods[mood - 1]}{i * mStrips.Length / water.Count + 1}.png", this);
    }

    static void Shine(SpriteRenderer picture, Color light, float strength)
    {
        picture.Effects.FlashColor = light;
        picture.Effects.Flash = strength;
    }

    void MoveFoam(float way)
    {
        foreach (var strip in mFoam) Pass(strip, strip.LocalPosition.X - way);
    }
}
