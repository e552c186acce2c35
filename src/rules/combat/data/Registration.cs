using System.Reflection;

namespace Zu.Combat;

/// <summary>The registered classes of settings, wherever in the game they are declared.</summary>
static class Registration
{
    static readonly Dictionary<Type, List<Type>> classes = [];
    static readonly Dictionary<Type, RegistrationAttribute?> marks = [];

    /// <summary>The mark of the settings' very own class.</summary>
    public static TMark Of<TMark>(object settings) where TMark : RegistrationAttribute =>
        MarkOf(settings.GetType()) as TMark ?? throw new InvalidOperationException($"{settings.GetType().Name} has no {typeof(TMark).Name}.");

    /// <summary>All of a kind in the order of their numbers; equal ones go by the name of their execution, if they are skills, else as they are declared.</summary>
    public static List<Type> Classes(Type kind)
    {
        if (classes.TryGetValue(kind, out var known)) return known;
        return classes[kind] = [.. ComponentClasses.Of(kind).Where(type => MarkOf(type) != null).OrderBy(type => MarkOf(type)!.Order)
            .ThenBy(type => (MarkOf(type) as SkillAttribute)?.ExcutionType.Name, StringComparer.OrdinalIgnoreCase)];
    }

    public static List<string> Labels<TKind>() => Classes(typeof(TKind)).ConvertAll(type => MarkOf(type)!.Type);

    public static Type? Find<TKind>(string label) => Classes(typeof(TKind)).Find(type => MarkOf(type)!.Type == label);

    static RegistrationAttribute? MarkOf(Type type)
    {
        if (!marks.TryGetValue(type, out var mark)) marks[type] = mark = type.GetCustomAttribute<RegistrationAttribute>(inherit: false);
        return mark;
    }
}
