namespace Dragonship.Engine;

/// <summary>The one random source of the game, so that a seed repeats a whole run.</summary>
public static class Dice
{
    public static Random Source { get; private set; } = new();
    public static void Seed(int seed) => Source = new(seed);
}
