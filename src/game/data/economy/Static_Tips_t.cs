/*
 * Pairs a number with the text in Des.
 */
namespace Dragonship.Data;

/// <summary>One line.</summary>
public sealed class Static_Tips_t
{
    public int Id;
    public string Des;
}
