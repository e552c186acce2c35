using System.Reflection;

namespace Dragonship.Engine;

/// <summary>The component classes by the names that content uses, gathered once from the engine and everything built upon it.</summary>
public static class ComponentClasses
{
    static readonly Lazy<Dictionary<string, Type>> byName = new(Gather);

    public static Type? Find(string name) => byName.Value.GetValueOrDefault(name);

    public static IEnumerable<string> Names => byName.Value.Keys;

    /// <summary>All classes that can be made and are of this type, in the engine and everything built upon it.</summary>
    public static IEnumerable<Type> Of(Type kind) =>
        OurAssemblies().SelectMany(a => a.GetTypes()).Where(t => t is { IsAbstract: false, IsGenericTypeDefinition: false } && t.IsAssignableTo(kind));

    static Dictionary<string, Type> Gather()
    {
        var found = new Dictionary<string, Type>();
        // Classes inside others come last: their names need not be unique.
        foreach (var type in OurAssemblies().SelectMany(a => a.GetTypes()).OrderBy(t => t.IsNested))
        {
            if (!type.IsAssignableTo(typeof(Component)) || type.IsGenericTypeDefinition || found.TryAdd(type.Name, type) || type.IsNested) continue;
            Log.Error($"Two component classes are called {type.Name}: {found[type.Name].FullName} and {type.FullName}");
        }
        return found;
    }

    // All that lie beside the program: the runtime itself loads an assembly only when its first type is used.
    static List<Assembly> OurAssemblies()
    {
        var engine = typeof(Component).Assembly;
        var family = engine.GetName().Name!.Split('.')[0];
        // With options .NET compares the names itself; without, it leaves that to Windows, and Wine finds none of them.
        return [.. Directory.EnumerateFiles(AppContext.BaseDirectory, family + ".*.dll", new EnumerationOptions()).Order().Select(file => Assembly.Load(Path.GetFileNameWithoutExtension(file)))];
    }
}
