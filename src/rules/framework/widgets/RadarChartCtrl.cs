namespace Dragonship.Framework;

/// <summary>Gives a chart of six corners values to look at while its screen is being made.</summary>
public sealed class RadarChartCtrl : Component
{
    public RadarChart radarChart;

    protected override void OnStart()
    {
        radarChart.SetRadarChart();
        radarChart.SetRatioList([0.5f, 0.4f, 0.3f, 0.5f, 0.7f, 1]);
    }
}
