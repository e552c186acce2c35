namespace Dragonship.Engine;

/// <summary>Where a line may end: between Chinese characters and after spaces, never before closing or after opening punctuation.</summary>
static class LineBreaks
{
    const string NeverFirst = "，。！？；：、）】》〉」』”’…—～·%％℃,.!?;:)]}>/+×";
    const string NeverLast = "（【《〈「『“‘([{<¥￥$#+×";

    public static bool Allows(int before, int after)
    {
        if (before == ' ') return after != ' ';
        if (after == ' ' || IsClosing(after) || Contains(NeverLast, before)) return false;
        return IsWide(before) || IsWide(after);
    }

    public static bool IsClosing(int character) => Contains(NeverFirst, character);

    static bool Contains(string signs, int character) => character <= char.MaxValue && signs.Contains((char)character);

    static bool IsWide(int character) => character >= 0x2e80;
}
