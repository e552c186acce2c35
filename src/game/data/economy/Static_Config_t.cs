/*
 * One named value, kept as text until StaticConfig parses it.
 */
namespace Dragonship.Data;

/// <summary>Config</summary>
public sealed class Static_Config_t
{
    public string Key;
    public string Value;
    public string Description;
}
