using System.Numerics;

namespace Dragonship.UI.Cabins;

/// <summary>Lets things drift to the left for ever: what passes one mark comes in again at the other.</summary>
public sealed class CabinBuildAnim : Component
{
    SceneObject[] mMoveTrans;
    SceneObject mLeftTran, mRightTran;
    float mMoveSpeed = 1;

    protected override void OnFrame(float time)
    {
        foreach (var thing in mMoveTrans)
        {
            thing.LocalPosition -= new Vector3(mMoveSpeed * time, 0, 0);
            if (thing.Position.X < mLeftTran.Position.X) thing.Position += mRightTran.Position - mLeftTran.Position;
        }
    }
}
