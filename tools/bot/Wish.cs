namespace Dragonship.Bot;

/// <summary>Something that the player could buy now, if he had the price.</summary>
/// <param name="Worth">How much dearer than another wish it may be and still come first.</param>
sealed record Wish(string Name, string Ids, string Counts, double Worth, Action Buy)
{
    public List<(string Id, long Count)> Price { get; } = [.. Utils.ParseStrings(Ids).Zip(Utils.ParseLongStrings(Counts))];

    /// <summary>What of the ship it makes stronger; Even for all that helps no fight.</summary>
    public Strength Strength { get; init; }

    public double Cost => Price.Sum(part => part.Count);
    public bool IsAffordable => Price.All(part => part.Count <= Have(part.Id));

    /// <summary>What there is least of, compared with the price.</summary>
    public string Shortage => Price.MinBy(part => Have(part.Id) / Math.Max(1.0, part.Count)).Id;

    public static long Have(string id) => UserModel.Instance.mProps.GetValueOrDefault(id);
}
