/*
 * Compares the present ship with the next one and carries out the promotion. Init draws both ships
 * and, below the highest stage, the two conditions and the price, through ShowReady; LookAgain
 * repeats that last part when the player returns. The button sends the request, and on success the
 * callback given by the opener runs before this dialog is destroyed.
 */
namespace Dragonship.UI.Ship;

/// <summary>The ship's promotion: the ship as it is, the one it can become, and what that takes.</summary>
public sealed class BuildShipUpStageDialog : BaseDialog
{
    Image mOldShipImg, mNewShipImg;
    ReadyLook mUpStageLook;
    Text mOldShipTxt, mNewShipTxt, mDesTxt;
    ShipTaskItem mBuildTask, mChapterTask;
    SceneObject mUpStageBtn;
    GoodsItem[] mPropImgs;
    Text[] mPropTxts;

    CostCells Costs => new(mPropImgs, mPropTxts);
    static Static_ShipData_t? Stage => StaticDataInterface.ShipData.GetShipData(UserModel.Instance.mShipStage);

    protected override void OnStart() => Init();

    // What was missing may have come, from the shop for example.
    protected override void LookAgain(bool isNewDay)
    {
        // The button is visible only if Init found a further stage, so its state tells whether
        // there is anything to check again.
        if (mUpStageBtn.ActiveSelf && Stage is { } row) ShowReady(row);
    }

    void Init()
    {
        var (ships, stage) = (StaticDataInterface.ShipData, UserModel.Instance.mShipStage);
        // Capped at the last stage, where the same ship then stands on both sides: at stage 6 of
        // 6, Min(7, 6) gives 6.
        var next = ships.GetShipData(Math.Min(stage + 1, ships.GetMaxStage()));
        ShowShip(Stage, mOldShipImg, mOldShipTxt);
        ShowShip(next, mNewShipImg, mNewShipTxt);
        mDesTxt.Value = next?.Des ?? "";

        var canGrow = stage < ships.GetMaxStage();
        mBuildTask.SetActive(canGrow);
        mChapterTask.SetActive(canGrow);
        mUpStageBtn.SetActive(canGrow);
        // Without a further stage, or without a row for this one, there is no price to show.
        if (canGrow && Stage is { } row) ShowReady(row);
        else Costs.Hide();
    }

    void ShowReady(Static_ShipData_t row)
    {
        // Both are called before they are combined, because each also draws its part of the
        // dialog; a direct && would leave the price undrawn while a condition is unmet.
        var (isAllowed, isPayable) = (IsConditionEnough(row), IsPropEnough(row));
        mUpStageLook.Show(isAllowed && isPayable);
    }

    /// <summary>Shows the two conditions and answers whether they are met.</summary>
    bool IsConditionEnough(Static_ShipData_t row)
    {
        // This result just marks the task line; whether the ship may be promoted is answered by
        // GameFunction below.
        mBuildTask.InitAllBuild(IsAllBuilt(row));
        mChapterTask.InitChapter(row);
        return GameFunction.ShipCanUpStage();
    }

    /// <summary>
    /// Draws the cost cells and passes on whether the player can pay.
    /// </summary>
    bool IsPropEnough(Static_ShipData_t row) => Costs.Show(row.UseGoodsIDs, row.UseGoodsCounts);

    // Cabins only have to be there; what stands on deck must be built as far as this ship lets it.
    static bool IsAllBuilt(Static_ShipData_t ship) => CellLists.Numbers(ship.UnlockBuildIDs).Zip(CellLists.Numbers(ship.BuildMaxLevels)).All(cap =>
        UserModel.Instance.mShipBuildInfos.GetValueOrDefault((ShipBuildType)cap.First) is { } facility
        && (facility.GetRow()?.BuildPageType != (int)BuildPageType.Deck || facility.buildLevel >= cap.Second));

    [ButtonCall]
    public void UpStageBtnClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        ApiHelper.ShipUpStage(result =>
        {
            // On any other result the dialog stays as it is, and the player can try again.
            if (result != ApiHelper.Done) return;
            DialogManager.Instance.AddTipDialog("晋升成功");
            AudioManager.Instance.PlaySound("Sound/LevelUp.mp3");
            // An opener that gave no callback keeps this dialog open after the promotion.
            if (GetParameter<Action>("callBack") is not { } callBack) return;
            callBack();
            DialogManager.Instance.DestroyDialog(this);
        });
    }

    [ButtonCall]
    public void CloseBtnClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }

    static void ShowShip(Static_ShipData_t? ship, Image picture, Text name)
    {
        if (ship == null) return;
        name.Value = ship.Name;
        Icons.Show("CabinOutShipBuild/" + ship.Icon, picture);
    }
}
