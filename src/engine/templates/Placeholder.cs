namespace Dragonship.Engine;

/// <summary>Stands where a template is missing, so that the gap is seen instead of guessed at.</summary>
static class Placeholder
{
    public static SceneObject Make(string path) => new(Path.GetFileNameWithoutExtension(path), isLive: false);
}
