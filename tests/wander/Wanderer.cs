using System.Numerics;
using Dragonship.Sea;
using Dragonship.UI.Main;

namespace Dragonship.Tests;

/// <summary>
/// Somebody who touches whatever a finger reaches, at any moment, in the whole game from its title on. All chance comes from the seed,
/// and the clock follows the frames, so the same seed plays the same game again.
/// </summary>
sealed class Wanderer : IDisposable
{
    // Far more than the longest way home takes, so that only a way that is lost runs out of them.
    const int MostTouchesHome = 1500;
    const int TouchesTold = 40;

    static readonly string[] waysOut = ["Back", "Close", "Leave", "Exit", "Ok", "GoOn", "Flee"];

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("wanderer");
    readonly Driver driver = new();
    readonly Random chance;
    readonly Dictionary<string, int> touched = [];
    readonly List<string> story = [];
    DateTime started;

    /// <summary>The line of the story at which the search for the way home began, while it lasts.</summary>
    int search = -1;

    /// <summary>Begins as a new player, or with a save, on the day it was written.</summary>
    public Wanderer(int seed, string? save)
    {
        chance = new(seed);
        World.Reset();
        Assets.Folders = GameTables.BuiltContent;
        started = new(2026, 1, 2, 2, 0, 0, DateTimeKind.Utc);
        Clock.Use(() => started.AddSeconds(World.Time));
        if (save == null) return;
        File.WriteAllBytes(Path.Combine(folder.FullName, "save.txt"), File.ReadAllBytes(save));
        PlayerPrefsEx.Open(folder.FullName);
        started = DateTime.UnixEpoch.AddMilliseconds(UserModel.Instance.mLastReflashTime);
        World.Reset();
    }

    /// <summary>What was done, a line for each touch.</summary>
    public IReadOnlyList<string> Story => story;

    /// <summary>The last touches; after a long search for the way home, also those before it.</summary>
    public IEnumerable<string> LastTouches => search < 0 || story.Count - search < TouchesTold
        ? story.TakeLast(TouchesTold)
        : [.. story.Take(search).TakeLast(TouchesTold), "…", .. story.TakeLast(TouchesTold / 4)];

    static BattleManager Sea => BattleManager.Instance;
    static bool IsGuided => Outside.IsGuiding?.Invoke() == true;

    /// <summary>The ship sails under the main screen, and nothing is in the way of a finger.</summary>
    static bool IsHome =>
        Scenes.Current == Constant.MainScene && Sea is { mIsSail: true, mIsSalvage: false, mSailState: SailState.COMMON } && Sea.mScene.mSeaSceneObject.ActiveSelf
        && RunningManager.Instance is { IsShipUpStage: false, mSailRouteInfo.isArrived: false } && !DialogManager.Instance.IsDialogExist() && !IsGuided
        && ScreenReader.Find("Flee").Count == 0 && Targets().Exists(target => IsOnMainScreen(target) && ScreenReader.Reach(target) != null);

    public void Start()
    {
        Dice.Seed(chance.Next());
        Assert.True(PlayerPrefsEx.Open(folder.FullName));
        _ = CommonEvent.Instance;
        Outside.OpenUrl = _ => { };
        StartScene.Initialize();
        driver.Until("起锚出海", 60).Tap("起锚出海");
    }

    /// <summary>Chance alone would seldom pick an island, and never wait for it. The ship may or may not have arrived afterwards.</summary>
    public void HeadForAnIsland()
    {
        MoveClock(minutes: 30); // the compass needs its rest
        if (!TouchOneOf(Targets().FindAll(target => target.Name == "Explore"), isPlain: true)) return;
        Wait(4);
        TouchOneOf(Targets().FindAll(target => target.GetComponent<ExplorePointItem>() != null), isPlain: true);
        Wait(chance.NextSingle() * 12);
    }

    public void Wander(int touches)
    {
        for (var i = 0; i < touches; i++)
        {
            switch (chance.Next(300))
            {
                case 0: Restart(isKilled: chance.Next(2) == 0); break;
                case < 4: MoveClock(); break;
                case < 25: Touch("anywhere", new Vector2(chance.NextSingle(), chance.NextSingle()) * Screen.Size, isPlain: false); break;
                default: TouchOneOf(Targets(), isPlain: false); break;
            }
            // Mostly before the screen has come to rest, now and then long enough for the ship to get somewhere.
            Wait(chance.Next(40) switch
            {
                < 8 => 0,
                < 20 => 0.3f,
                < 35 => 1,
                < 39 => 4,
                _ => 20,
            } * chance.NextSingle());
        }
    }

