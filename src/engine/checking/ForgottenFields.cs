using System.Reflection;

namespace Dragonship.Engine;

/// <summary>A field for objects or components that cannot be null must be filled by its template; the compiler cannot see to that.</summary>
sealed class ForgottenFields : IContentRule
{
    readonly NullabilityInfoContext nullability = new();
    readonly Dictionary<Type, FieldInfo[]> needed = [];

    public void Check(ContentFaults faults)
    {
        // A misspelt name leaves its field empty too, and has been told already.
        var faulty = faults.Found.Select(fault => fault.File).ToHashSet();
        foreach (var path in Templates.Paths.Where(path => !faulty.Contains(path)))
            foreach (var component in Templates.Load(path, faults)?.GetComponentsInChildren<Component>(includeInactive: true) ?? [])
                foreach (var field in Needed(component.GetType()).Where(field => field.GetValue(component) == null))
                    faults.Add(path, 0, 0, $"{component} needs {field.Name}=\"#…\", unless the field may be null or is [SetByCode]");
    }

    FieldInfo[] Needed(Type type)
    {
        if (needed.TryGetValue(type, out var known)) return known;
        return needed[type] = [.. Copying.ContentOf(type).Fields.Where(field =>
            TemplateReferences.IsReference(field.FieldType) && !field.IsDefined(typeof(SetByCodeAttribute)) && nullability.Create(field).ReadState == NullabilityState.NotNull)];
    }
}
