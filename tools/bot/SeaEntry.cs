namespace Dragonship.Bot;

/// <summary>What one sea was like. Income and what is left are counted in units: one is what a small floater brings there.</summary>
sealed class SeaEntry
{
    public const int Goods = 3;

    /// <summary>Minutes from the start of the game.</summary>
    public double From, To;
    public double LongestWait, ShipAfter, Power, GunPower, Advised, Damage, Hull, Guns, Deck, Way;
    public int Stage, Purchases, Won, Lost, RouteWon, RouteLost, Islands, Crew;
    public double[] Left = [];

    /// <summary>Minutes by what the player waited for, and by what the dearest wish lacked.</summary>
    public readonly Dictionary<string, double> Waits = [], Missing = [];

    /// <summary>Coins, wood and food by where they came from.</summary>
    public readonly Dictionary<string, double[]> Sources = [];

    public bool IsOver => To > 0;
    public double Minutes => To - From;
    public double Income => Sources.Values.Sum(goods => goods.Sum());
}
