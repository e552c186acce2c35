using System.Numerics;

namespace Dragonship.Framework;

/// <summary>Plays rows of frames in the world. Its object shows only while something plays.</summary>
public sealed class SpriteFrameAnimationComponent : FramePlayer
{
    SpriteRenderer? frameSprite;

    public void SetEffectScale(Vector3 scale) => Object.LocalScale = new(scale.X, scale.Y);

    protected override void Draw(Sprite frame) => (frameSprite ??= GetComponent<SpriteRenderer>())?.Sprite = frame;
    protected override void OnPlaying(bool isPlaying) => Object.SetActive(isPlaying);
}
