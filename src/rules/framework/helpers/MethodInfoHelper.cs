using System.Reflection;

namespace Dragonship.Framework;

public static class MethodInfoHelper
{
    /// <summary>Calls a method on an object, or a static one with the object as its first argument.</summary>
    public static void Run(MethodInfo methodInfo, object obj, params object[] param)
    {
        if (methodInfo.IsStatic) methodInfo.Invoke(null, [obj, .. param]);
        else methodInfo.Invoke(obj, param);
    }
}
