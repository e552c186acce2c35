namespace Dragonship.Framework;

public static class EnumHelper
{
    /// <summary>The position of the first member with this value, or -1.</summary>
    public static int EnumIndex<T>(int value) where T : struct, Enum =>
        Array.FindIndex(Enum.GetValues<T>(), member => Convert.ToInt64(member) == value);

    /// <summary>The member of exactly this name, or the default.</summary>
    public static T FromString<T>(string str) where T : struct, Enum =>
        Array.IndexOf(Enum.GetNames<T>(), str) is var at and >= 0 ? Enum.GetValues<T>()[at] : default;
}
