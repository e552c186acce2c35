using System.Reflection;

namespace Dragonship.Engine;

/// <summary>
/// Everything that lives, and the frame loop that moves it: sixty equal steps a second, the same in the window, in tests and in the bot.
/// </summary>
public static class World
{
    /// <summary>The length of a frame in seconds.</summary>
    public const float FrameTime = 1f / 60;

    static readonly List<SceneObject> roots = [];
    static readonly List<Component?> frames = [];
    static readonly Queue<Component> starting = [];
    static readonly List<SceneObject> doomed = [];
    // What a frame makes also starts in it, so that nobody sees it before it is ready.
    static readonly List<(int Order, string Name, Action<float> Run)> systems = [(80, "starts", static _ => StartNew())];
    static readonly Dictionary<Type, bool> framed = [];
    static readonly Queue<Action> posted = [];
    static readonly List<Action> resets = [];
    static bool hasGaps;

    /// <summary>Frames since the start.</summary>
    public static long FrameCount { get; private set; }

    /// <summary>Seconds since the start, counted in frames.</summary>
    public static double Time => FrameCount * (double)FrameTime;

    /// <summary>
    /// While this object lives, only it and what lies below it moves; the rest stands still, as behind a video. Tweens belong to it by
    /// <see cref="TweenSettings.EndWith{T}(T, SceneObject)"/>.
    /// </summary>
    public static SceneObject? Alone { get; set; }

    /// <summary>The objects without a parent: the current scene and what outlives it.</summary>
    public static IReadOnlyList<SceneObject> Roots => roots;

    /// <summary>
    /// Adds a part of the engine that runs once a frame: below 0 before the components (input -100), above 0 after them
    /// (routines 10, tweens 20, animators 30, skeletons 40, overlaps 50, scenes 70, what is new starts 80, layouts 90).
    /// </summary>
    public static void AddSystem(int order, string name, Action<float> run)
    {
        if (systems.Exists(s => s.Name == name)) return;
        var at = systems.FindIndex(s => s.Order > order);
        systems.Insert(at < 0 ? systems.Count : at, (order, name, run));
    }

    /// <summary>Registers what clears a class's static state when a new run begins in the same process.</summary>
    public static void OnReset(Action clear) => resets.Add(clear);

    /// <summary>Hands work of another thread to the next frame.</summary>
    public static void Post(Action work)
    {
        lock (posted) posted.Enqueue(work);
    }

    /// <summary>Runs one frame.</summary>
    public static void Step()
    {
        FrameCount++;
        RunPosted();
        var next = 0;
        for (; next < systems.Count && systems[next].Order < 0; next++) systems[next].Run(FrameTime);
        StartNew();
        var count = frames.Count;
        for (var i = 0; i < count; i++)
        {
            if (frames[i] is not { IsStarted: true, IsRunning: true } component || StandsStill(component.Object)) continue;
            try
            {
                component.OnFrame(FrameTime);
            }
            catch (Exception e)
            {
                Log.Error($"{component}: the frame failed", e);
            }
        }
        for (; next < systems.Count; next++) systems[next].Run(FrameTime);
        Bury();
    }

    /// <summary>Runs so many seconds of frames at once.</summary>
    public static void Run(double seconds)
    {
        for (var i = (int)Math.Ceiling(seconds / FrameTime - 1e-6); i > 0; i--) Step();
    }

    /// <summary>Destroys everything and forgets all static state, as if the program had just started.</summary>
    public static void Reset()
    {
        foreach (var root in roots.ToArray()) root.Destroy();
        Bury();
        frames.Clear();
        starting.Clear();
        lock (posted) posted.Clear();
        FrameCount = 0;
        Alone = null;
        foreach (var clear in resets) clear();
    }

    internal static bool StandsStill(SceneObject? target)
    {
        if (Alone is not { IsDestroyed: false } alone) return false;
        while (target != null && target != alone) target = target.Parent;
        return target == null;
    }

    internal static void AddRoot(SceneObject root)
    {
        if (root.Parent == null && !roots.Contains(root)) roots.Add(root);
    }

    internal static void RemoveRoot(SceneObject root) => roots.Remove(root);

    /// <summary>Creates all components of a new tree, parents first, before any of them starts.</summary>
    internal static void Awaken(SceneObject top)
    {
        top.UpdateActive();
        if (!top.ActiveInHierarchy) return;
        for (var i = 0; i < top.Components.Count; i++) Awaken(top.Components[i]);
        for (var i = 0; i < top.Children.Count; i++) Awaken(top.Children[i]);
    }

