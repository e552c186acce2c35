/*
 * Finds a picture by ID or draws one by Weight, with the weights in the same order as the rows.
 */
namespace Dragonship.Data;

/// <summary>Pictures to put together.</summary>
public sealed class StaticPuzzle() : StaticMap<string, Static_Puzzle_t>("Puzzle", row => row.ID)
{
    public Static_Puzzle_t? GetPuzzleData(string? id) => Find(id);
    public Static_Puzzle_t? GetRandomPuzzle() => RandomHelper.RandomItemByWeights(Rows, [.. Rows.Select(row => row.Weight)]);
}
