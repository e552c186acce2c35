using System.Reflection;

namespace Dragonship.Battle;

/// <summary>The templates that the fights at sea can cast, and the executions that run them.</summary>
public static class SkillTemplates
{
    static readonly Dictionary<Type, Func<BattleSkillExecution>> executions = typeof(SkillTemplates).Assembly.GetTypes()
        .Where(type => type.GetCustomAttribute<SkillAttribute>()?.ExcutionType.IsAssignableTo(typeof(BattleSkillExecution)) == true)
        .ToDictionary(type => type, MakeFactory);

    /// <summary>The name that people read, such as "通用Tovel技能配置".</summary>
    public static string TitleOf(Type type) => type.GetCustomAttribute<SkillAttribute>()!.Type;

    /// <summary>A new casting for these settings; the caller prepares it.</summary>
    public static BattleSkillExecution CreateExecution(CastConfig config) => executions[config.GetType()]();

    static Func<BattleSkillExecution> MakeFactory(Type type)
    {
        var make = typeof(SkillTemplates).GetMethod(nameof(Make), BindingFlags.NonPublic | BindingFlags.Static)!
            .MakeGenericMethod(type.GetCustomAttribute<SkillAttribute>()!.ExcutionType);
        return make.CreateDelegate<Func<BattleSkillExecution>>();
    }

    static BattleSkillExecution Make<T>() where T : BattleSkillExecution, new() => new T();
}
