/*
 * Explains one item that the caller passes as goodsInfo. Describe finds name and text in the table
 * for its type, and OnStart writes them and sets up the picture. When there is no item or no
 * description, the fields stay as they were.
 */
namespace Dragonship.UI.Rewards;

/// <summary>What a thing is and what it is good for.</summary>
public sealed class PropMsgDialog : BaseDialog
{
    Text mNameTxt, mDesTxt;
    GoodsItem mGoodItem;

    protected override void OnStart()
    {
        if (GetParameter<GoodsInfo>("goodsInfo") is not { type: not GoodsType.None } goods || Describe(goods) is not var (name, description)) return;
        (mNameTxt.Value, mDesTxt.Value) = (name, description);
        mGoodItem.Init(goods, false);
        // Init has filled the cell by now; here the level or count is hidden, as the dialog is
        // about the kind of thing and not an amount. Each type has its own call, and a crew member
        // needs none.
        switch (goods.type)
        {
            case GoodsType.Hero: break;
            case GoodsType.Treasure: mGoodItem.TreasureHideLv(); break;
            case GoodsType.Salvage: mGoodItem.SalvageHideCount(); break;
            case GoodsType.Collection: mGoodItem.CollectionHideLv(); break;
            case GoodsType.ShipPart: mGoodItem.ShipPartHideCount(); break;
            default: mGoodItem.PropHideCount(); break;
        }
        mGoodItem.SetIsNew(false);
    }

    static (string Name, string Description)? Describe(GoodsInfo goods)
    {
        var id = goods.ID;
        // The order matters: a case with a condition falls through to the plain case of its type
        // further down when the row is missing, and that one logs the id and returns null. Types
        // not named here are looked up as props.
        switch (goods.type)
        {
            case GoodsType.Hero when StaticDataInterface.Hero.GetDataByTypeID(id) is { } row: return (row.Name, row.Des);
            case GoodsType.Treasure when StaticDataInterface.Treasure.GetTreasure(id) is { } row: return (row.Name, StaticDataInterface.Treasure.GetTreasureDes(id, 1));
            case GoodsType.Salvage when StaticDataInterface.Drift.GetDrift(id) is { } row: return (row.Name, row.Des);
            case GoodsType.Collection when StaticDataInterface.Collectibles.GetCollectibles(id) is { } row: return (row.Name, row.Des);
            case GoodsType.ShipPart: return DescribePart(id);
            case GoodsType.Hero: Log.Error("Hero表中不存在" + id); return null;
            case GoodsType.Treasure or GoodsType.Salvage or GoodsType.Collection: Log.Error("不存在的" + id); return null;
            default:
                if (StaticDataInterface.Props.GetProps(id) is { } item) return (item.Name, item.Des);
                Log.Error("Prop表中不存在" + id);
                return null;
        }
    }

    static (string, string)? DescribePart(string id)
    {
        // A part that the player owns is described at its own quality level, any other at level 1.
        var level = UserModel.Instance.mNewShipPartInfos.GetValueOrDefault(id)?.qualityLevel ?? 1;
        if (StaticDataInterface.ShipPart.GetShipPartData(id, level) is not { } row) return null;
        // The text holds the mark <0> where the percentage belongs; a text without it is left
        // unchanged.
        return (row.Name, row.Des.Replace("<0>", $"{GameFunction.GetPercent(row.AttributeValue)}%"));
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }
}
