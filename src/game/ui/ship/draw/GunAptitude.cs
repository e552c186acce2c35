namespace Dragonship.UI.Ship;

/// <summary>How well a gun is made: the grade, the number, and the way from the first grade to the last.</summary>
public sealed class GunAptitude : Component
{
    Image mGunAptitudeIdIcon, mGunAptitudeSlider;
    Text mGunAptitudeValue, mGradeName;

    public void Show(string gunID, int aptitude)
    {
        ShowGrade(GameFunction.GetGunAptitudeScoreID(gunID, aptitude));
        mGunAptitudeValue.Value = $"{aptitude}";
        mGunAptitudeSlider.FillAmount = GetFill(gunID, aptitude);
    }

    public void ShowGrade(int gradeID)
    {
        if (StaticDataInterface.GunAptitudeScore.GetGunAptitudeScoreData(gradeID) is not { } grade) return;
        GunPictures.Show("QualityImages/" + grade.Icon, mGunAptitudeIdIcon);
        mGradeName.Value = grade.Name;
    }

    /// <summary>Number and bar on their way from one aptitude to another.</summary>
    public Sequence Grow(string gunID, int from, int to, float seconds) => new Sequence()
        .Append(mGunAptitudeSlider.TweenFill(GetFill(gunID, to), seconds))
        .Join(Tween.Value(from, to, seconds, value => mGunAptitudeValue.Value = $"{(int)value}"));

    static float GetFill(string gunID, int aptitude)
    {
        var (first, last) = (StaticDataInterface.GunAptitudeScore.GetNormalStage(), StaticDataInterface.GunAptitudeScore.GetLastStage());
        return last <= first ? 1 : (Math.Clamp(GameFunction.GetGunAptitudeScore(gunID, aptitude), first, last) - first) / (last - first);
    }
}
