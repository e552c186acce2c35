namespace Dragonship.MiniGames;

/// <summary>A plainer water than that of <see cref="FishDialog"/>: it makes no ripples, and only lets those come up again that it was handed.</summary>
public sealed class FishScene : Component
{
    const int MostWaves = 3;
    const float Reach = 3, Depth = -5;

    /// <summary>Seconds between two ripples.</summary>
    float IntervalTime = 1;

    readonly List<SceneObject> mWaveLists = [], mNoActiveWaveObjs = [];
    List<string> mFishIds = [];
    List<int> mFishWeights = [];
    float mIntervalTimer = 1;

    /// <summary>Hides a ripple and keeps it for the next fish of its kind.</summary>
    public void RemoveWave(SceneObject wave)
    {
        wave.SetActive(false);
        mWaveLists.Remove(wave);
        if (!mNoActiveWaveObjs.Contains(wave)) mNoActiveWaveObjs.Add(wave);
    }

    protected override void OnStart() => (mFishIds, mFishWeights) = (StaticDataInterface.Fishing.GetFishID(), StaticDataInterface.Fishing.GetFishWeights());

    protected override void OnFrame(float time)
    {
        if (mWaveLists.Count >= MostWaves) return;
        mIntervalTimer -= time;
        if (mIntervalTimer > 0) return;
        mIntervalTimer = IntervalTime;
        if (mNoActiveWaveObjs.Count > 0) ShowWave(RandomHelper.RandomItemByWeights(mFishIds, mFishWeights));
    }

    void ShowWave(string? fishId)
    {
        if (mNoActiveWaveObjs.Find(hidden => hidden.GetComponent<Wave>()!.FishId == fishId) is not { } wave) return;
        mNoActiveWaveObjs.Remove(wave);
        mWaveLists.Add(wave);
        wave.LocalPosition = new(RandomHelper.RandomRange(-Reach, Reach), RandomHelper.RandomRange(-Reach, Reach), Depth);
        wave.GetComponent<Wave>()!.ResetActive();
    }
}
