namespace Dragonship.UI.Cabins;

/// <summary>The row below the cabins: all harvests, all starts and all shifts with one tap each.</summary>
public sealed class CabinButtons : Component
{
    SceneObject mOneKeyGetRewardObj, mOneKeyPlantObj;

    CabinBuildStage Stage => Object.GetComponentInParent<CabinBuildStage>()!;

    /// <summary>What is ready comes first; then the same place starts the next round.</summary>
    public void RefreshOneKeyBtns()
    {
        var hasHarvest = GameFunction.CabinBuildIsCanGetReward();
        mOneKeyGetRewardObj.SetActive(hasHarvest);
        mOneKeyPlantObj.SetActive(!hasHarvest);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (name)
        {
            case "Close": Stage.CloseAnim(); break;
            case "OneGet":
                Harvest.ReceiveAll();
                OnDone(Stage.Tips.Received);
                break;
            case "OneKeyPlant": ApiHelper.OneKeyCanbinPlant((_, _) => OnDone("一键开始生产")); break;
            case "OneKeyOnWar": ApiHelper.ShipBuildOneKeyOnWarHero(_ => OnDone(Stage.Tips.Placed)); break;
            case "Collections": DialogManager.Instance.CreateDialog(Constant.CollectionDialog); break;
            case "FindMaterial": DialogManager.Instance.CreateDialog(Constant.ResearchMaterialDialog); break;
        }
    }

    void OnDone(string tip)
    {
        DialogManager.Instance.AddTipDialog(tip);
        Stage.RefreshState();
    }
}
