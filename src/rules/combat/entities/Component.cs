namespace Zu.Combat;

/// <summary>A part of an entity; each has at most one of a class.</summary>
public abstract class Component
{
    public Entity Entity { get; internal set; } = null!;
    public bool IsDisposed { get; internal set; }
    public virtual bool Enable { get; set; } = true;
    public bool Disable => !Enable;
    public object? InitData { get; private set; }

    public virtual void Dispose() => IsDisposed = true;
    public virtual void Setup(object? initData) => InitData = initData;
    public virtual void Update(float dt) { }
    public virtual void OnDestroy() { }
}
