namespace Dragonship.UI.Cabins;

/// <summary>Lets things drift to the left for ever: what passes the last mark comes in again at the right.</summary>
public sealed class CabinBuildAnim : Component
{
    SceneObject[] mMoveTrans;

    /// <summary>Where each comes in again.</summary>
    SceneObject[] mRightTrans;
    SceneObject mLeftTran;
    float mMoveSpeed = 1;

    protected override void OnFrame(float time)
    {
        for (var i = 0; i < mMoveTrans.Length; i++)
        {
            var thing = mMoveTrans[i];
            thing.LocalPosition -= new System.Numerics.Vector3(mMoveSpeed * time, 0, 0);
            if (thing.Position.X < mLeftTran.Position.X) thing.Position = thing.Position with { X = mRightTrans[i].Position.X };
        }
    }
}
