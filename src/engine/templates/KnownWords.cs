using System.Reflection;
using System.Reflection.Emit;

namespace Dragonship.Engine;

/// <summary>
/// The words that an operation takes. They are read from its compiled code, so that <c>case "close":</c> is all that a new button needs, and
/// a mistyped word in a template cannot become a dead button.
/// </summary>
static class KnownWords
{
    static readonly Dictionary<int, OpCode> codes = typeof(OpCodes).GetFields().Select(field => (OpCode)field.GetValue(null)!).ToDictionary(code => (int)(ushort)code.Value);
    static readonly Dictionary<MethodBase, HashSet<string>> known = [];

    /// <summary>What the operation, or one to which it hands the word on, compares with; none if it takes every word.</summary>
    public static HashSet<string> Of(MethodBase operation)
    {
        if (known.TryGetValue(operation, out var words)) return words;
        known[operation] = words = [];
        var body = operation.GetMethodBody()?.GetILAsByteArray() ?? [];
        var literal = "";
        OpCode before = default;
        for (var at = 0; at < body.Length;)
        {
            var code = codes[body[at] == 0xfe ? 0xfe00 | body[at + 1] : body[at]];
            at += code.Size;
            if (code == OpCodes.Ldstr)
                literal = operation.Module.ResolveString(BitConverter.ToInt32(body, at));
            else if (code.OperandType == OperandType.InlineMethod && (before == OpCodes.Ldstr || before == OpCodes.Ldarg_1))
            {
                var called = operation.Module.ResolveMethod(BitConverter.ToInt32(body, at), operation.DeclaringType!.GetGenericArguments(), null)!;
                if (before == OpCodes.Ldarg_1 && called.Module == operation.Module) words.UnionWith(Of(called));
                else if (called.DeclaringType == typeof(string) && called.Name is "op_Equality" or "op_Inequality") words.Add(literal);
            }
            before = code;
            at += code.OperandType switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(body, at),
                _ => 4,
            };
        }
        return words;
    }
}
