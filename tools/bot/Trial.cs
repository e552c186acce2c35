namespace Dragonship.Bot;

/// <summary>
/// A fight in which the hull is held at one mark, and all that it loses and regains is written down. From that one can tell how the same
/// fight would end if the enemies bit harder or softer.
/// </summary>
sealed class Trial
{
    /// <summary>Room below for the hardest blow, and above for a repair.</summary>
    const float Mark = 0.7f;

    const double Patience = 240;

    /// <summary>Parts of the whole hull.</summary>
    readonly List<double> changes = [];

    public Fight Fight { get; }

    /// <param name="health">How many times as long as in the table the enemies last.</param>
    public Trial(UserModel ship, int level, double health, int seed)
    {
        var data = Proof.Prepare(ship, level, seed);
        StaticDataInterface.Level.GetChapter(level)!.EnemyInitialHPkPower *= (float)health;
        Fight = Fight.Run(data, Patience, Note);
    }

    void Note()
    {
        var attributes = Voyage.Ship.AttributeComponent;
        var (hull, whole) = (Voyage.Ship.GetCurHp(), attributes.GetAbilityByType(AttributeType.MaxHp));
        if (hull < whole) changes.Add(hull / whole - Mark); // it is whole only at the start
        attributes.ChangeAbilityByType(AttributeType.Hp, Mark * whole - hull);
    }

    /// <summary>The part of the hull that is left at the end and at the worst moment, if enemies bite so many times as hard.</summary>
    public (double Hull, double Lowest) Replay(double bite)
    {
        double hull = 1, lowest = 1;
        foreach (var change in changes)
        {
            hull = Math.Min(1, hull + change * (change < 0 ? bite : 1));
            lowest = Math.Min(lowest, hull);
            if (hull <= 0) return (0, 0);
        }
        return Fight.IsWon ? (hull, lowest) : (0, 0);
    }
}
