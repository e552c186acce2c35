namespace Dragonship.Data;

/// <summary>The quality of items, heroes and guns: the lower, the better.</summary>
public enum QualityType
{
    None = 0,
    Q100 = 100,
    Q101 = 101,
    Q102 = 102,
    Q103 = 103,
    Q104 = 104,
    Q105 = 105,
    Q106 = 106,
    Q107 = 107,
}
