namespace Dragonship.Engine;

/// <summary>
/// Marks an operation that content may call by name: <c>click="ShopDialog.ButtonClick(close)"</c>. It takes nothing or one value. The words
/// that its code asks for are known by themselves; others that a template may write stand here.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ButtonCallAttribute(params string[] otherWords) : Attribute
{
    public IReadOnlyList<string> OtherWords => otherWords;
}
