namespace Dragonship.UI.Cabins;

/// <summary>What stands above the cabins: the player's own ship as it looks at sea, with whoever is on deck.</summary>
public sealed class UpperDeck : Component, IMessageHandler
{
    /// <summary>The parts of the ship's figure that rise above its rail.</summary>
    Figure[] mParts;
    HeroUISkeletonCtr[] mCrew;
    Image mPaintImg;

    /// <summary>The colour of the ship's side, stage by stage.</summary>
    Color[] mPaints;

    protected override void OnCreate()
    {
        foreach (var route in new[] { Constant.MSG_NOTIFY_UPHEROUID_CABINSHIPBUILD, Constant.MSG_NOTIFY_DOWNHEROUID_CABINSHIPBUILD, Constant.MSG_NOTIFY_REFRESH_SHIP_INFO })
            MessageManager.Instance.AddListener(route, this);
        var stage = UserModel.Instance.mShipStage;
        mPaintImg.Color = mPaints[Math.Clamp(stage, 1, mPaints.Length) - 1];
        foreach (var part in mParts)
        {
            part.Data = $"Common/Battle/Ship/{StaticDataInterface.ShipData.GetShipData(stage)?.ShipModleID}";
            part.Play("idle");
            ShipLooks.Dress(part, []);
        }
        ShowCrew();
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    // Who is new aboard joins them, and who goes down to the cabins is no longer up here.
    public void MessageCallbackHandler(string route, object? msg) => ShowCrew();

    void ShowCrew()
    {
        var player = UserModel.Instance;
        var onDeck = player.mShipBuildInfos.GetValueOrDefault(ShipBuildType.Deck)?.heroUIDs ?? [];
        for (var i = 0; i < mCrew.Length; i++)
        {
            var row = i < onDeck.Count && player.mMyHeroInfos.TryGetValue(onDeck[i], out var hero) ? StaticDataInterface.Hero.GetData(hero.heroID) : null;
            mCrew[i].Object.SetActive(row != null);
            if (row != null) mCrew[i].Init(row.SpineIndex);
        }
    }
}
