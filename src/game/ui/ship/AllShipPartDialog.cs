namespace Dragonship.UI.Ship;

/// <summary>All suits with their parts, and the bonus for the levels of all parts together.</summary>
public sealed class AllShipPartDialog : NoticeDialog
{
    const float GrowTime = 0.25f;

    SceneObject mShipShowItem, mShipShowParent;

    /// <summary>One for each attribute of the bonus.</summary>
    Text[] mEffectTxts;

    protected override void OnStart()
    {
        var growing = new Sequence();
        foreach (var suit in StaticDataInterface.ShipPartSuit.Rows)
        {
            var item = mShipShowItem.Instantiate(mShipShowParent);
            item.GetComponent<ShipShowItem>()!.Init(suit);
            item.LocalScale = new(0);
            growing.Append(item.TweenScale(1, GrowTime).With(Ease.OutBack));
        }
        if (StaticDataInterface.ShipPartSampleLevel.GetLevelData(GameFunction.GetShipPartAllLevel()) is not { } row) return;
        var values = CellLists.Floats(row.AttributeValue);
        for (var i = 0; i < mEffectTxts.Length; i++)
            mEffectTxts[i].Value = $"+{GameFunction.GetPercent(values.ElementAtOrDefault(i))}%";
    }
}
