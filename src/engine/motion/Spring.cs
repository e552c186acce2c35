namespace Dragonship.Engine;

/// <summary>Draws a value to another like a spring that is damped just enough not to swing past.</summary>
public static class Spring
{
    /// <summary>Answers the next value. The speed is the caller's to keep; the way takes a little longer than the given seconds.</summary>
    public static float Draw(float from, float to, ref float speed, float seconds, float time)
    {
        var stiffness = 2 / seconds;
        var x = stiffness * time;
        var decay = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        var way = from - to;
        var push = (speed + stiffness * way) * time;
        speed = (speed - stiffness * push) * decay;
        return to + (way + push) * decay;
    }
}
