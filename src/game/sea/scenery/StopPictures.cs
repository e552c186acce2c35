namespace Dragonship.Sea;

/// <summary>A piece of scenery that serves several kinds of stops, each with an island of its own.</summary>
public sealed class StopPictures : Component
{
    /// <summary>The kinds, and in the same order what each shows.</summary>
    List<SailRouteEventType> mKinds = [];
    List<SceneObject> mPictures = [];

    /// <summary>Shows the island of a stop; the last one stands for every kind that is not named.</summary>
    public void Show(SailRouteEventType kind)
    {
        var shown = mKinds.IndexOf(kind);
        for (var i = 0; i < mPictures.Count; i++) mPictures[i].SetActive(i == shown || shown < 0 && i == mPictures.Count - 1);
    }
}
