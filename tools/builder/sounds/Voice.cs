using static System.Math;

namespace Dragonship.Builder;

sealed class Voice
{
    public string Wave = "sine";
    public double[] Values = [1]; // the numbers after the wave's name, in a row
    public Curve? Bend, Low, High, Band;
    public double Attack = 0.002, Decay = 0.2, Sustain, Release = 0.05, BodyHz, Body, FmRatio, FmDepth, FmDecay = 1, Drive, Hiss, HissDecay;
    public double VibratoHz, Vibrato, VibratoDelay, TremoloHz, Tremolo, Copies = 1, Cents, Gain, Pan, Reverb, Echo, Touch = 1, Tune = 60;
    public readonly List<Note> Notes = [];
    readonly float[]?[] periods = new float[12][];

    /// <summary>One period of a periodic wave: as rich as the pitch allows without false or piercing overtones.</summary>
    public float[] Period(double hz)
    {
        var octave = Clamp((int)Log2(hz / 10), 0, 11);
        if (periods[octave] is { } known) return known;
        var period = periods[octave] = new float[Periodic.Size + 1];
        for (var n = 1; n <= Clamp(700 >> octave, 1, 100); n++)
        {
            var level = Wave switch
            {
                "triangle" => n % 2 == 0 ? 0 : (n % 4 == 1 ? 0.8 : -0.8) / (n * n),
                "saw" => 0.6 / n,
                "square" => 1.2 / n * Sin(PI * n * Values[0]),
                _ => n <= Values.Length ? Values[n - 1] : 0,
            };
            for (var i = 0; level != 0 && i < period.Length; i++) period[i] += (float)(level * Sin(2 * PI * n * i / Periodic.Size));
        }
        return period;
    }
}

/// <summary>A length of 0 lets the note die away by itself.</summary>
readonly record struct Note(Voice Voice, double Start, double Length, double Pitch, double Gain)
{
    public double Held => Length > 0 ? Length : Voice.Attack + Voice.Decay;
    public double Sounding => Voice.Sustain > 0 ? Held + Voice.Release : Min(Held + Voice.Release, Voice.Attack + Voice.Decay);
}

/// <summary>A value that may move over the seconds of a note.</summary>
sealed class Curve((double Time, double Value)[] points)
{
    public double At(double time)
    {
        var i = 0;
        while (i < points.Length && points[i].Time < time) i++;
        if (i == 0 || i == points.Length) return points[Max(0, i - 1)].Value;
        var (a, b) = (points[i - 1], points[i]);
        return a.Value + (b.Value - a.Value) * (time - a.Time) / (b.Time - a.Time);
    }
}
