namespace Zu.Combat;

/// <summary>An object of a model at which things can be attached.</summary>
public sealed class ModelPoint
{
    public ViewPointType mViewPointType;
    public SceneObject mGameObject = null!;
}
