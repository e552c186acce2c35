namespace Dragonship.UI.Crew;

/// <summary>All about a crew member, whether the player has it or is only offered it.</summary>
public sealed class HeroMsgDialog : BaseDialog
{
    HeroPortrait mPortrait;
    HeroChart mChart;
    HeroSkills mSkills;
    HeroStarLines mStarLines;
    Text mLvTxt;

    protected override void OnStart()
    {
        if (GetParameter<HeroBaseInfo>("heroBaseInfo") is not { } hero) return;
        if (StaticDataInterface.Hero.GetData(hero.heroID) is not { } row)
        {
            Log.Error("不存在的" + hero.heroID);
            return;
        }
        mPortrait.Show(row);
        mLvTxt.Value = $"Lv.{hero.level}";
        mChart.Show(row.ID, hero.level, []);
        mSkills.Show(row);
        mStarLines.Show(hero, row);
    }

    [ButtonCall]
    public void ButtonClick(string param)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (param == "Close") DialogManager.Instance.DestroyDialog(this);
    }
}
