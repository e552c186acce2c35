using NCalc;

namespace Dragonship.Framework;

public static class ExpressionHelper
{
    /// <summary>An arithmetic expression ready to be evaluated, or null (logged) when the text is none.</summary>
    public static Expression? TryEvaluate(string expressionStr)
    {
        var expression = new Expression(expressionStr);
        if (!expression.HasErrors()) return expression;
        Log.Error($"{expressionStr}: {expression.Error?.Message}");
        return null;
    }
}
