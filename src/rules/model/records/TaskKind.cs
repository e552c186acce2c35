/*
 * Gives each family of tasks a fixed number, so reordering the names changes no value.
 */
namespace Dragonship.Model;

/// <summary>The families of tasks.</summary>
public enum TaskKind
{
    None = 0,
    Daily = 1,
    Week = 2,
    Achievement = 3,
    MainGuide = 4,
    WarOrderDaily = 5,
    WarOrderSeason = 6,
    Sample = 7,
    Library = 8,
    Challenge = 9,
    GoFishing = 10,
    OnLine = 11,
}
