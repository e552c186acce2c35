/*
 * Computes one note sample by sample. Each call of Tone.Next takes a value from the source and
 * sends it through overload, filters and envelope, all of which carry state, so calls must follow
 * in order. FollowCurves renews pitch, tremolo and filter tuning every 16 samples. Filter yields
 * its three bands from a single Feed.
 */
using static System.Math;
using static Dragonship.Builder.Synth;

namespace Dragonship.Builder;

/// <summary>One sounding note: source, overload, filters, envelope.</summary>
sealed class Tone(Voice voice, double pitch, double held, Jitter jitter)
{
    readonly Source source = voice.Wave switch
    {
        "white" or "pink" or "brown" => new Noise(voice.Wave, jitter),
        "string" => new Plucked(Hz(pitch), voice.Values[0], voice.Values[1], jitter),
        "struck" => new Struck(voice),
        _ => new Periodic(voice.Period(Hz(pitch)), voice.Copies > 1 ? jitter.Next() : 0),
    };
    readonly double rise = 1 / Max(1, voice.Attack * Rate), fall = Fade(voice.Decay), end = Fade(voice.Release);
    readonly double hissFade = Fade(voice.HissDecay), fmFade = Fade(voice.FmDecay);
    /// <summary>
    /// Phases count periods, not radians, hence the division of the depth by 2 * PI.
    /// </summary>
    double level, hiss = voice.Hiss, fm = voice.FmDepth / (2 * PI), fmPhase, step, tremolo = 1;
    bool risen;
    int age;
    Filter low, band, body = new(voice.BodyHz, 3), high = new(25); // no sound needs what lies below 25 Hz, and an offset would click

    public double Next()
    {
        // Age 0 passes too, which sets step and tunes the filters before their first use.
        if (age % 16 == 0) FollowCurves((double)age / Rate);

        var x = source.Next(step, fm == 0 ? 0 : fm * Periodic.Sine(fmPhase += step * voice.FmRatio));
        fm *= fmFade;
        if (hiss > 1e-4) x += jitter.Next() * (hiss *= hissFade);
        if (voice.Drive > 0) x = Tanh(x * voice.Drive) / Sqrt(voice.Drive);
        if (voice.Body > 0) { body.Feed(x); x += voice.Body * body.Band; }
        if (voice.Low != null) { low.Feed(x); x = low.Low; }
        if (voice.Band != null) { band.Feed(x); x = band.Band; }

        // Release starts from whatever level is reached, even during the attack.
        if (age++ >= held * Rate) level *= end;
        else if (risen) level = voice.Sustain + (level - voice.Sustain) * fall;
        else risen = (level = Min(1, level + rise)) == 1;
        high.Feed(x * level * tremolo); // last, so that no envelope leaves an offset behind
        return high.High;
    }

    void FollowCurves(double time)
    {
        var semitones = voice.Bend?.At(time) ?? 0;
        var since = time - voice.VibratoDelay;
        if (voice.Vibrato > 0 && since > 0) semitones += voice.Vibrato * Min(1, since * 4) * Periodic.Sine(since * voice.VibratoHz);
        // The quarter period starts the sine at its top, so tremolo begins at 1 and dips to 1 -
        // voice.Tremolo.
        if (voice.Tremolo > 0) tremolo = 1 - voice.Tremolo * (0.5 - 0.5 * Periodic.Sine(time * voice.TremoloHz + 0.25));
        step = Hz(pitch + semitones) / Rate;
        if (voice.Low != null) low.Tune(Hz(voice.Low.At(time)));
        if (voice.High != null) high.Tune(Hz(voice.High.At(time)));
        if (voice.Band != null) band.Tune(Hz(voice.Band.At(time)), 3);
    }
}

/// <summary>Splits a sound at one pitch into what lies below, around and above it.</summary>
struct Filter
{
    double damping, a, b, c, first, second;
    public double Low, Band, High;

    public Filter(double hz, double sharpness = 0.7) => Tune(hz, sharpness);

    public void Tune(double hz, double sharpness = 0.7)
    {
        // The upper limit stays below half of Rate, 22050 Hz, where the tangent has its pole.
        var g = Tan(PI * Clamp(hz, 5, 18000) / Rate);
        damping = 1 / sharpness;
        a = 1 / (1 + g * (g + damping)); b = g * a; c = g * b;
    }

    /// <summary>
    /// Low, Band and High add up to x; first and second carry over to the next sample.
    /// </summary>
    public void Feed(double x)
    {
        var band = a * first + b * (x - second);
        Low = second + b * first + c * (x - second);
        first = 2 * band - first; second = 2 * Low - second;
        Band = band * damping;
        High = x - Band - Low;
    }
}
