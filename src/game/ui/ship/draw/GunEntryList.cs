namespace Dragonship.UI.Ship;

/// <summary>All that a gun can learn, one line a grade.</summary>
readonly record struct GunEntryList(SceneObject Template, SceneObject Root)
{
    /// <summary>Makes the lines at an aptitude. Those that came since the old one light up so many times, for ever with -1; without an old one none does.</summary>
    public List<SceneObject> Show(string gunID, int aptitude, int oldAptitude = -1, int pulses = 1)
    {
        var lines = new List<SceneObject>();
        var (before, now) = (GameFunction.GetGunAptitudeScoreID(gunID, oldAptitude), GameFunction.GetGunAptitudeScoreID(gunID, aptitude));
        foreach (var technology in StaticDataInterface.GunTechnology.GetGunTechnologyData(gunID))
        {
            lines.Add(Template.Instantiate(Root));
            var entry = lines[^1].GetComponent<GunEntryItem>()!;
            entry.InitItem(technology, aptitude);
            if (oldAptitude > 0 && technology.UnlockGunAptitudeScoreID > before && technology.UnlockGunAptitudeScoreID <= now) entry.PlayNewEntryAnim(pulses);
        }
        return lines;
    }
}
