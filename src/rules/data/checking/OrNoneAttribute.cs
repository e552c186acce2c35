namespace Dragonship.Data;

/// <summary>The rules of the column let an empty cell, 0 and -1 pass, which all mean "none".</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class OrNoneAttribute : Attribute;
