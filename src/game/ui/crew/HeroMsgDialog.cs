namespace Dragonship.UI.Crew;

/// <summary>All about a crew member, whether the player has it or is only offered it.</summary>
public sealed class HeroMsgDialog : BaseDialog
{
    HeroUISkeletonCtr mHeroUiSkeletonG;
    Text mNameTxt, mLvTxt;
    Image mQualityLabelImg, mQualityBgImg;
    Image[] mStarImgs;
    HeroAttrItem[] mHeroAttrItems;
    SceneObject mLine1, mLine2;
    SkillUiItem[] mSkillUiItems;

    /// <summary>The column of what the stars bring, and the template of its lines.</summary>
    SceneObject mContentTran, mHeroUpStarAttrLineItem;

    protected override void OnStart()
    {
        if (GetParameter<HeroBaseInfo>("heroBaseInfo") is not { } hero) return;
        if (StaticDataInterface.Hero.GetData(hero.heroID) is not { } row)
        {
            Log.Error("不存在的" + hero.heroID);
            return;
        }
        HeroPortrait.Show(row, mHeroUiSkeletonG, mNameTxt, mQualityLabelImg, mQualityBgImg, mStarImgs);
        mLvTxt.Value = $"Lv.{hero.level}";
        HeroChart.Show(mHeroAttrItems, mLine1, mLine2, row.ID, hero.level, []);
        HeroSkills.Show(mSkillUiItems, row);
        HeroStarLines.Make(mHeroUpStarAttrLineItem, mContentTran, hero, row);
    }

    [ButtonCall]
    public void ButtonClick(string param)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (param == "Close") DialogManager.Instance.DestroyDialog(this);
    }
}
