namespace Dragonship.UI.Voyage;

/// <summary>A buried box: it is dug out at once, and the ship sails on when its content is put away.</summary>
public sealed class BoxInTheGroundDialog : StopDialog
{
    protected override void OnStart() => RunningManager.Instance.ReceiveBoxIslandReward((code, goods) =>
    {
        if (code == ApiHelper.Done) GameFunction.OpenRewardDialog(goods, GoOn);
        else Close();
    });
}
