/*
 * Shows the goods just received and hands over to further dialogs for special ones. OnStart picks
 * one of two layouts for the whole list, adds the cells, and then asks for the crew dialog after a
 * short delay and the collection dialog at once. When the crew dialog has been created, StepBehind
 * hides this one. A tap closes it through CloseAndCallBack.
 */
namespace Dragonship.UI.Rewards;

/// <summary>What the player just got. New crew members and curios introduce themselves.</summary>
public sealed class ShowRewardPropsDialog : BaseDialog
{
    const float CellScale = 0.9f, CellDelay = 0.05f, HeroDelay = 0.3f, HideDelay = 0.5f;

    GoodsItem mGoodsItem;

    /// <summary>Where crew members and their cards are laid out, and where all else is.</summary>
    SceneObject mContent1, mContent2;
    List<GoodsInfo> mGoodList = [];

    protected override void OnStart()
    {
        if (GetParameter<List<GoodsInfo>>("goodlist") is not { } goods) return;
        mGoodList = goods;
        var parent = GetParentTran();
        parent.SetActive(true);
        HeroBaseInfo? hero = null;
        foreach (var good in mGoodList)
        {
            // Props with a count of zero get no cell, though GetParentTran still counts them when
            // it picks the layout.
            if (good is { type: GoodsType.Props, count: 0 }) continue;
            var cell = AddCell(parent, good);
            if (good.type != GoodsType.Hero) continue;
            cell.SetIsNew(true);
            // Each crew member overwrites the one before, so only the last is introduced, and only
            // if it carries heroInfo.
            hero = good.parameters?.GetValueOrDefault("heroInfo") as HeroBaseInfo;
        }
        if (hero != null) StartSchedulerOnce(() => DialogManager.Instance.ReplaceDialog(Constant.SturdyCrewDialog, new() { ["heroBaseInfo"] = hero }, StepBehind), HeroDelay);
        var collections = mGoodList.FindAll(good => good.type == GoodsType.Collection);
        // Only the collections are passed on, since CollectionShowDialog stops at the first entry
        // of another type.
        if (collections.Count > 0) DialogManager.Instance.ReplaceDialog(Constant.CollectionShowDialog, new() { ["collectionShowInfo"] = collections });
    }

    // The card of the new hand is narrower than the list, which comes back when the card has gone.
    void StepBehind(bool isCreated)
    {
        if (isCreated) Hide(HideDelay);
    }

    GoodsItem AddCell(SceneObject parent, GoodsInfo good)
    {
        var cell = mGoodsItem.Object.Instantiate(parent);
        cell.SetActive(true);
        // Starts at scale zero, so the cell stays unseen until its delay is over.
        cell.LocalScale = default;
        // The new cell is counted too: in an empty parent the first waits 0.05 seconds and the
        // third 0.15, so they pop up one after another.
        cell.TweenScale(CellScale, 0.25f).With(Ease.OutBack).Delay(CellDelay * parent.Children.Count);
        var item = cell.GetComponent<GoodsItem>()!;
        item.Init(good, true);
        return item;
    }

    SceneObject GetParentTran()
    {
        // Props without a row in the table drop out here.
        var items = mGoodList.Where(good => good.type == GoodsType.Props).Select(good => StaticDataInterface.Props.GetProps(good.ID)).OfType<Static_Prop_t>().ToList();
        var hasHero = mGoodList.Exists(good => good.type == GoodsType.Hero) || items.Exists(item => item.Type == (int)PropType.HeroSuiPian);
        // Besides crew members and their cards, a list without any known props goes to mContent1
        // as well, such as one with only collections.
        return hasHero || items.Count == 0 ? mContent1 : mContent2;
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        CloseAndCallBack();
    }
}
