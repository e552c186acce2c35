namespace Dragonship.Data;

/// <summary>One tuning value.</summary>
public sealed class Static_Config_t
{
    [Needed] public string Key;
    public string Value;

    // A column that the game does not read.
    public string Description;
}
