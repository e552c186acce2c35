namespace Dragonship.Engine;

/// <summary>Marks an operation that content may call by name: <c>click="ShopDialog.ButtonClick(close)"</c>. It takes nothing or one value.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ButtonCallAttribute : Attribute;
