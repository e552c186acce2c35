using System.Numerics;

namespace Dragonship.Framework;

/// <summary>Lets its object bob up and down.</summary>
public sealed class FlutterCtrl : Component
{
    const float Height = 0.8f;

    /// <summary>How far the swing goes on in a frame.</summary>
    public float radian = 0.05f;
    float mRadian;

    protected override void OnFrame(float time)
    {
        mRadian += radian;
        Object.LocalPosition += new Vector3(0, MathF.Cos(mRadian) * Height, 0);
    }
}
