namespace Dragonship.UI.Ship;

/// <summary>What a gun learns at a grade of its aptitude.</summary>
public sealed class GunEntryItem : Component
{
    const float PulseTime = 0.5f, PulseAlpha = 0.5f;

    Image mEntryBg, mAptitudeIcon, mLight;
    Text mDes;

    /// <summary>For what is learnt, and for what is not.</summary>
    Sprite[] mBgs;
    Color mLearntColor, mClosedColor;

    public void InitItem(Static_GunTechnology_t gunTechnologyData, int gunAptitude)
    {
        var isLearnt = GameFunction.GetGunAptitudeScoreID(gunTechnologyData.GunId, gunAptitude) >= gunTechnologyData.UnlockGunAptitudeScoreID;
        (mEntryBg.Sprite, mDes.Color) = isLearnt ? (mBgs[0], mLearntColor) : (mBgs[1], mClosedColor);
        mDes.Value = gunTechnologyData.Des;
        if (StaticDataInterface.GunAptitudeScore.GetGunAptitudeScoreData(gunTechnologyData.UnlockGunAptitudeScoreID) is { } grade)
            Icons.Show("QualityImages/" + grade.Icon, mAptitudeIcon);
    }

    /// <summary>Lights up so many times, for ever with -1.</summary>
    public void PlayNewEntryAnim(int playTimes) =>
        new Sequence().Append(mLight.TweenAlpha(PulseAlpha, PulseTime)).Append(mLight.TweenAlpha(0, PulseTime)).Loops(playTimes).EndWith(this);
}
