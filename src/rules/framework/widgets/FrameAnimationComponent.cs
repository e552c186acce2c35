namespace Dragonship.Framework;

/// <summary>Plays rows of frames on an image of the interface.</summary>
public sealed class FrameAnimationComponent : FramePlayer
{
    protected override void Draw(Sprite frame) => GetComponent<Image>()?.Replacement = frame;
}
