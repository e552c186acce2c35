/*
 * Keeps a sorted dictionary of lists and a queue of spare ones. Adding takes a list from the queue
 * for a new key, and removing a key clears its list and puts it back, so a list obtained from here
 * must not be kept after its key is removed: it may later serve another key.
 */
using System.Diagnostics.CodeAnalysis;

namespace Dragonship.Framework;

/// <summary>Several values for each key, the keys in ascending order. Emptied lists are used again.</summary>
public sealed class MultiMap<T, K> where T : notnull
{
    const int MostSpare = 100;

    readonly SortedDictionary<T, List<K>> dictionary = [];
    readonly Queue<List<K>> queue = [];

    public int Count => dictionary.Count;
    /// <summary>
    /// Hands out the live list, or null for a missing key; GetAll copies instead.
    /// </summary>
    public List<K>? this[T key] => dictionary.GetValueOrDefault(key);
    public SortedDictionary<T, List<K>> GetDictionary() => dictionary;
    public KeyValuePair<T, List<K>> First() => dictionary.First();
    public T FirstKey() => First().Key;
    public bool ContainsKey(T key) => dictionary.ContainsKey(key);
    public bool Contains(T key, K value) => this[key]?.Contains(value) ?? false;
    public K[] GetAll(T key) => this[key]?.ToArray() ?? [];

    [return: MaybeNull]
    public K GetOne(T key) => this[key] is { Count: > 0 } list ? list[0] : default;

    public void Add(T key, K value)
    {
        if (!dictionary.TryGetValue(key, out var list)) dictionary[key] = list = FetchList();
        list.Add(value);
    }

    public bool Remove(T key, K value)
    {
        if (!dictionary.TryGetValue(key, out var list) || !list.Remove(value)) return false;
        // A key goes with its last value, so Count and First don't meet keys emptied this way.
        if (list.Count == 0) Remove(key);
        return true;
    }

    public bool Remove(T key)
    {
        if (!dictionary.Remove(key, out var list)) return false;
        RecycleList(list);
        return true;
    }

    /// <summary>
    /// These lists are not recycled and keep their values for whoever still holds them.
    /// </summary>
    public void Clear() => dictionary.Clear();

    public List<K> FetchList() => queue.TryDequeue(out var list) ? list : [];

    public void RecycleList(List<K> list)
    {
        if (queue.Count > MostSpare) return;
        list.Clear();
        queue.Enqueue(list);
    }
}
