namespace Dragonship.Battle;

/// <summary>A value that swings between two bounds while it is on.</summary>
struct Pulse(float low, float high, float start)
{
    bool isFalling;

    public bool IsOn;
    public float Value = start;

    /// <summary>Moves on, turning exactly at the bounds.</summary>
    public float Step(float way)
    {
        Value = Math.Clamp(isFalling ? Value - way : Value + way, low, high);
        if (Value == high) isFalling = true;
        else if (Value == low) isFalling = false;
        return Value;
    }
}
