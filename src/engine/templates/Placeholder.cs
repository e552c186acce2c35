using System.Numerics;

namespace Dragonship.Engine;

/// <summary>Shows where a template or a picture is missing, so that the gap is seen instead of guessed at.</summary>
static class Placeholder
{
    static readonly Color glaring = Color.FromBytes(255, 0, 200);

    public static SceneObject Make(string path)
    {
        var gap = new SceneObject(Path.GetFileNameWithoutExtension(path), isLive: false);
        gap.AddRect().SizeDelta = new Vector2(100);
        gap.AddComponent(new Image { Color = glaring });
        return gap;
    }

    public static void Mark(Component component)
    {
        if (component is ITinted tinted) tinted.Color = glaring;
    }
}
