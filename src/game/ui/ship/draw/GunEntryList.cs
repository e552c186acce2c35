namespace Dragonship.UI.Ship;

/// <summary>All that a gun can learn, one line a grade.</summary>
public sealed class GunEntryList : Component
{
    GunEntryItem mGunEntrObj;

    /// <summary>Shows the lines at an aptitude. Those that came since the old one light up so many times, for ever with -1; without an old one none does.</summary>
    public void Show(string gunID, int aptitude, int oldAptitude = -1, int pulses = 1)
    {
        foreach (var line in Object.Children)
            if (line != mGunEntrObj.Object) line.Destroy();
        var (before, now) = (GameFunction.GetGunAptitudeScoreID(gunID, oldAptitude), GameFunction.GetGunAptitudeScoreID(gunID, aptitude));
        foreach (var technology in StaticDataInterface.GunTechnology.GetGunTechnologyData(gunID))
        {
            var line = mGunEntrObj.Object.Instantiate(Object);
            line.SetActive(true);
            var entry = line.GetComponent<GunEntryItem>()!;
            entry.InitItem(technology, aptitude);
            if (oldAptitude > 0 && technology.UnlockGunAptitudeScoreID > before && technology.UnlockGunAptitudeScoreID <= now) entry.PlayNewEntryAnim(pulses);
        }
    }
}
