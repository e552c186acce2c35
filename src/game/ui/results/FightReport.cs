/*
 * Fills its texts once, at start, from the statistics that BattleManager holds. It shows time,
 * total damage and remaining hull, then looks up the source with the most damage and shows its
 * name, picture and share; without a known source that part is hidden.
 */
namespace Dragonship.UI.Results;

/// <summary>A won fight in numbers, and who did the most for it.</summary>
public sealed class FightReport : Component
{
    Text mTimeTxt, mDamageTxt, mHullTxt, mBestTxt, mShareTxt;
    Image mBestIcon, mShareBar;
    SceneObject mBestObj;

    protected override void OnStart()
    {
        var manager = BattleManager.Instance;
        var deeds = manager.mDpsParameters.Values;
        var damage = deeds.Sum(deed => deed.mNum);
        mTimeTxt.Value = Utils.GetTimeMS((long)manager.mTotalTime);
        mDamageTxt.Value = GameFunction.GetScienceNumberNormalFont((long)damage);
        // With 450 of 600 points left this gives "75%". A missing ship or a maximum of zero gives
        // "100%" and avoids the division.
        mHullTxt.Value = manager.mBattleShipObjectData is { } ship && ship.GetMaxHp() > 0 ? $"{100 * ship.GetCurHp() / ship.GetMaxHp():0}%" : "100%";

        var best = deeds.MaxBy(deed => deed.mNum);
        // Damage above zero means that there is at least one entry, so best is not null here, and
        // the division for the share below is sound.
        var found = damage > 0 ? Find(best!.mKey) : null;
        mBestObj.SetActive(found != null);
        if (found is not var (name, picture)) return;
        // A fraction, as the bar needs it: 300 of 1200 is 0.25, written as "25%".
        var share = best!.mNum / damage;
        mBestTxt.Value = "今天的头功：" + name;
        mShareTxt.Value = $"{100 * share:0}%";
        EngineHelper.UpdateSprite(picture, mBestIcon, isSetNativeSize: false);
        mShareBar.FillAmount = 0;
        mShareBar.TweenFill(share, 0.8f).Delay(0.6f);
    }

    // Damage is counted by the skill that did it: a gun's shot or what one of the crew can do.
    static (string Name, string Picture)? Find(string skill)
    {
        // Guns are searched first, so a gun wins over a skill row with the same key.
        foreach (var gun in StaticDataInterface.GunType.Rows)
            if (gun.SkillMod == skill) return (gun.Name, $"Common/ImageRes/GunIcons/{gun.Icon}.png");
        foreach (var row in StaticDataInterface.Skill.Rows)
            if (row.SkillModel == skill) return (row.SkillName, $"Common/ImageRes/Skill/{row.SkillIcon}.png");
        return null;
    }
}
