namespace Dragonship.Data;

/// <summary>The number is not smaller than this.</summary>
public sealed class AtLeastAttribute(double least) : BetweenAttribute(least, double.MaxValue);
