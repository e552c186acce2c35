using System.Numerics;

namespace Dragonship.UI.Cabins;

/// <summary>Lets things drift to the left for ever: what passes one mark comes in again at the other.</summary>
public sealed class CabinBuildAnim : Component
{
    SceneObject[] mMoveTrans;
    SceneObject mLeftTran;

    /// <summary>One for each thing; the last one serves all the rest.</summary>
    SceneObject[] mRightTrans;
    float mMoveSpeed = 1;

    protected override void OnFrame(float time)
    {
        for (var i = 0; i < mMoveTrans.Length; i++)
        {
            var thing = mMoveTrans[i];
            thing.LocalPosition -= new Vector3(mMoveSpeed * time, 0, 0);
            if (thing.Position.X < mLeftTran.Position.X) thing.Position += mRightTrans[Math.Min(i, mRightTrans.Length - 1)].Position - mLeftTran.Position;
        }
    }
}
