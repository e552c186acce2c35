namespace Dragonship.Framework;

/// <summary>Every draw of the game.</summary>
public static class RandomHelper
{
    /// <summary>A whole number from min to max - 1.</summary>
    public static int RandomRange(int min, int max) => max <= min ? min : Dice.Source.Next(min, max);

    /// <summary>A number from min to max, both ends included.</summary>
    public static float RandomRange(float min, float max) => min + (max - min) * (float)(Dice.Source.Next(1 << 24) / (double)((1 << 24) - 1));

    /// <summary>An element between the positions min (included) and max (excluded, -1 = to the end); nothing from an empty list.</summary>
    public static T? RandomItem<T>(IReadOnlyList<T>? list, int min = 0, int max = -1) =>
        list == null || list.Count == 0 ? default : list[RandomRange(min, max < 0 ? list.Count : max)];

    /// <summary>A position drawn by weight; positions without weight never come, and 0 answers when there is no other.</summary>
    public static int RandomWeightsIndex(IReadOnlyList<int> weightsList)
    {
        var rest = Draw(weightsList);
        for (var i = 0; i < weightsList.Count; i++)
        {
            if (weightsList[i] == 0) continue;
            if (weightsList[i] >= rest) return i;
            rest -= weightsList[i];
        }
        return 0;
    }

    /// <summary>An element drawn by weight; nothing when the lists differ in length. The first one may come without any weight.</summary>
    public static T? RandomItemByWeights<T>(IReadOnlyList<T> list, IReadOnlyList<int> weightsList)
    {
        if (list.Count != weightsList.Count) return default;
        var rest = Draw(weightsList);
        for (var i = 0; i < weightsList.Count; i++)
        {
            if (weightsList[i] >= rest) return list[i];
            rest -= weightsList[i];
        }
        return default;
    }

    /// <summary>The same elements in random order, in a new list.</summary>
    public static List<T> RandomSortList<T>(IReadOnlyList<T> listT)
    {
        var sorted = new List<T>(listT.Count);
        foreach (var item in listT) sorted.Insert(Dice.Source.Next(sorted.Count + 1), item);
        return sorted;
    }

    // From 0 to the sum, both included: the tables are balanced for this slight lead of the first entry.
    static int Draw(IReadOnlyList<int> weightsList)
    {
        var sum = 0;
        for (var i = 0; i < weightsList.Count; i++) sum += weightsList[i];
        return RandomRange(0, sum + 1);
    }
}
