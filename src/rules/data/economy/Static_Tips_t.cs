/*
 * Pairs a line of text with an id that rises by row.
 */
namespace Dragonship.Data;

/// <summary>One line.</summary>
public sealed class Static_Tips_t
{
    [Rising] public int Id;
    [Shown(34)] public string Des;
}