    internal static void Awaken(Component component)
    {
        if (!component.Object.ActiveInHierarchy || component.IsDestroyed) return;
        if (!component.IsCreated)
        {
            component.IsCreated = true;
            Guard(component, "creation", static c => c.OnCreate());
        }
        RefreshEnabled(component);
    }

    internal static void RefreshEnabled(Component component)
    {
        if (!component.IsCreated) return;
        var runs = component.IsRunning;
        if (runs == component.WasEnabled) return;
        component.WasEnabled = runs;
        if (!runs)
        {
            Guard(component, "switching off", static c => c.OnDisable());
            return;
        }
        if (!component.IsStarted) starting.Enqueue(component);
        if (component.FrameSlot < 0 && HasFrame(component.GetType()))
        {
            component.FrameSlot = frames.Count;
            frames.Add(component);
        }
        Guard(component, "switching on", static c => c.OnEnable());
    }

    internal static void RefreshActive(SceneObject top)
    {
        if (!top.UpdateActive()) return;
        for (var i = 0; i < top.Components.Count; i++)
        {
            if (top.ActiveInHierarchy) Awaken(top.Components[i]);
            else RefreshEnabled(top.Components[i]);
        }
        for (var i = 0; i < top.Children.Count; i++) RefreshActive(top.Children[i]);
    }

    internal static void Destroy(SceneObject top)
    {
        if (top.IsDestroyed) return;
        MarkDestroyed(top);
        if (top.IsLive) doomed.Add(top);
        else top.Detach();
    }

    /// <summary>Takes one component off its object.</summary>
    public static void Destroy(Component component)
    {
        if (component.IsDestroyed) return;
        End(component);
        component.Object.Forget(component);
    }

    // From here on the tree reads as gone, while loops that are just passing over it stay valid until the frame ends.
    static void MarkDestroyed(SceneObject top)
    {
        foreach (var child in top.Children.ToArray()) MarkDestroyed(child);
        foreach (var component in top.Components.ToArray()) End(component);
        top.IsDestroyed = true;
        top.UpdateActive();
    }

    static void End(Component component)
    {
        if (component.IsDestroyed) return;
        if (component.WasEnabled)
        {
            component.WasEnabled = false;
            Guard(component, "switching off", static c => c.OnDisable());
        }
        component.IsDestroyed = true;
        if (component.IsCreated) Guard(component, "destruction", static c => c.OnDestroy());
        if (component.FrameSlot < 0) return;
        frames[component.FrameSlot] = null;
        hasGaps = true;
    }

    static void StartNew()
    {
        for (var left = starting.Count; left > 0 || starting.Count > 0; left--)
        {
            var component = starting.Dequeue();
            if (component.IsStarted || component.IsDestroyed) continue;
            if (!component.IsRunning) continue; // queued again when it is switched on
            component.IsStarted = true;
            Guard(component, "start", static c => c.OnStart());
        }
    }

    static void Bury()
    {
        foreach (var top in doomed)
        {
            if (top.Parent == null) roots.Remove(top);
            top.Detach();
        }
        doomed.Clear();
        if (!hasGaps) return;
        hasGaps = false;
        var kept = 0;
        for (var i = 0; i < frames.Count; i++)
        {
            if (frames[i] is not { } component) continue;
            component.FrameSlot = kept;
            frames[kept++] = component;
        }
        frames.RemoveRange(kept, frames.Count - kept);
    }

    static void RunPosted()
    {
        while (true)
        {
            Action work;
            lock (posted)
            {
                if (posted.Count == 0) return;
                work = posted.Dequeue();
            }
            try
            {
                work();
            }
            catch (Exception e)
            {
                Log.Error("Work handed over by another thread failed", e);
            }
        }
    }

    static bool HasFrame(Type type)
    {
        if (framed.TryGetValue(type, out var has)) return has;
        var method = type.GetMethod(nameof(Component.OnFrame), BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, [typeof(float)]);
        return framed[type] = method!.DeclaringType != typeof(Component);
    }

    static void Guard(Component component, string what, Action<Component> call)
    {
        try
        {
            call(component);
        }
        catch (Exception e)
        {
            Log.Error($"{component}: the {what} failed", e);
        }
    }
}
