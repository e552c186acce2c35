using System.Reflection;

namespace Dragonship.Engine;

/// <summary>
/// One operation of a component, named by content, with at most one constant. The component is looked for on the calling object, then
/// upwards, then in the rest of its tree, then everywhere.
/// </summary>
public sealed class BoundCall
{
    readonly Type target;
    readonly MethodInfo operation;
    readonly object? constant;
    readonly bool takesValue;

    internal BoundCall(Type target, MethodInfo operation, object? constant)
    {
        this.target = target;
        this.operation = operation;
        this.constant = constant;
        takesValue = operation.GetParameters().Length == 1;
    }

    public string Name => $"{target.Name}.{operation.Name}";

    /// <summary>Calls the operation; <paramref name="value"/> takes the place of a missing constant.</summary>
    public void Invoke(SceneObject caller, object? value = null)
    {
        if (FindTarget(caller) is not { } component)
        {
            Log.Error($"{caller.Path}: nobody is there to answer {this}");
            return;
        }
        try
        {
            operation.Invoke(component, BindingFlags.DoNotWrapExceptions, null, takesValue ? [constant ?? value] : null, null);
        }
        catch (Exception e)
        {
            Log.Error($"{caller.Path}: {this} failed", e);
        }
    }

    public override string ToString() => constant == null ? Name : $"{Name}({constant})";

    Component? FindTarget(SceneObject caller)
    {
        var top = caller;
        for (var at = caller; at != null; at = at.Parent)
        {
            if (FindOn(at) is { } found) return found;
            top = at;
        }
        if (FindBelow(top) is { } near) return near;
        foreach (var root in World.Roots)
            if (root != top && FindBelow(root) is { } far) return far;
        return null;
    }

    Component? FindOn(SceneObject place)
    {
        foreach (var component in place.Components)
            if (target.IsInstanceOfType(component) && !component.IsDestroyed) return component;
        return null;
    }

    Component? FindBelow(SceneObject top)
    {
        if (FindOn(top) is { } own) return own;
        foreach (var child in top.Children)
            if (FindBelow(child) is { } found) return found;
        return null;
    }
}
