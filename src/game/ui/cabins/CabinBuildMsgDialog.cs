namespace Dragonship.UI.Cabins;

/// <summary>A cabin's level: what it gives now, what the next one brings and what that costs.</summary>
public sealed class CabinBuildMsgDialog : CabinDialog
{
    CabinBuildNoProductionSpecialItem mLevel;

    protected override void OnStart() => Init();

    void Init()
    {
        mShipBuildType = GetParameter<ShipBuildType>("shipBuidType");
        CommonRefresh();
        mLevel.Init(mShipBuildType);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "Close") Leave();
    }
}
