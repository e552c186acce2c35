namespace Dragonship.Framework;

/// <summary>Plays rows of frames on an image of the interface.</summary>
public sealed class FrameAnimationComponent : FramePlayer
{
    Image? frameImage;

    protected override void Draw(Sprite frame) => (frameImage ??= GetComponent<Image>())?.Replacement = frame;
}
