namespace Dragonship.Model;

/// <summary>One game of the cup shuffle.</summary>
public sealed class SanXianGuiDongInfo
{
    /// <summary>How often two cups change places.</summary>
    public int times;

    public float speed;

    /// <summary>The kind of each move, numbered from 1.</summary>
    public List<int> actionTypes = [];

    /// <summary>What lies under the three cups; null under the empty one.</summary>
    public List<GoodsInfo?> goodsList = [];
}
