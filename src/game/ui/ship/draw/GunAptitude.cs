namespace Dragonship.UI.Ship;

/// <summary>How well a gun is made: the grade, the number, and the way from the first grade to the last.</summary>
readonly record struct GunAptitude(Image GradeIcon, Text GradeName, Text Number, Image Bar)
{
    public void Show(string gunID, int aptitude)
    {
        Number.Value = $"{aptitude}";
        Bar.FillAmount = GetFill(gunID, aptitude);
        if (StaticDataInterface.GunAptitudeScore.GetGunAptitudeScoreData(GameFunction.GetGunAptitudeScoreID(gunID, aptitude)) is not { } grade) return;
        Icons.Show("QualityImages/" + grade.Icon, GradeIcon);
        GradeName.Value = grade.Name;
    }

    public static float GetFill(string gunID, int aptitude)
    {
        var (first, last) = (StaticDataInterface.GunAptitudeScore.GetNormalStage(), StaticDataInterface.GunAptitudeScore.GetLastStage());
        return last <= first ? 1 : (Math.Clamp(GameFunction.GetGunAptitudeScore(gunID, aptitude), first, last) - first) / (last - first);
    }
}
