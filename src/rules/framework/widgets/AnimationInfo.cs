namespace Dragonship.Framework;

/// <summary>An animation of a <see cref="FramePlayer"/>. Templates write a name and its pictures, or one picture with frames, which lends its bare name.</summary>
public sealed record AnimationInfo(string name, IReadOnlyList<Sprite> sprites)
{
    public static AnimationInfo? Read(string text)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var pictures = words.Skip(words.Length > 1 ? 1 : 0).Select(path => Assets.Pictures.FindSprite(path)).ToList();
        if (pictures.Count == 0 || pictures.Contains(null)) return null;
        return new(words.Length > 1 ? words[0] : pictures[0]!.Name, [.. pictures.SelectMany(picture => picture!.Frames.Count > 0 ? picture.Frames : [picture])]);
    }
}
