using System.Collections;
using System.Reflection;

namespace Dragonship.Engine;

/// <summary>
/// Deep copies of object trees. A component is made anew and takes over its public fields, its [Content] members and the fields that
/// its template filled; references into the copied tree point into the copy, all others stay.
/// </summary>
public static class Copying
{
    static readonly Dictionary<Type, ComponentContent> contents = [];

    /// <summary>A live copy of a template or of a live object, without a parent.</summary>
    public static SceneObject Instantiate(this SceneObject source, SceneObject? parent = null)
    {
        var map = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = CopyTree(source, map, isLive: true);
        foreach (var (from, to) in map)
            if (from is Component component) ContentOf(component.GetType()).Copy(component, (Component)to, map);
        World.AddRoot(copy);
        if (parent != null) copy.SetParent(parent, keepWorldPlace: false);
        World.Awaken(copy);
        return copy;
    }

    /// <summary>A copy that stays a template, for templates that contain others.</summary>
    internal static SceneObject CopyTemplate(SceneObject source)
    {
        var map = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = CopyTree(source, map, isLive: false);
        foreach (var (from, to) in map)
            if (from is Component component) ContentOf(component.GetType()).Copy(component, (Component)to, map);
        return copy;
    }

    internal static ComponentContent ContentOf(Type type)
    {
        if (!contents.TryGetValue(type, out var content)) contents[type] = content = new(type);
        return content;
    }

    static SceneObject CopyTree(SceneObject source, Dictionary<object, object> map, bool isLive)
    {
        var copy = new SceneObject(source.Name, isLive);
        source.CopyBasicsTo(copy);
        map[source] = copy;
        foreach (var component in source.Components)
        {
            if (component.IsDestroyed) continue;
            var twin = (Component)Activator.CreateInstance(component.GetType(), nonPublic: true)!;
            twin.Object = copy;
            copy.AddCopied(twin);
            map[component] = twin;
        }
        foreach (var child in source.Children)
            if (!child.IsDestroyed) CopyTree(child, map, isLive).SetParent(copy, keepWorldPlace: false);
        return copy;
    }
}

/// <summary>Which members of a component class are content, worked out once per class.</summary>
sealed class ComponentContent
{
    readonly Dictionary<string, FieldInfo> fields = [];
    readonly List<FieldInfo> always = [];
    readonly List<PropertyInfo> properties = [];
    readonly List<Action<Component, Component>?> directly = [];

    public ComponentContent(Type type)
    {
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        for (var at = type; at != null && at != typeof(Component); at = at.BaseType)
        {
            // Screens keep their parts in private fields that the template fills; the engine's own components say what is content.
            var isEngine = at.Assembly == typeof(Component).Assembly;
            foreach (var field in at.GetFields(own))
            {
                if (isEngine && !field.IsPublic && !field.IsDefined(typeof(ContentAttribute))) continue;
                if (field.IsInitOnly || field.Name.Contains('<') || typeof(Delegate).IsAssignableFrom(field.FieldType)) continue;
                if (!fields.TryAdd(field.Name, field)) continue;
                if (field.IsPublic || field.IsDefined(typeof(ContentAttribute))) always.Add(field);
            }
            foreach (var property in at.GetProperties(own))
                if (property.IsDefined(typeof(ContentAttribute)) && property is { CanRead: true, CanWrite: true }) properties.Add(property);
        }
        directly.AddRange(properties.Select(MakeCopy));
    }

    /// <summary>The member that a template's attribute names: a field or a [Content] property.</summary>
    public MemberInfo? Find(string name) =>
        (MemberInfo?)properties.Find(p => NameOf(p) == name) ?? fields.GetValueOrDefault(name);

    /// <summary>All names that a template may set, for suggestions.</summary>
    public IEnumerable<string> Names => properties.Select(NameOf).Concat(fields.Keys);

    /// <summary>The fields among them.</summary>
    public IEnumerable<FieldInfo> Fields => fields.Values;

    static string NameOf(PropertyInfo property) =>
        property.GetCustomAttribute<ContentAttribute>()!.Name ?? char.ToLowerInvariant(property.Name[0]) + property.Name[1..];

    public void Copy(Component from, Component to, Dictionary<object, object> map)
    {
        to.Enabled = from.Enabled;
        to.TemplateFields = from.TemplateFields;
        foreach (var field in always) field.SetValue(to, Translate(field.GetValue(from), map));
        if (from.TemplateFields != null)
            foreach (var name in from.TemplateFields)
                if (fields.TryGetValue(name, out var field)) field.SetValue(to, Translate(field.GetValue(from), map));
        for (var i = 0; i < properties.Count; i++)
        {
            if (directly[i] is { } copy) copy(from, to);
            else properties[i].SetValue(to, Translate(properties[i].GetValue(from), map));
        }
    }

    /// <summary>Numbers, colours and texts go over as they are: nothing to translate, and no box for each.</summary>
    static Action<Component, Component>? MakeCopy(PropertyInfo property)
    {
        if (!property.PropertyType.IsValueType && property.PropertyType != typeof(string)) return null;
        var make = typeof(ComponentContent).GetMethod(nameof(CopyValue), BindingFlags.NonPublic | BindingFlags.Static)!;
        return (Action<Component, Component>)make.MakeGenericMethod(property.DeclaringType!, property.PropertyType).Invoke(null, [property])!;
    }

    static Action<Component, Component> CopyValue<TComponent, TValue>(PropertyInfo property) where TComponent : Component
    {
        var get = property.GetMethod!.CreateDelegate<Func<TComponent, TValue>>();
        var set = property.SetMethod!.CreateDelegate<Action<TComponent, TValue>>();
        return (from, to) => set((TComponent)to, get((TComponent)from));
    }

    static object? Translate(object? value, Dictionary<object, object> map)
    {
        switch (value)
        {
            case null or string or ValueType: return value;
            case SceneObject or Component: return map.GetValueOrDefault(value, value);
            case Array array:
                var copy = (Array)array.Clone();
                if (!array.GetType().GetElementType()!.IsValueType)
                    for (var i = 0; i < copy.Length; i++) copy.SetValue(Translate(array.GetValue(i), map), i);
                return copy;
            case IList list when value.GetType() is { IsGenericType: true } type:
                var fresh = (IList)Activator.CreateInstance(type)!;
                foreach (var item in list) fresh.Add(Translate(item, map));
                return fresh;
            case IMovable movable: return movable.MoveTo(target => map.GetValueOrDefault(target, target));
            default: return value;
        }
    }
}
