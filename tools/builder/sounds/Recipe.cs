/*
 * Reads a sound recipe from text and turns it into a flat list of timed notes. The constructor
 * fills two tables of words, then reads the file and whatever it uses, which leaves voices,
 * sections and a song order in the fields. Score then lays the sections end to end and adds their
 * notes to those the voices hold themselves. Loop is final only after Score, which may replace it.
 * Mistakes go to the fault list while reading goes on with substitute values.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Dragonship.Engine;
using static System.Math;
using static Dragonship.Builder.Synth;

namespace Dragonship.Builder;

/// <summary>A recipe as read, with the faults found on the way.</summary>
sealed class Recipe
{
    /// <summary>
    /// ReadWave stores a wave whose values here hold a colon as "struck", so marimba, bell and the
    /// like never reach Tone by name.
    /// </summary>
    static readonly Dictionary<string, string> waves = new() // and their usual values; of struck things pitch ratio : level : speed of decay
    {
        ["sine"] = "1", ["triangle"] = "1", ["saw"] = "1", ["square"] = "0.5", ["harmonics"] = "1", ["white"] = "1", ["pink"] = "1", ["brown"] = "1",
        ["string"] = "0.4 2", ["struck"] = "1:1:1", ["marimba"] = "1:1:1 3.98:.2:3.5 9.6:.04:9", ["bell"] = "1:1:1 2.76:.25:2.2 5.4:.06:5",
        ["drum"] = "1:1:1 1.59:.5:1.7 2.14:.3:2.4 2.65:.2:3", ["wood"] = "1:1:1 2.42:.45:1.8 3.9:.25:3 5.6:.1:5",
        ["coin"] = "1:1:1 1.48:.6:1.3 2.13:.35:2 2.9:.15:3",
    };

    public double Loudness = -20, Loop, Room = 1, EchoTime = 0.3, EchoShare = 0.3, Tempo = 120, Beats = 4, Human, Lilt;
    public Word[] Song = [];
    public readonly Dictionary<string, Voice> Voices = [];
    public readonly Dictionary<string, Section> Sections = [];
    readonly Dictionary<string, Action<Word[]>> headWords;
    readonly Dictionary<string, Action<Voice, Word[]>> voiceWords;
    readonly string folder;
    readonly HashSet<string> files;
    readonly ContentFaults faults;

    public Recipe(string folder, string path, ContentFaults faults)
    {
        (this.folder, this.faults, files) = (folder, faults, [path]);
        // "voice" and "section" do nothing here but must be known to Find; ReadHead does their
        // work. "balance" adds to a gain already read, so it has to stand below the voice.
        headWords = new()
        {
            ["title"] = _ => { }, ["voice"] = _ => { }, ["section"] = _ => { },
            ["loudness"] = w => Loudness = Number(w, 1),
            ["loop"] = w => Loop = Number(w, 1, 1),
            ["room"] = w => Room = Number(w, 1),
            ["echo"] = w => (EchoTime, EchoShare) = (Number(w, 1), Number(w, 2)),
            ["tempo"] = w => Tempo = Number(w, 1), ["beats"] = w => Beats = Number(w, 1),
            ["human"] = w => Human = Number(w, 1), ["lilt"] = w => Lilt = Number(w, 1),
            ["song"] = w => Song = w[1..],
            ["use"] = w => Use(w[1], $"{path[..(path.LastIndexOf('/') + 1)]}{w[1].Text}"),
            ["balance"] = w => { for (var i = 1; i < w.Length; i += 2) if (Find(Voices, w[i]) is { } voice) voice.Gain += Number(w, i + 1); },
        };
        // Notes made by "at" refer to the voice itself, so settings further down still shape them.
        voiceWords = new()
        {
            ["wave"] = ReadWave,
            ["env"] = (v, w) => (v.Attack, v.Decay, v.Sustain, v.Release) = (Number(w, 1), Number(w, 2, 0.2), Number(w, 3, 0), Number(w, 4, 0.05)),
            ["bend"] = (v, w) => v.Bend = ReadCurve(w, Number), ["low"] = (v, w) => v.Low = ReadCurve(w, Pitch),
            ["high"] = (v, w) => v.High = ReadCurve(w, Pitch), ["band"] = (v, w) => v.Band = ReadCurve(w, Pitch),
            ["body"] = (v, w) => (v.BodyHz, v.Body) = (Number(w, 1), Number(w, 2)),
            ["fm"] = (v, w) => (v.FmRatio, v.FmDepth, v.FmDecay) = (Number(w, 1), Number(w, 2), Number(w, 3, 1)),
            ["vibrato"] = (v, w) => (v.VibratoHz, v.Vibrato, v.VibratoDelay) = (Number(w, 1), Number(w, 2), Number(w, 3, 0)),
            ["tremolo"] = (v, w) => (v.TremoloHz, v.Tremolo) = (Number(w, 1), Number(w, 2)),
            ["hiss"] = (v, w) => (v.Hiss, v.HissDecay) = (Number(w, 1), Number(w, 2)),
            ["copies"] = (v, w) => (v.Copies, v.Cents) = (Number(w, 1), Number(w, 2, 0)),
            ["drive"] = (v, w) => v.Drive = Number(w, 1), ["gain"] = (v, w) => v.Gain = Number(w, 1), ["pan"] = (v, w) => v.Pan = Number(w, 1),
            ["reverb"] = (v, w) => v.Reverb = Number(w, 1), ["echo"] = (v, w) => v.Echo = Number(w, 1),
            ["tune"] = (v, w) => v.Tune = Pitch(w[1]), ["touch"] = (v, w) => v.Touch = Number(w, 1),
            ["at"] = (v, w) => v.Notes.Add(new(v, Number(w, 1), Number(w, 3, 0), Pitch(w[Min(2, w.Length - 1)]), Decibel(Number(w, 4, 0)))),
            ["scatter"] = Scatter,
        };
        Read(path);
    }

    /// <summary>
    /// A path enters files before its reading starts, so two files that use each other end in a
    /// fault and not in endless recursion.
    /// </summary>
    void Use(Word word, string path)
    {
        if (!File.Exists(Path.Combine(folder, path))) Fault(word, "is no file beside this one");
        else if (!files.Add(path)) Fault(word, "is in use already");
        else Read(path);
    }

    /// <summary>
    /// A line at the margin picks the voice or section to which the indented lines below it belong.
    /// </summary>
    void Read(string path)
    {
        Voice? voice = null;
        Section? section = null;
        foreach (var (number, line) in File.ReadAllLines(Path.Combine(folder, path)).Index())
        {
            // Only a word that begins with # opens a remark, so C#4 stays a note.
            var found = Regex.Matches(line, @"\S+").TakeWhile(m => m.Value[0] != '#');
            Word[] w = [.. found.Select(m => new Word(m.Value, path, number + 1, m.Index + 1))];
            if (w.Length == 0) continue;
            // Only "loop" may stand alone, so the methods called below can count on w[1].
            if (w.Length == 1 && w[0].Text != "loop") Fault(w[0], "needs a value");
            else if (!char.IsWhiteSpace(line[0])) (voice, section) = ReadHead(w);
            else if (section != null) ReadBars(section, w);
            else if (voice != null) Find(voiceWords, w[0])?.Invoke(voice, w);
            else Fault(w[0], "belongs to no voice or section");
        }
    }

    (Voice?, Section?) ReadHead(Word[] w)
    {
        Find(headWords, w[0])?.Invoke(w);
        // A voice named again is continued, not replaced, so a recipe can alter one from a file it
        // uses.
        if (w[0].Text == "voice") return (Voices[w[1].Text] = Voices.GetValueOrDefault(w[1].Text) ?? new(), null);
        if (w[0].Text != "section") return (null, null);
        var section = Sections[w[1].Text] = new();
        // The bar lists are shared with the model, not copied; ReadBars leaves them intact because
        // it starts a new list before adding.
        if (w.Length == 4 && Find(Sections, w[3]) is { } model)
            foreach (var (name, bars) in model.Lines) section.Lines[name] = bars;
        return (null, section);
    }

    void ReadBars(Section section, Word[] words)
    {
        var name = words[0].Text;
        if (name != "chords") Find(Voices, words[0]);
        // The first line of a name in this section drops the bars taken from a model; further
        // lines append.
        if (section.Own.Add(name)) section.Lines[name] = [];
        List<Word> bar = [];
        foreach (var word in words.Skip(1).Append(words[0] with { Text = "|" }))
        {
            if (Regex.IsMatch(word.Text, "^[xXo.]{2,}$")) bar.AddRange(word.Text.Select(hit => word with { Text = hit.ToString() }));
            else if (word.Text != "|") bar.Add(word);
            else if (bar.Count > 0)
            {
                // Bars of 1, 2, 3, 4, 6, 8, 12, 16, 24 or 48 parts pass; 5 leaves a rest of 3.
                if (48 % bar.Count != 0) Fault(bar[0], $"begins a bar of {bar.Count} parts, which cannot be equal");
                // "%" repeats the bar before it in this line; as the first bar it has none and
                // stays a word.
                section.Lines[name].Add(bar[0].Text == "%" && section.Lines[name].Count > 0 ? section.Lines[name][^1] : [.. bar]);
                bar.Clear();
            }
        }
    }

    void ReadWave(Voice voice, Word[] w)
    {
        if (Find(waves, w[1]) is not { } usual) return;
        var values = w.Length > 2 ? w[2..] : [.. usual.Split(' ').Select(v => w[1] with { Text = v })];
        // "bell" alone becomes "struck" with nine values, three for each of its tones.
        voice.Wave = usual.Contains(':') ? "struck" : w[1].Text;
        voice.Values = [.. values.SelectMany(v => v.Text.Split(':').Select(number => Number(v with { Text = number })))];
        // Tone takes two values for a string and Struck takes them in threes, so wrong counts are
        // caught here.
        if (voice.Wave == "string" && voice.Values.Length != 2) Fault(w[1], "needs two numbers, brightness and ringing time");
        if (voice.Wave == "struck" && voice.Values.Length % 3 != 0) Fault(w[1], "needs three numbers a tone, ratio:level:speed");
    }

    /// <summary>Many small notes at random places and pitches, as of drops or splinters.</summary>
    void Scatter(Voice voice, Word[] w)
    {
        // The line number is the seed: each run gives the same notes, but moving the line changes
        // them.
        var jitter = new Jitter((uint)w[0].Line);
        double Between(double from, double to) => from + (to - from) * (jitter.Next() + 1) / 2;
        for (var i = 0; i < Number(w, 1); i++)
            voice.Notes.Add(new(voice, Between(Number(w, 2), Number(w, 3)), 0, Between(Pitch(w[^2]), Pitch(w[^1])), Decibel(Between(-9, 0))));
    }

    /// <summary>All notes of the finished sound.</summary>
    public List<Note> Score()
    {
        List<Note> notes = [.. Voices.Values.SelectMany(v => v.Notes)];
        var start = 0.0;
        foreach (var step in Song)
        {
            if (Find(Sections, step) is not { } section) continue;
            foreach (var (name, bars) in section.Lines)
                if (Voices.TryGetValue(name, out var voice)) AddLine(notes, voice, section, bars, start);
            // At tempo 120 with 4 beats a bar lasts 60 / 120 * 4 = 2 s, so 8 bars take 16 s.
            start += section.Bars * 60 / Tempo * Beats;
        }
        // The length of a song replaces the number given, so the loop closes on a bar line;
        // without a song the number stands.
        if (Loop > 0 && start > 0) Loop = start;
        // Human 0.01 starts a note up to 0.01 s later and shifts its level by up to 1.5 dB either
        // way. Draws follow the order of the notes, so an added note changes those after it.
        var jitter = new Jitter(1);
        return [.. notes.Select(n => n with { Start = n.Start + Human * (jitter.Next() + 1) / 2, Gain = n.Gain * Decibel(Human * 150 * jitter.Next()) })];
    }

    void AddLine(List<Note> notes, Voice voice, Section section, List<Word[]> bars, double start)
    {
        var sounding = notes.Count; // notes from here on grow with each "-"
        // The section sets the count: a line of 2 bars plays four times in a section of 8, and one
        // longer than the chords is cut off.
        for (var b = 0; b < section.Bars; b++)
        {
            var words = bars[b % bars.Count];
            var share = 60 / Tempo * Beats / words.Length;
            foreach (var (i, word) in words.Index())
            {
                if (word.Text == "-")
                {
                    for (var n = sounding; n < notes.Count; n++) notes[n] = notes[n] with { Length = notes[n].Length + share * voice.Touch };
                    continue;
                }
                // Set before a rest is skipped, so that a "-" after "." lengthens nothing.
                sounding = notes.Count;
                if (word.Text == ".") continue;
                var time = start + (b * words.Length + i) * share;
                // With 8 words and 4 beats, word 0 gains Lilt, words 2, 4 and 6 fall on beats (2 *
                // 4 % 8 = 0) and stay level, and the odd ones lose Lilt.
                var weight = i == 0 ? Lilt : i * Beats % words.Length == 0 ? 0 : -Lilt;
                var gain = Decibel(weight + word.Text[^1] switch { '!' or 'X' => 3, '?' => -5, 'o' => -8, _ => 0 });
                // Hits get length 0 and die away by themselves, unless a "-" after them adds some.
                if (word.Text is "x" or "X" or "o") notes.Add(new(voice, time, 0, voice.Tune, gain));
                else foreach (var pitch in Pitches(word, voice.Tune, section.ChordAt(b, (double)i / words.Length)))
                    notes.Add(new(voice, time, share * voice.Touch, pitch, gain));
            }
        }
    }

    IEnumerable<double> Pitches(Word word, double lowest, Word? chordName)
    {
        var chord = Chord.Read(chordName?.Text);
        if (chord == null && chordName is { } unknown) Fault(unknown, "is no known chord");
        var bass = Chord.Above(lowest, chord?.Bass ?? 0);
        double[] close = [.. (chord?.Tones ?? []).Select(t => Chord.Above(lowest, t)).Order()]; // so neighbouring chords stay close together
        foreach (var part in word.Text.TrimEnd('!', '?').Split('+'))
        {
            var tone = part.TrimEnd('\'', ',');
            var octave = 12 * (part.Count(x => x == '\'') - part.Count(x => x == ','));
            // Note names are tried first, as they need no chord. Of the digits, 3, 5 and 7 pick
            // chord tones at index 1, 2 and 3, or the last one if there are fewer. Letters climb
            // through close: with three tones d has index 3, so 3 % 3 = 0 picks the lowest and 3 /
            // 3 * 12 lifts it an octave.
            if (Regex.IsMatch(tone, "^[A-G][#b]?[0-8]$")) yield return octave + Pitch(word with { Text = tone });
            else if (chord == null || !Regex.IsMatch(tone, "^[a-f13578*]$")) Fault(word, "is neither a note nor a tone of a chord");
            else if (tone == "*") foreach (var pitch in close) yield return octave + pitch;
            else if (tone[0] is '1' or '8') yield return octave + bass + (tone == "8" ? 12 : 0);
            else if (tone[0] < '8') yield return octave + Chord.Above(bass, chord.Tones[Min((tone[0] - '0') / 2, chord.Tones.Length - 1)]);
            else yield return octave + close[(tone[0] - 'a') % close.Length] + (tone[0] - 'a') / close.Length * 12;
        }
    }

    /// <summary>
    /// A plain value stands at time 0, so "400" alone is constant, while "0:800 0.3:200" moves for
    /// 0.3 s. Curve.At walks the points in order, so their times must rise.
    /// </summary>
    Curve ReadCurve(Word[] words, Func<Word, double> read) => new([.. words.Skip(1).Select(word =>
        word.Text.Split(':') is [var time, var value] ? (Number(word with { Text = time }), read(word with { Text = value })) : (0, read(word)))]);

    double Number(Word[] words, int index, double? otherwise = null)
    {
        if (index >= words.Length && otherwise == null) Fault(words[0], "needs more numbers");
        return index < words.Length ? Number(words[index]) : otherwise ?? 1;
    }

    double Number(Word word)
    {
        if (!double.TryParse(word.Text, CultureInfo.InvariantCulture, out var number)) Fault(word, "is no number");
        return number;
    }

    /// <summary>A note name or a number of Hz, as semitones.</summary>
    double Pitch(Word word) => Regex.IsMatch(word.Text, "^[A-G][#b]?[0-8]$")
        ? Chord.Semitone(word.Text[..^1]) + 12 * (word.Text[^1] - '0') + 12
        : 69 + 12 * Log2(Max(1, Number(word)) / 440);

    /// <summary>
    /// Null comes back only after a fault was added, so callers just skip the word.
    /// </summary>
    T? Find<T>(Dictionary<string, T> known, Word word) where T : class
    {
        if (known.TryGetValue(word.Text, out var found)) return found;
        Fault(word, $"is unknown{ContentFaults.DidYouMean(word.Text, known.Keys)}");
        return null;
    }

    void Fault(Word word, string what) => faults.Add(word.File, word.Line, word.Column, $"\"{word.Text}\" {what}");
}

sealed class Section
{
    public readonly Dictionary<string, List<Word[]>> Lines = [];
    public readonly HashSet<string> Own = []; // lines written here, not taken over by "like"
    public int Bars => Lines.TryGetValue("chords", out var chords) ? chords.Count : Lines.Values.Max(bars => bars.Count);

    /// <summary>
    /// Place runs from 0 to below 1: word 4 of 8 is at 0.5, which with two chords gives index 1.
    /// The small addend keeps a product just under a whole number from falling back to the chord
    /// before.
    /// </summary>
    public Word? ChordAt(int bar, double place)
        => Lines.TryGetValue("chords", out var chords) ? chords[bar][(int)(place * chords[bar].Length + 1e-6)] : null;
}

/// <summary>A word of a recipe and where it stands.</summary>
readonly record struct Word(string Text, string File, int Line, int Column);
