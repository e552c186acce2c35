using System.Collections;

namespace Dragonship.Tests;

/// <summary>Deeds by name, each with the story that it has to tell.</summary>
sealed class DeedTable : IEnumerable
{
    readonly OrderedDictionary<string, (Action<Deed> Act, string Story, Func<UserModel, object>? State, Action? Prepare)> deeds = [];

    public TheoryData<string> Names => [.. deeds.Keys];

    /// <summary>With a state, the story ends with it.</summary>
    public void Add(string name, Action<Deed> act, string story, Func<UserModel, object>? state = null, Action? prepare = null) => deeds.Add(name, (act, story, state, prepare));

    public void Check(string name)
    {
        var (act, story, state, prepare) = deeds[name];
        using var deed = new Deed(prepare);
        act(deed);
        var told = deed.End();
        Faults.Expect(story.Split("; ", StringSplitOptions.RemoveEmptyEntries).Where(deed.Errors.Contains));
        Assert.Equal(story, state == null ? told : $"{told} = {state(deed.Player)}");
    }

    public IEnumerator GetEnumerator() => deeds.Keys.GetEnumerator();
}
