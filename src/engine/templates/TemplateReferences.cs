/*
 * Turns the names written in a template's attributes into objects or components and hands them to
 * the fields through setters. While a template is read, the two Add methods collect the objects it
 * creates and one deferred lookup for each reference; nothing is searched yet. Resolve then runs
 * the lookups, so it has to come after the last Add, or a name may miss an object or settle on a
 * farther one. Each lookup goes through Find and Nearest to objects, then through Pick to what the
 * field's type can hold. Failures go to the report callback with the attribute as their place, and
 * the remaining lookups still run.
 */
using System.Xml.Linq;

namespace Dragonship.Engine;

/// <summary>
/// The <c>#Name</c> references of one template, resolved when all its objects stand. A name means the nearest object that bears it: first
/// below the component's own object, then below each parent. <c>#Cells/*</c> means all children.
/// </summary>
sealed class TemplateReferences(Action<XObject, string> report)
{
    readonly List<SceneObject> objects = [];
    readonly List<Action> open = [];

    /// <summary>Whether fields of this type hold objects or components, alone or as a list.</summary>
    public static bool IsReference(Type type)
    {
        type = ContentLists.ItemType(type) ?? type;
        // Generic interfaces are left out; a list counts only through its item type, taken above.
        return type == typeof(SceneObject) || type.IsAssignableTo(typeof(Component)) || type.IsInterface && !type.IsGenericType;
    }

    /// <summary>The object itself or the component of the type on it.</summary>
    public static object? Pick(SceneObject found, Type type)
    {
        if (type == typeof(SceneObject)) return found;
        foreach (var component in found.Components)
            if (type.IsInstanceOfType(component)) return component;
        return null;
    }

    public static IEnumerable<string> NamesBelow(SceneObject top) => top.Children.SelectMany(c => NamesBelow(c).Prepend(c.Name));

    public void Add(SceneObject written) => objects.Add(written);

    /// <summary>
    /// A list field is set even when nothing was found, then with an empty list. A single field is
    /// set only by exactly one match; with none or several it keeps its value.
    /// </summary>
    public void Add(Component owner, Type type, string names, XAttribute place, Action<object> set) => open.Add(() =>
    {
        var item = ContentLists.ItemType(type);
        var items = new List<object>();
        foreach (var part in names.Split(',', StringSplitOptions.TrimEntries))
            foreach (var found in Find(owner.Object, part.TrimStart('#'), place))
            {
                if (Pick(found, item ?? type) is { } picked) items.Add(picked);
                else report(place, $"{found.Name} has no {(item ?? type).Name}");
            }
        if (item != null) set(ContentLists.Make(type, item, items));
        else if (items.Count == 1) set(items[0]);
        else if (items.Count > 1) report(place, $"\"{names}\" means {items.Count} objects, the field holds one");
    });

    public void Resolve()
    {
        foreach (var resolve in open) resolve();
    }

    IEnumerable<SceneObject> Find(SceneObject from, string path, XAttribute place)
    {
        var steps = path.Split('/');
        var found = new List<SceneObject>();
        if (Nearest(from, steps[0], place) is { } first) found.Add(first);
        foreach (var step in steps.Skip(1))
        {
            var next = new List<SceneObject>();
            foreach (var at in found)
            {
                if (step == "*") next.AddRange(at.Children);
                else if ((at.Find(step) ?? at.FindDeep(step)) is { } inner) next.Add(inner);
                else report(place, $"no object \"{step}\" in {at.Name}{ContentFaults.DidYouMean(step, NamesBelow(at))}");
            }
            found = next;
        }
        return found;
    }

    SceneObject? Nearest(SceneObject from, string name, XAttribute place)
    {
        var named = objects.FindAll(o => o.Name == name);
        // Climbs from the asking object, itself included, and stops at the first level with a
        // match. Two matches at that level are reported, yet the one added first is still used.
        for (var at = from; at != null && named.Count > 0; at = at.Parent)
        {
            var near = named.FindAll(o => IsWithin(o, at));
            if (near.Count > 1) report(place, $"{near.Count} objects are called \"{name}\", name the way to yours: {string.Join(" or ", near.Take(2).Select(o => $"#{o.Parent?.Name}/{name}"))}");
            if (near.Count > 0) return near[0];
        }
        // Reached only when no added object of that name shares an ancestor with the asker;
        // FindDeep can still meet objects that were never added.
        for (var at = from; at != null; at = at.Parent)
            if (at.FindDeep(name) is { } inner) return inner;
        report(place, $"no object \"{name}\"{ContentFaults.DidYouMean(name, objects.Select(o => o.Name))}");
        return null;
    }

    static bool IsWithin(SceneObject inner, SceneObject outer)
    {
        for (var at = inner; at != null; at = at.Parent)
            if (at == outer) return true;
        return false;
    }
}
