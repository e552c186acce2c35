using System.Reflection;

namespace Zu.Combat;

/// <summary>The registration marks of classes of settings, each read only once.</summary>
static class Registration<TMark> where TMark : Attribute
{
    static readonly Dictionary<Type, TMark> marks = [];

    public static TMark Of(object settings)
    {
        var type = settings.GetType();
        if (!marks.TryGetValue(type, out var mark))
            marks[type] = mark = type.GetCustomAttribute<TMark>() ?? throw new InvalidOperationException($"{type.Name} has no {typeof(TMark).Name}.");
        return mark;
    }
}
