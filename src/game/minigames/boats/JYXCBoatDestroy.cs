namespace Dragonship.MiniGames;

/// <summary>A boat of castaways: it reaches the island, or the claws get it.</summary>
public sealed class JYXCBoatDestroy : Component, IOverlapHandler
{
    const string ObstacleTag = "Obstacles", GoalTag = "GameOver";
    const string SinkSound = "Sound/HitWood.mp3", WaterSound = "Sound/Splash.mp3";

    Figure mSkeletonG;
    Action? mFunc;
    Action<string>? mScoreFunc;
    string mId = "";

    /// <summary>The name misleads: true while the boat is afloat and can still sink.</summary>
    bool isDie = true;

    /// <summary>The load, by its kind from 1, tells what the rescue pays.</summary>
    public void Init(Action onSunk, string id, Action<string> onRescued)
    {
        (mFunc, mId, mScoreFunc) = (onSunk, id, onRescued);
        mSkeletonG.SetLook("chuan", "chuan_" + id);
        mSkeletonG.Play("idle", loop: true);
    }

    public void BoatMoveAnimator() => mSkeletonG.Play("move", loop: true);

    public void OnOverlapEnter(Shape own, Shape other)
    {
        if (!isDie) return;
        if (other.Tag == ObstacleTag) Sink();
        else if (other.Tag == GoalTag)
        {
            isDie = false;
            mScoreFunc?.Invoke(mId);
            Object.SetActive(false);
        }
    }

    void Sink()
    {
        isDie = false;
        Object.KillTweens();
        AudioManager.Instance.PlaySound(SinkSound);
        AudioManager.Instance.PlaySound(WaterSound);
        mSkeletonG.Play("dead", loop: false);
        mSkeletonG.OnceCompleted(() =>
        {
            Object.SetActive(false);
            mFunc?.Invoke();
        });
    }
}