    /// <summary>Finds back to a sailing ship without a restart.</summary>
    public void GoHome()
    {
        Tell("looks for the way home");
        search = story.Count;
        var fleesAfter = chance.Next(2) * 200;
        for (var i = 0; !IsHome; i++)
        {
            Assert.True(i < MostTouchesHome, "The way back to a sailing ship is lost.");
            // To flee is no way out of a fight that never begins; and who is nearly home opens nothing new, unless nothing else helps.
            var targets = Targets().FindAll(target => target.Name == "Flee" ? !Sea.mIsSail && Sea.mCurWave > 0 && i >= fleesAfter
                : target.Name == "GoOn" || !IsOnMainScreen(target) && Canvas.Of(target) != null || IsGuided || i > MostTouchesHome / 2 && i % 20 == 0);
            if (chance.Next(3) == 0 || !TouchOneOf(targets.FindAll(target => waysOut.Contains(target.Name)), isPlain: true)) TouchOneOf(targets, isPlain: !IsGuided);
            Wait(chance.NextSingle());
        }
        search = -1;
        Tell("is home");
    }

    public void Dispose()
    {
        World.Reset();
        Clock.Use(null);
        folder.Delete(recursive: true);
    }

    static List<SceneObject> Targets()
    {
        var all = new List<Component>();
        foreach (var root in World.Roots) root.GetComponentsInChildren(all, includeInactive: false);
        return [.. all.Where(part => part is IPointerClick or IPointerDown or IDrag or IWorldTap && part.IsRunning).Select(part => part.Object).Distinct()];
    }

    static bool IsOnMainScreen(SceneObject? target) => target != null && (target.GetComponent<MainDialog>() != null || IsOnMainScreen(target.Parent));

    /// <summary>Of a few that can be reached it takes the one touched least, to get round the whole game.</summary>
    bool TouchOneOf(List<SceneObject> targets, bool isPlain)
    {
        var shuffled = targets.ToArray();
        chance.Shuffle(shuffled);
        var (path, place) = shuffled.Select(target => (target.Path, Place: ScreenReader.Reach(target))).Where(target => IsOnScreen(target.Place)).Take(3)
            .OrderBy(target => touched.GetValueOrDefault(target.Path)).FirstOrDefault();
        if (place == null) return false;
        touched[path] = touched.GetValueOrDefault(path) + 1;
        Touch(path, place.Value, isPlain);
        return true;
    }

    static bool IsOnScreen(Vector2? place) => place is { X: >= 0, Y: >= 0 } at && at.X <= Screen.Size.X && at.Y <= Screen.Size.Y;

    void Touch(string what, Vector2 place, bool isPlain)
    {
        var kind = isPlain ? int.MaxValue : chance.Next(20);
        if (kind < 2)
        {
            var end = new Vector2(chance.NextSingle(), chance.NextSingle()) * Screen.Size;
            Tell($"drag {place.X:0} {place.Y:0} {end.X:0} {end.Y:0} # {what}");
            driver.Drag(place, end);
            return;
        }
        if (kind == 4)
        {
            Tell($"holds {place.X:0} {place.Y:0} # {what}");
            Input.Push(new(InputKind.Down, 0, place));
            World.Run(2);
            Input.Push(new(InputKind.Up, 0, place));
            World.Step();
            return;
        }
        for (var taps = kind < 4 ? 2 : 1; taps > 0; taps--)
        {
            Tell($"tap {place.X:0} {place.Y:0} # {what}");
            driver.Tap(place);
        }
    }

    void Wait(float seconds)
    {
        World.Run(seconds);
        Faults.AssertNone();
        if (AppEvents.IsQuitting) Restart(isKilled: false);
    }

    void Restart(bool isKilled)
    {
        Tell(isKilled ? "is killed and starts again" : "restart");
        var now = Clock.UtcNow;
        if (isKilled) World.Reset();
        else AppEvents.EndRun();
        started = now;
        if (chance.Next(2) == 0) MoveClock();
        Start();
    }

    /// <summary>The machine slept, or its clock was put right.</summary>
    void MoveClock(int? minutes = null)
    {
        minutes ??= chance.GetItems([-24 * 60, -60, 5, 5, 60, 60, 10 * 60, 24 * 60, 24 * 60, 8 * 24 * 60], 1)[0];
        Tell($"the clock jumps by {minutes} minutes");
        AppEvents.RaiseFocus(false);
        started = started.AddMinutes(minutes.Value);
        AppEvents.RaiseFocus(true);
    }

    void Tell(string deed) => story.Add($"{World.Time,8:0.00} s  {deed}");
}
