namespace Dragonship.Engine;

/// <summary>
/// Breaks text into as few lines as can hold it, and where there is a choice at the places that read best: after a phrase rather than
/// inside it, since nobody here knows the words of the language.
/// </summary>
static class LineBreaks
{
    const string NeverFirst = "，。！？；：、）】》〉」』”’…—～·%％℃,.!?;:)]}>/+×";
    const string NeverLast = "（【《〈「『“‘([{<¥￥$#+×";
    const string SentenceEnds = "。！？；：…—";

    /// <summary>These mostly belong to the word before them, and numbers to what they count.</summary>
    const string Followers = "的了着过们么吗呢吧呀啊子儿个半之0123456789", Numbers = "0123456789一二两三四五六七八九十百千万几半";

    // What a break costs. Against it stands the room that it leaves in the line: the share of the line, squared.
    const float InSentence = 0.16f, InList = 0.25f, InPhrase = 0.75f, InWord = 1, InLetters = 10, Never = float.PositiveInfinity;

    /// <summary>A last line shorter than this, in em, looks lost: a single character with its full stop.</summary>
    const float Lonely = 2.5f;

    static readonly List<float> prices = [];
    static readonly List<(int Lines, float Cost, int Start)> ways = [];

    /// <summary>Adds the first character of each line. <paramref name="pens"/> tells in em where each character stands and where the last ends.</summary>
    public static void Find(List<MarkedRune> runes, List<float> pens, float maxWidth, List<int> lines)
    {
        maxWidth += 0.001f;
        for (int start = 0, end; start <= runes.Count; start = end + 1)
        {
            for (end = start; end < runes.Count && runes[end].Character != '\n';) end++;
            lines.Add(start);
            if (pens[end] - pens[start] > maxWidth) FindInParagraph(runes, pens, maxWidth, start, end, lines);
        }
    }

    static void FindInParagraph(List<MarkedRune> runes, List<float> pens, float maxWidth, int start, int end, List<int> lines)
    {
        SetPrices(runes, pens, maxWidth, start, end);
        ways.Clear();
        ways.Add(default);
        for (var to = start + 1; to <= end; to++) // the best way to have written everything up to here, with a line that ends here
        {
            var best = (Lines: int.MaxValue, Cost: 0f, Start: to - 1);
            var seen = to;
            while (seen > start + 1 && runes[seen - 1].Character == ' ') seen--;
            for (var from = to - 1; from >= start && (from == to - 1 || pens[seen] - pens[from] <= maxWidth); from--)
            {
                var (before, cost, _) = ways[from - start];
                if (before == int.MaxValue || prices[to - start] == Never) continue;
                var room = Math.Max(1 - (pens[seen] - pens[from]) / maxWidth, 0);
                cost += to < end ? prices[to - start] + room * room : pens[seen] - pens[from] < Lonely ? InPhrase : 0;
                if (before + 1 < best.Lines || (before + 1 == best.Lines && cost < best.Cost - 0.001f)) best = (before + 1, cost, from);
            }
            ways.Add(best);
        }
        var first = lines.Count;
        for (var at = ways[^1].Start; at > start; at = ways[at - start].Start) lines.Insert(first, at);
    }

    static void SetPrices(List<MarkedRune> runes, List<float> pens, float maxWidth, int start, int end)
    {
        prices.Clear();
        prices.Add(0);
        for (var i = start + 1; i < end; i++) prices.Add(PriceOf(runes[i - 1].Character, runes[i].Character));
        prices.Add(0);
        for (int from = start, to; from < end; from = to)
        {
            for (to = from + 1; prices[to - start] == Never;) to++;
            if (pens[to] - pens[from] <= maxWidth) continue;
            for (var i = from + 1; i < to; i++) prices[i - start] = InLetters; // a word longer than the line is cut after all
        }
    }

    static float PriceOf(int before, int after)
    {
        if (after == ' ' || Contains(NeverFirst, after) || Contains(NeverLast, before)) return Never;
        if (before == ' ' || Contains(SentenceEnds, before)) return 0;
        if (before == '，') return InSentence;
        if (before == '、') return InList;
        if (before == '/') return InPhrase;
        if (!IsWide(before) && !IsWide(after)) return Never;
        return before == after || Contains(Followers, after) || Contains(Numbers, before) ? InWord : InPhrase;
    }

    static bool Contains(string signs, int character) => character <= char.MaxValue && signs.Contains((char)character);

    static bool IsWide(int character) => character >= 0x2e80;
}
