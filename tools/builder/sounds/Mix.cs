using static System.Math;
using static Dragonship.Builder.Synth;

namespace Dragonship.Builder;

/// <summary>The sound as it comes together: two channels, and what goes to the room and to the echo.</summary>
sealed class Mix(int length)
{
    readonly float[] left = new float[length], right = new float[length], room = new float[length], echo = new float[length];

    public void Play(Note note, Jitter jitter)
    {
        var voice = note.Voice;
        var start = (int)(note.Start * Rate);
        var count = Min((int)(note.Sounding * Rate), length - start);
        for (var copy = 0; copy < voice.Copies; copy++)
        {
            var side = voice.Copies > 1 ? 2 * copy / (voice.Copies - 1) - 1 : 0;
            var angle = (Clamp(voice.Pan + side * 0.5, -1, 1) + 1) * PI / 4;
            var (toLeft, toRight, toRoom, toEcho) = ((float)Cos(angle), (float)Sin(angle), (float)voice.Reverb, (float)voice.Echo);
            var gain = note.Gain * Decibel(voice.Gain) / Sqrt(voice.Copies);
            var tone = new Tone(voice, note.Pitch + side * voice.Cents / 200, note.Held, jitter);
            for (var i = 0; i < count; i++)
            {
                var x = (float)(tone.Next() * gain * Min(1, (count - i) / 100.0)); // the last trace must not click
                left[start + i] += x * toLeft;
                right[start + i] += x * toRight;
                room[start + i] += x * toRoom;
                echo[start + i] += x * toEcho;
            }
        }
    }

    /// <summary>A room after Schroeder: eight lines that send the sound round, then four that blur it.</summary>
    public void AddRoom(double seconds)
    {
        foreach (var (channel, wider) in new[] { (left, 0), (right, 23) })
        {
            var wet = new float[length];
            foreach (var size in new[] { 1116, 1188, 1277, 1356, 1422, 1491, 1557, 1617 })
            {
                var (line, soft) = (new float[size + wider], 0f);
                var keep = (float)Pow(Fade(seconds), line.Length);
                for (int i = 0, at = 0; i < length; i++, at = at + 1 == line.Length ? 0 : at + 1)
                {
                    wet[i] += line[at];
                    soft += (line[at] - soft) * 0.6f;
                    line[at] = room[i] + soft * keep;
                }
            }
            foreach (var size in new[] { 556, 441, 341, 225 })
            {
                var line = new float[size + wider];
                for (int i = 0, at = 0; i < length; i++, at = at + 1 == line.Length ? 0 : at + 1)
                {
                    var late = line[at];
                    line[at] = wet[i] + late * 0.5f;
                    wet[i] = late - wet[i];
                }
            }
            for (var i = 0; i < length; i++) channel[i] += wet[i] * 0.12f;
        }
    }

    /// <summary>Echoes that cross from side to side, each duller than the one before.</summary>
    public void AddEcho(double time, double share)
    {
        var gap = Max(1, (int)(time * Rate));
        var (first, second, soft) = (new float[length], new float[length], 0f);
        for (var i = gap; i < length; i++)
        {
            soft += (echo[i - gap] + second[i - gap] * (float)share - soft) * 0.5f;
            left[i] += first[i] = soft;
            right[i] += second[i] = first[i - gap] * (float)share;
        }
    }

    /// <summary>Lays what rings on beyond a loop's end over its start, or cuts silence; sets the loudness; softly bends high peaks. Empty if there is nothing to hear.</summary>
    public float[] Finish(double loudness, int loop)
    {
        for (var i = loop; loop > 0 && i < length; i++) { left[i % loop] += left[i]; right[i % loop] += right[i]; }
        var end = loop > 0 ? loop : length;
        var heard = Heard(end);
        if (heard == 0) return [];
        var gain = Decibel(loudness) / heard;
        while (loop == 0 && end > 1 && Max(Abs(left[end - 1]), Abs(right[end - 1])) * gain < 0.001) end--;
        var samples = new float[end * 2];
        for (var i = 0; i < samples.Length; i++)
        {
            var x = (i % 2 == 0 ? left : right)[i / 2] * gain * (loop > 0 ? 1 : Min(1, (samples.Length - i) / 800.0));
            var size = Abs(x); // straight up to 0.6, never above 0.88 (-1.1 dB)
            samples[i] = (float)(size < 0.6 ? x : Sign(x) * (0.6 + 0.28 * Tanh((size - 0.6) / 0.28)));
        }
        return samples;
    }

    /// <summary>How loud the louder parts are: deep tones count less and those above 1,500 Hz more, short sounds seem softer. 0 = nothing to hear.</summary>
    public double Heard(int end)
    {
        var (deep, bright, power, peaks) = (new Filter(80), new Filter(1500), 0.0, new double[end * 20L / Rate + 1]);
        for (var i = 0; i < end; i++)
        {
            deep.Feed((left[i] + right[i]) * 0.7);
            bright.Feed(deep.High);
            power += (Pow(deep.High + 0.6 * bright.High, 2) - power) / (Rate * 0.125); // the ear gathers for about an eighth of a second
            peaks[i * 20L / Rate] = Max(peaks[i * 20L / Rate], power);
        }
        if (!(power >= 0)) return 0; // a value beyond all measure went in and spoilt all that followed
        return Sqrt(peaks.Where(p => p > peaks.Max() / 4).DefaultIfEmpty().Average());
    }
}
