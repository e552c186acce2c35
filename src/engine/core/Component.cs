using System.Collections;

namespace Dragonship.Engine;

/// <summary>Behaviour attached to a scene object. Subclasses override the callbacks that they need; the rest costs nothing.</summary>
public abstract class Component
{
    internal bool IsCreated, IsStarted, WasEnabled, IsDestroyed;
    internal int FrameSlot = -1;

    /// <summary>Names of the fields that the template filled; a copy of the component takes them over.</summary>
    internal HashSet<string>? TemplateFields;

    bool enabled = true;

    /// <summary>The object that carries this component.</summary>
    public SceneObject Object { get; internal set; } = null!;

    /// <summary>Switched off, a component gets no frames; its object stays as it is.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            World.RefreshEnabled(this);
        }
    }

    /// <summary>Whether the component runs frames: it lives, is enabled, and its object is active with all its parents.</summary>
    public bool IsRunning => enabled && !IsDestroyed && Object is { ActiveInHierarchy: true };

    /// <summary>Runs once, when the object first becomes active; all components of a template are created before any starts.</summary>
    protected internal virtual void OnCreate() { }

    /// <summary>Runs once, before the first frame; parameters handed over after the creation are there by now.</summary>
    protected internal virtual void OnStart() { }

    /// <summary>Runs each time the component begins to run.</summary>
    protected internal virtual void OnEnable() { }

    /// <summary>Runs each time the component stops running, also before it is destroyed.</summary>
    protected internal virtual void OnDisable() { }

    /// <summary>Runs sixty times a second. <paramref name="time"/> is the length of the frame in seconds.</summary>
    protected internal virtual void OnFrame(float time) { }

    /// <summary>Runs once at the end, if the component was ever created.</summary>
    protected internal virtual void OnDestroy() { }

    /// <summary>Starts a resumable routine that ends with this component's object.</summary>
    public Routine StartRoutine(IEnumerator steps) => Routines.Start(this, steps);

    public T? GetComponent<T>() where T : class => Object.GetComponent<T>();
    public T? GetComponentInChildren<T>(bool includeInactive = true) where T : class => Object.GetComponentInChildren<T>(includeInactive);

    public override string ToString() => $"{Object?.Path}:{GetType().Name}";
}
