using System.Numerics;

namespace Dragonship.Sea;

/// <summary>
/// The water: two strips that follow each other without end, foam that drifts over them at its own pace, and the light of the sea that the
/// ship is in. It breathes even when the ship stands still.
/// </summary>
public sealed class SeaWater : Component
{
    const float StripWidth = 29.2f, FoamPace = 1.25f, Drift = 0.25f, Swell = 0.12f, SwellTime = 5.5f;

    /// <summary>By the number that a sea's row names: clear, evening, north, storm.</summary>
    static readonly string[] moods = ["clear", "evening", "north", "storm"];

    /// <summary>The water's strips, and those of the foam over it.</summary>
    SceneObject[] mStrips, mFoam;

    int shownMood = -1;
    float time;

    /// <summary>Lets the water pass by so far.</summary>
    public void Scroll(float way)
    {
        Move(mStrips, way);
        Move(mFoam, way * FoamPace);
    }

    /// <summary>The colours of a sea, by the number that its row names.</summary>
    public void ShowMood(int mood)
    {
        if (mood == shownMood) return;
        shownMood = mood;
        var name = moods[Math.Clamp(mood, 1, moods.Length) - 1];
        for (var i = 0; i < mStrips.Length; i++)
            foreach (var picture in mStrips[i].GetComponentsInChildren<SpriteRenderer>())
                picture.Sprite = Assets.LoadSprite($"Common/Battle/Water/{name}{i + 1}.png", this);
    }

    protected override void OnFrame(float time)
    {
        this.time += time;
        Move(mFoam, Drift * time);
        var place = Object.LocalPosition;
        Object.LocalPosition = place with { Y = Swell * MathF.Sin(this.time * (MathF.Tau / SwellTime)) };
    }

    static void Move(SceneObject[] strips, float way)
    {
        foreach (var strip in strips)
        {
            var place = strip.LocalPosition;
            place.X -= way;
            if (place.X < -StripWidth) place.X += 2 * StripWidth;
            strip.LocalPosition = place;
        }
    }
}
