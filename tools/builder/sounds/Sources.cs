using static System.Math;
using static Dragonship.Builder.Synth;

namespace Dragonship.Builder;

/// <summary>What makes a tone; step is its pitch in periods a sample, shift bends the phase.</summary>
abstract class Source
{
    public abstract double Next(double step, double shift);
}

sealed class Periodic(float[] period, double phase) : Source
{
    public const int Size = 2048;
    static readonly float[] sine = new Voice().Period(440);

    public override double Next(double step, double shift) => Read(period, (phase += step) + shift);
    public static double Sine(double phase) => Read(sine, phase);

    static double Read(float[] period, double phase)
    {
        var at = (phase - Floor(phase)) * Size;
        var i = (int)at;
        return period[i] + (period[i + 1] - period[i]) * (at - i);
    }
}

sealed class Noise(string colour, Jitter jitter) : Source
{
    double a, b, c;

    public override double Next(double step, double shift)
    {
        var white = jitter.Next();
        if (colour == "white") return white * 0.5;
        if (colour == "brown") return (a += 0.03 * (white - a)) * 4;
        a = 0.997 * a + 0.1 * white; b = 0.963 * b + 0.3 * white; c = 0.57 * c + 1.05 * white;
        return (a + b + c + 0.18 * white) * 0.18;
    }
}

/// <summary>A skin, bar or bell: several tones at once, of which the higher die sooner.</summary>
sealed class Struck(Voice voice) : Source
{
    readonly double[] ratios = [.. voice.Values.Chunk(3).Select(v => v[0])], levels = [.. voice.Values.Chunk(3).Select(v => v[1])];
    readonly double[] fades = [.. voice.Values.Chunk(3).Select(v => v[2] > 1 ? Fade(voice.Decay / (v[2] - 1)) : 1)];
    readonly double[] phases = new double[voice.Values.Length / 3];

    public override double Next(double step, double shift)
    {
        var sum = 0.0;
        for (var i = 0; i < phases.Length; i++) sum += (levels[i] *= fades[i]) * Periodic.Sine((phases[i] += step * ratios[i]) + shift);
        return sum;
    }
}

/// <summary>A plucked string: a short noise that runs round in a line as long as one period and softens (Karplus and Strong).</summary>
sealed class Plucked : Source
{
    readonly double[] line;
    readonly double keep, fraction;
    double last, softLast, tuned;
    int at;

    public Plucked(double hz, double brightness, double ringing, Jitter jitter)
    {
        var period = Rate / hz - 0.5; // softening delays by half a sample
        line = new double[(int)(period - 0.1)];
        var rest = period - line.Length;
        fraction = (1 - rest) / (1 + rest); // an all-pass delays by the part of a sample that the line cannot
        keep = Exp(-6.9 / (ringing * hz));
        var soft = 0.0;
        for (var i = -line.Length; i < line.Length; i++) // once round before it counts, so that the ends meet
        {
            soft += (jitter.Next() - soft) * brightness;
            if (i >= 0) line[i] = soft;
        }
        var (mean, strength) = (line.Average(), Sqrt(line.Average(x => x * x)));
        for (var i = 0; i < line.Length; i++) line[i] = (line[i] - mean) / strength * 0.5;
    }

    public override double Next(double step, double shift)
    {
        var x = line[at];
        var soft = keep * 0.5 * (x + last);
        tuned = fraction * (soft - tuned) + softLast;
        (last, softLast, line[at]) = (x, soft, tuned);
        at = (at + 1) % line.Length;
        return x;
    }
}

/// <summary>Random numbers from -1 to 1, the same in every run.</summary>
sealed class Jitter(uint seed)
{
    uint state = seed * 2654435761 | 1;

    public double Next()
    {
        state ^= state << 13; state ^= state >> 17; state ^= state << 5;
        return state / (double)uint.MaxValue * 2 - 1;
    }
}
