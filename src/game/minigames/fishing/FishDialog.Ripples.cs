/*
 * Keeps the water stocked with ripples, before a trip as well as during it. InitRipples must run
 * first: it reads the fish table and the waiting times and fills the pool of free spots.
 * SpawnRipples counts down and calls CreateRipple, which loads a prefab and takes a spot out of
 * mWavesBornPos; RemoveWave puts that spot back.
 */
namespace Dragonship.MiniGames;

// Where and when fish come up.
public sealed partial class FishDialog
{
    const float FirstRipple = 0.5f;

    SceneObject mWaveParent, mSpecialWaveParent, mWaveBornParent;

    readonly List<Wave> mWaves = [];
    List<string> mFishIds = [];
    List<int> mFishWeights = [], mFishIntervalTimers = [];
    float mIntervalTimer;

    /// <summary>The places where a fish may come up and none is.</summary>
    readonly List<SceneObject> mWavesBornPos = [];

    void InitRipples()
    {
        mFishIds = StaticDataInterface.Fishing.GetFishID();
        mFishWeights = StaticDataInterface.Fishing.GetFishWeights();
        mFishIntervalTimers = StaticDataInterface.Configs.GetIntArrayDataById("FishWaterIntervalTime");
        mWavesBornPos.AddRange(mWaveBornParent.Children);
        mIntervalTimer = FirstRipple;
    }

    void SpawnRipples(float time)
    {
        mIntervalTimer -= time;
        if (mIntervalTimer > 0) return;
        // What ran past zero is dropped; the wait is drawn anew from the first two entries.
        mIntervalTimer = RandomHelper.RandomRange(mFishIntervalTimers[0], mFishIntervalTimers[1]);
        CreateRipple();
    }

    // When the water is full the fish stays below.
    void CreateRipple()
    {
        if (mWavesBornPos.Count == 0) return;
        // The first arm that fits wins, so a tutorial step beats the max mode, and the weighted
        // draw is left for an ordinary trip.
        var id = GuideIndex switch
        {
            1 => "1",
            2 => "3",
            _ when mIsStartMaxMode => mFishIds[^1],
            _ when !mIsStartFishing => mFishIds[0],
            _ => RandomHelper.RandomItemByWeights(mFishIds, mFishWeights)!,
        };
        var parent = mIsStartMaxMode ? mSpecialWaveParent : mWaveParent;
        ResourceManager.LoadResourceAsync<SceneObject>($"Scene/FishScene/Wave{id}.prefab", template =>
        {
            // Loads can overlap, as when MaxFoodCallBack asks for three in a row, so the last spot
            // may have gone while this one was loading.
            if (template == null || !this.IsAlive() || mWavesBornPos.Count == 0) return;
            var wave = template.Instantiate(parent).GetComponent<Wave>()!;
            if (GuideIndex is not (1 or 2))
            {
                wave.Spot = RandomHelper.RandomItem(mWavesBornPos)!;
                mWavesBornPos.Remove(wave.Spot);
                wave.Object.Position = wave.Spot.Position;
            }
            mWaves.Add(wave);
            wave.Init(id, this);
        });
    }

    /// <summary>The fish is gone, and its place is free for the next.</summary>
    public void RemoveWave(Wave wave)
    {
        // A second call for the same ripple stops here; otherwise its spot would be in the pool
        // twice and two ripples could share it.
        if (!mWaves.Remove(wave)) return;
        if (wave.Spot != null) SetWaveBornPosActive(wave.Spot);
        wave.Object.Destroy();
    }

    void SetWaveBornPosActive(SceneObject spot) => mWavesBornPos.Add(spot);
}
