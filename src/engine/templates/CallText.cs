/*
 * Turns the call text of content into BoundCall objects. Read splits the text at semicolons,
 * matches each part against Form, finds the component class by name and lets Resolve pick the
 * overload and convert the constant. A part that cannot be bound goes to the fault callback and is
 * left out, so the other calls of the same text still work.
 */
using System.Reflection;
using System.Text.RegularExpressions;

namespace Dragonship.Engine;

/// <summary>Reads <c>ShopDialog.ButtonClick(close); Music.Toggle</c>.</summary>
static partial class CallText
{
    /// <summary>
    /// Reflection does not show private methods of a base class on the derived one, so OperationsOf
    /// asks class by class; DeclaredOnly keeps inherited methods from being listed at each step.
    /// </summary>
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// The third group fails without brackets and is empty for "()"; both count as no constant.
    /// </summary>
    [GeneratedRegex(@"^(\w+)\.(\w+)(?:\((.*)\))?$", RegexOptions.Singleline)]
    private static partial Regex Form { get; }

    /// <summary><paramref name="value"/> is the type that the event itself delivers, or null.</summary>
    public static List<BoundCall> Read(string text, Type? value, Action<string> fault)
    {
        // The split comes before the match, so a constant cannot contain a semicolon.
        var calls = new List<BoundCall>();
        foreach (var part in text.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var match = Form.Match(part);
            if (!match.Success)
                fault($"\"{part}\" is no call, write Class.Operation(value)");
            else if (ComponentClasses.Find(match.Groups[1].Value) is not { } target)
                fault($"unknown component \"{match.Groups[1].Value}\"{ContentFaults.DidYouMean(match.Groups[1].Value, ComponentClasses.Names)}");
            else if (Resolve(target, match.Groups[2].Value, match.Groups[3].Success ? match.Groups[3].Value : "", value, fault) is { } call)
                calls.Add(call);
        }
        return calls;
    }

    static BoundCall? Resolve(Type target, string name, string constant, Type? value, Action<string> fault)
    {
        var operations = OperationsOf(target).ToList();
        var named = operations.FindAll(o => o.Name == name);
        if (named.Count == 0)
        {
            fault($"unknown operation \"{target.Name}.{name}\"{ContentFaults.DidYouMean(name, operations.Select(o => o.Name))}");
            return null;
        }
        if (constant == "")
        {
            // The event's own value goes first: with a float event, Set(float) wins over Set().
            // There is no number conversion, so a float does not fit a double parameter.
            if (value != null && named.Find(o => o.GetParameters() is [var p] && p.ParameterType.IsAssignableFrom(value)) is { } withValue) return new(target, withValue, null);
            if (named.Find(o => o.GetParameters().Length == 0) is { } plain) return new(target, plain, null);
            // No overload without parameters is left here and OperationsOf yields none with two,
            // so the first one has exactly one.
            fault($"{target.Name}.{name} needs a value of type {named[0].GetParameters()[0].ParameterType.Name}");
            return null;
        }
        if (named.Find(o => o.GetParameters().Length == 1) is not { } operation)
        {
            fault($"{target.Name}.{name} takes no value");
            return null;
        }
        var type = operation.GetParameters()[0].ParameterType;
        // An empty set of words means that the operation takes every word. A word it does not know
        // is reported, but the call is bound all the same.
        if (type == typeof(string) && KnownWords.Of(operation) is { Count: > 0 } words && !words.Contains(constant)
            && !operation.GetCustomAttribute<ButtonCallAttribute>()!.OtherWords.Contains(constant))
            fault($"{target.Name}.{name} never asks for \"{constant}\"{ContentFaults.DidYouMean(constant, words)}");
        if (ContentValues.TryRead(type, constant, out var argument)) return new(target, operation, argument);
        fault($"{target.Name}.{name} takes a value of type {type.Name}, not \"{constant}\"");
        return null;
    }

    /// <summary>
    /// Goes from the class itself up to Component, so an override or a hiding method is found
    /// before the one it replaces.
    /// </summary>
    static IEnumerable<MethodInfo> OperationsOf(Type target)
    {
        for (var at = target; at != null && at != typeof(Component); at = at.BaseType)
            foreach (var method in at.GetMethods(Own))
                if (method.IsDefined(typeof(ButtonCallAttribute), inherit: true) && method.GetParameters().Length < 2) yield return method;
    }
}
