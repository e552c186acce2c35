namespace Zu.Combat;

/// <summary>An object of a model at which things can be attached.</summary>
[ContentRow]
public sealed class ModelPoint : IMovable
{
    public ViewPointType mViewPointType;
    public SceneObject? mGameObject;

    object IMovable.MoveTo(Func<object, object> twin) =>
        new ModelPoint { mViewPointType = mViewPointType, mGameObject = mGameObject == null ? null : (SceneObject)twin(mGameObject) };
}
