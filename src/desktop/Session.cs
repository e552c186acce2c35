using System.Collections;
using Microsoft.Xna.Framework.Graphics;

namespace Dragonship.Desktop;

/// <summary>One run of the program: prepares what the command line asked for and lets the window or the headless host go on from there.</summary>
sealed class Session(Options options)
{
    const string Title = "龙船远航";
    const string NoScreen = "There is no screen here to play on.";
    const string NotWhole = "游戏文件不完整，请全部解压后再打开。\nSome of the game is missing: unpack all of it, or start it with ./play";
    const string NoDriver = "缺少支持 OpenGL 的显卡驱动，请安装后重新打开游戏。\nThe game needs a graphics driver with OpenGL: please install one and start again.";

    ScriptDriver? script;
    IEnumerator? benchmark;
    WindowHost? window;

    bool IsPlayer => options.IsPlayed;

    public int Run()
    {
        Log.Written += Write;
        if (options.Script == null) return Play();
        using var watch = new FaultWatch();
        var exitCode = Play();
        if (watch.Take() is not [_, ..] faults) return exitCode;
        foreach (var fault in faults) Console.Error.WriteLine($"{Path.GetFileName(options.Script)} met a fault: {fault.Split('\n')[0]}");
        return 1;
    }

    void Write(LogLevel level, string text)
    {
        try
        {
            if (level == LogLevel.Error) Console.Error.WriteLine(text);
            else if (options.Log) Console.WriteLine(text);
        }
        catch (IOException)
        {
            // The terminal has been closed: the game still has to save.
        }
    }

    int Play()
    {
        if (!FindContent()) return Refuse(NotWhole);
        if (options.Seed is { } seed) Dice.Seed(seed);
        if (options.Script != null && !ReadScript(options.Script)) return 1;

        if (options.Headless)
        {
            if (!Begin()) return 1;
            return HeadlessHost.Run(BeforeFrame);
        }
        Platform.StartScene.ReadAhead();
        try
        {
            // Without any font, the title bar is the one place where the advice can be read.
            window = new(Fonts.Advice?.Replace('\n', ' ') ?? Title, options.Size.Width, options.Size.Height)
            {
                Icon = "Common/Frame/window_icon.png",
                SidePicture = "Common/Frame/side_sea.png",
            };
        }
        catch (Exception e)
        {
            if (e is NoSuitableGraphicsDeviceException) return Refuse(WindowHost.IsUnseen ? NoScreen : NoDriver);
            return Refuse(e.GetBaseException() is DllNotFoundException ? NotWhole : $"No window can be opened here: {e.Message}");
        }
        if (IsPlayer && WindowHost.IsUnseen) return Refuse(NoScreen);
        if (options.Bench) benchmark = new Benchmark(window).Run();
        window.InStep = script != null || options.Bench;
        window.Hurries = options.Fast;
        window.BeforeFrame = BeforeFrame;
        window.NeedsPlayer = static () => Sea.BattleManager.Instance.NeedsPlayer;
        return Begin() ? window.Play() : 1;
    }

    /// <summary>Says why the game cannot begin. Who has started it from the desktop sees no terminal.</summary>
    int Refuse(string reason)
    {
        Console.Error.WriteLine(reason);
        if (IsPlayer && Console.IsErrorRedirected) MessageBox.Show(Title, reason);
        return 1;
    }

    bool Begin()
    {
        if (Fonts.Advice is { } advice) ShowFontAdvice(advice);
#if DEBUG
        if (options.Testers) Framework.GameSettings.Instance.GM_TOOL_ENBALE = true;
#endif
        // Scripts, measurements and testers leave the player's own save alone.
        var usual = options.Testers ? Path.Combine(SaveFolder.Usual, "testers") : SaveFolder.Usual;
        if ((options.SaveFolder ?? (IsPlayer ? usual : null)) is { } folder && !SaveFolder.TryOpen(folder)) return true;
        if (IsPlayer) Platform.IdentitySafe.KeepKeyIn(Platform.IdentitySafe.UsualFolder, SaveFolder.Usual);
        _ = Framework.CommonEvent.Instance; // from now on the end of the program saves
        if (!IsPlayer && options.Fight is { } fight)
        {
            if (Voyages.Fight(fight)) return true;
            Console.Error.WriteLine($"There is no fight {fight}; the tables Level and Dungeon have them all");
            return false;
        }
        if (!IsPlayer && options.Sail is { } stage) Voyages.Sail(stage);
        else Platform.StartScene.Initialize();
        return true;
    }

    static void ShowFontAdvice(string advice)
    {
        Log.Error(advice);
        if (Templates.Create("Common/Frame/FontAdvice.prefab") is not { } strip) return;
        strip.GetComponentInChildren<Text>()!.Value = advice;
        Scenes.Keep(strip);
    }

    bool BeforeFrame()
    {
        if (benchmark != null) return benchmark.MoveNext();
        if (script == null || script.Step()) return true;
        if (script.Failure == null) return false;
        Console.Error.WriteLine(script.Failure);
        AppEvents.Quit(1);
        return false;
    }

    bool ReadScript(string file)
    {
        try
        {
            var folder = Path.GetDirectoryName(Path.GetFullPath(file))!;
            script = new(File.ReadAllText(file), Path.GetFileName(file), name => File.ReadAllText(Path.Combine(folder, name)));
        }
        catch (Exception e) when (e is DriverException or IOException)
        {
            Console.Error.WriteLine(e.Message);
            return false;
        }
        script.Restart += Restart;
        script.Shot += name => window?.TakeShot(Path.Combine(options.ShotFolder, name + ".png"));
        return true;
    }

    void Restart()
    {
        if (options.SaveFolder == null) throw new DriverException("without --save nothing would be found again");
        AppEvents.EndRun();
        Begin();
    }

    /// <summary>The content lies beside the program, or where the project was built.</summary>
    static bool FindContent()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            var texts = Path.Combine(folder.FullName, "content");
            if (!Directory.Exists(texts)) continue;
            if (folder.Name == "build") continue; // the builder's own output
            Assets.Folders = [texts, Path.Combine(folder.FullName, "build/content")];
            return true;
        }
        return false;
    }
}
