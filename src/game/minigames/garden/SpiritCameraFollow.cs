/*
 * Draws the camera towards Target a share of the way each frame, and leaves its Z alone.
 */
using System.Numerics;

namespace Dragonship.MiniGames;

/// <summary>Comes after the player, the faster he walks.</summary>
public sealed class SpiritCameraFollow : Component
{
    Camera mCamera;
    SpiritPlayer mPlayer;
    Vector3 mOffset;

    public void Init(float viewSize) => mCamera.Size = viewSize;

    /// <summary>Is there at once.</summary>
    public void UpdatePosition() => Object.Position = Target;

    protected override void OnStart() => mOffset = mPlayer.Place - Object.Position;

    /// <summary>
    /// Speed 5 and a frame of 0.02 seconds give a tenth of the way; the clamp keeps a long frame
    /// from overshooting.
    /// </summary>
    protected override void OnFrame(float time) => Object.Position = Vector3.Lerp(Object.Position, Target, Math.Clamp(mPlayer.mSpeed * time, 0, 1));

    Vector3 Target => new(mPlayer.Place.X + mOffset.X, mPlayer.Place.Y + mOffset.Y, Object.Position.Z);
}
