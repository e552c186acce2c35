using System.Collections;
using System.Numerics;

namespace Dragonship.Engine;

/// <summary>
/// Plays a script, one command a line, in the window or headless:
/// <code>
/// tap "升级"              # waits up to 5 s until it is there and reachable; also by object path or as two numbers
/// hold 升级 1.5           # seconds
/// drag 木桶 船舱          # or: drag 木桶 0 -300, or four numbers
/// type "阿海"   key Enter
/// wait 2                  # seconds
/// until ShopDialog 20     # words, object or component; seconds, 5 when left out
/// until-gone ShopDialog
/// expect "金币不足"       expect-not 开战
/// shot shop
/// restart                 # closes the game and starts it again with the same save
/// show Dialog/Shop/ShopDialog.prefab   # this template and nothing else, to be looked at
/// repeat 3 … end          call other.txt
/// tap? "领取"             # only if a finger reaches it now
/// if 船舱 … end           unless 船舱 … end
/// </code>
/// </summary>
public sealed class ScriptDriver
{
    readonly List<ScriptLine> lines;
    int at = -1;
    IEnumerator? step;

    /// <summary>Reads the whole script; a fault in it throws at once. <paramref name="read"/> gives the texts of called scripts.</summary>
    public ScriptDriver(string script, string name = "script", Func<string, string>? read = null) => lines = ScriptLine.Read(script, name, read);

    /// <summary>Asked to write the next picture to a file of this name.</summary>
    public event Action<string>? Shot;

    /// <summary>Asked to end the game and to begin it again.</summary>
    public event Action? Restart;

    /// <summary>Why the script ended too early, with its line and what was on the screen; null while all is well.</summary>
    public string? Failure { get; private set; }

    /// <summary>Runs up to the next frame. Hosts call it before each frame; false when the script is over.</summary>
    public bool Step()
    {
        if (Failure != null) return false;
        try
        {
            while (true)
            {
                if (step?.MoveNext() == true) return true;
                if (++at >= lines.Count) return false;
                step = Do(lines[at]);
            }
        }
        catch (DriverException e)
        {
            Failure = $"{lines[at]}: {e.Message}";
            return false;
        }
    }

    /// <summary>Runs the whole script headless; throws when it fails.</summary>
    public void Run()
    {
        while (Step()) World.Step();
        if (Failure != null) throw new DriverException(Failure);
    }

    IEnumerator? Do(ScriptLine line)
    {
        switch (line.Command)
        {
            case "tap" when line.Numbers(0, 2) is [var x, var y]: return Hand.TapAt(new(x, y));
            case "tap": return Hand.Tap(line[0]);
            case "tap?": return Hand.Tap(line[0], isOptional: true);
            case "if" or "unless":
                if (ScreenReader.Find(line[0]).Count > 0 != (line.Command == "if")) at += line.Body;
                return null;
            case "hold": return Hand.Hold(line[0], line.Number(1, 1));
            case "drag" when line.Numbers(0, 4) is [var x, var y, var toX, var toY]: return Hand.DragAt(new(x, y), new(toX, toY));
            case "drag" when line.Numbers(1, 2) is [var x, var y]: return Hand.DragBy(line[0], new(x, y));
            case "drag": return Hand.Drag(line[0], line[1]);
            case "type": return Hand.Type(line[0]);
            case "key": return Hand.Key(line[0]);
            case "wait": return Hand.Wait(line.Number(0, 1));
            case "until": return Hand.Until(line[0], line.Number(1, Hand.Patience));
            case "until-gone": return Hand.Until(line[0], line.Number(1, Hand.Patience), isThere: false);
            case "shot": return TakeShot(line[0]);
            case "restart":
                Restart?.Invoke();
                return null;
            case "show": return Show(line[0]);
            case "expect" or "expect-not":
                Hand.Expect(line[0], line.Command == "expect");
                return null;
            default: throw new DriverException("no such command");
        }
    }

    static IEnumerator Show(string path)
    {
        while (Scenes.IsLoading) yield return null;
        if (Templates.Load(path) is not { } template) throw new DriverException("no such template");
        foreach (var root in World.Roots.ToArray()) root.Destroy();
        new SceneObject("Camera").AddComponent<Camera>();
        if (template.Rect == null) template.Instantiate();
        else template.Instantiate(new SceneObject("Canvas").AddComponent<Canvas>().Object);
    }

    IEnumerator TakeShot(string name)
    {
        Shot?.Invoke(name);
        yield return null;
    }
}
