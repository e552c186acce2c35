namespace Zu.Combat;

/// <summary>A pair of numbers, both ends included.</summary>
public struct Range
{
    public float Start;
    public float End;

    public static readonly Range Max = new() { Start = float.MinValue, End = float.MaxValue };

    public readonly float Diff => End - Start;
    public readonly bool ContainValue(float value) => Start <= value && value <= End;
}
