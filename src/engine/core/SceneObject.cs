using System.Numerics;

namespace Dragonship.Engine;

/// <summary>
/// A node of the scene: a place in the world or on the screen, with ordered children and components.
/// x goes right, y up, rotation in degrees counter-clockwise; a smaller z is nearer to the viewer.
/// </summary>
public sealed class SceneObject
{
    static readonly List<SceneObject> none = [];

    readonly List<Component> components = [];
    List<SceneObject>? children;
    Vector3 localPosition;
    Vector2 localScale = Vector2.One;
    float localRotation;
    bool activeSelf = true;

    // The cached place in the world. When an object is stale, so is everything below it.
    bool stale = true;
    Matrix3x2 toWorld;
    float worldZ;

    /// <summary>Creates an empty live object, below <paramref name="parent"/> or at the top of the current scene.</summary>
    public SceneObject(string name, SceneObject? parent = null) : this(name, isLive: true)
    {
        World.AddRoot(this);
        if (parent != null) SetParent(parent, keepWorldPlace: false);
        World.Awaken(this);
    }

    internal SceneObject(string name, bool isLive)
    {
        Name = name;
        IsLive = isLive;
    }

    public string Name { get; set; }
    public string Tag { get; set; } = "";

    /// <summary>The parts of a template are not alive: they run nothing and serve only to be copied.</summary>
    public bool IsLive { get; internal set; }
    public bool IsDestroyed { get; internal set; }

    /// <summary>When it came under the finger: <see cref="Pointers.HasCome"/>.</summary>
    internal double CameAt { get; set; } = double.NegativeInfinity;

    public SceneObject? Parent { get; private set; }
    public IReadOnlyList<SceneObject> Children => children ?? none;
    public IReadOnlyList<Component> Components => components;

    /// <summary>The rectangle of an object of the user interface; null for objects of the world.</summary>
    public UiRect? Rect { get; private set; }

    /// <summary>The names from the top down to this object, for messages and scripts.</summary>
    public string Path => Parent == null ? Name : Parent.Path + "/" + Name;

    // ---- activity

    public bool ActiveSelf => activeSelf;
    public bool ActiveInHierarchy { get; private set; }

    public void SetActive(bool active)
    {
        if (activeSelf == active || IsDestroyed) return;
        activeSelf = active;
        if (IsLive) World.RefreshActive(this);
    }

    /// <summary>Takes over the parent's activity; true when it changed.</summary>
    internal bool UpdateActive()
    {
        var active = activeSelf && !IsDestroyed && (Parent == null || Parent.ActiveInHierarchy);
        if (active == ActiveInHierarchy) return false;
        ActiveInHierarchy = active;
        return true;
    }

    // ---- components

    public T AddComponent<T>() where T : Component, new() => (T)AddComponent(new T());

    public Component AddComponent(Component component)
    {
        component.Object = this;
        components.Add(component);
        if (IsLive) World.Awaken(component);
        return component;
    }

    public T? GetComponent<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found && !component.IsDestroyed) return found;
        return null;
    }

    /// <summary>The first component of the type on this object or below it, depth first.</summary>
    public T? GetComponentInChildren<T>(bool includeInactive = true) where T : class
    {
        if (!includeInactive && !ActiveInHierarchy) return null;
        if (GetComponent<T>() is { } own) return own;
        if (children == null) return null;
        foreach (var child in children)
            if (child.GetComponentInChildren<T>(includeInactive) is { } found) return found;
        return null;
    }

    public T? GetComponentInParent<T>() where T : class
    {
        for (var at = this; at != null; at = at.Parent)
            if (at.GetComponent<T>() is { } found) return found;
        return null;
    }

    /// <summary>Adds every component of the type on this object and below it to the list, depth first.</summary>
    public void GetComponentsInChildren<T>(List<T> found, bool includeInactive = true) where T : class
    {
        if (!includeInactive && !ActiveInHierarchy) return;
        foreach (var component in components)
            if (component is T match && !component.IsDestroyed) found.Add(match);
        if (children == null) return;
        foreach (var child in children) child.GetComponentsInChildren(found, includeInactive);
    }

    public List<T> GetComponentsInChildren<T>(bool includeInactive = true) where T : class
    {
        var found = new List<T>();
        GetComponentsInChildren(found, includeInactive);
        return found;
    }

    /// <summary>The component whose class bears this name, on this object only.</summary>
    public Component? GetComponent(string className)
    {
        foreach (var component in components)
            if (component.GetType().Name == className && !component.IsDestroyed) return component;
        return null;
    }

    /// <summary>Attaches a component without waking it.</summary>
    internal void AddCopied(Component component)
    {
        component.Object = this;
        components.Add(component);
    }

    internal void Forget(Component component) => components.Remove(component);

    // ---- the tree

    /// <summary>Moves the object below another one, as its last child.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPlace = true)
    {
        if (parent == Parent || IsDestroyed) return;
        for (var at = parent; at != null; at = at.Parent)
            if (at == this) throw new InvalidOperationException($"{Path} cannot become a child of {parent!.Path}, which lies below it.");

        var (place, rotation, scale) = keepWorldPlace ? (Position, Rotation, WorldScale) : default;
        if (Parent != null) Parent.children!.Remove(this);
        else if (IsLive) World.RemoveRoot(this);
        Parent = parent;
        if (parent != null) (parent.children ??= []).Add(this);
        else if (IsLive) World.AddRoot(this);
        MarkStale();
        if (keepWorldPlace)
        {
            Rotation = rotation;
            WorldScale = scale;
            Position = place;
        }
        if (IsLive) World.RefreshActive(this);
    }

    public int SiblingIndex
    {
        get => Parent?.children!.IndexOf(this) ?? 0;
        set
        {
            if (Parent?.children is not { } siblings) return;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
        }
    }

    public void SetAsLastSibling() => SiblingIndex = int.MaxValue;
    public void SetAsFirstSibling() => SiblingIndex = 0;

    /// <summary>The child under a path of names such as "Panel/Gold", inactive ones included.</summary>
    public SceneObject? Find(string path)
    {
        var slash = path.IndexOf('/');
        var name = slash < 0 ? path : path[..slash];
        foreach (var child in Children)
        {
            if (child.Name != name) continue;
            if (slash < 0) return child;
            if (child.Find(path[(slash + 1)..]) is { } found) return found;
        }
        return null;
    }

    /// <summary>The first object of this name at any depth below.</summary>
    public SceneObject? FindDeep(string name)
    {
        foreach (var child in Children)
        {
            if (child.Name == name) return child;
            if (child.FindDeep(name) is { } found) return found;
        }
        return null;
    }

    /// <summary>Removes the object with all below it at the end of this frame; from now on it reads as gone.</summary>
    public void Destroy() => World.Destroy(this);

    internal void Detach()
    {
        Parent?.children!.Remove(this);
        Parent = null;
    }

    // ---- place

    /// <summary>Makes this an object of the user interface; the place that it has so far is then measured from its anchors.</summary>
    public UiRect AddRect()
    {
        Rect ??= new UiRect(this) { AnchoredPosition = new(localPosition.X, localPosition.Y) };
        MarkStale();
        return Rect;
    }

    public Vector3 LocalPosition
    {
        get
        {
            if (Rect == null) return localPosition;
            Refresh();
            return new(Rect.LocalPivot, localPosition.Z);
        }
        set
        {
            if (Rect != null)
            {
                Refresh();
                Rect.AnchoredPosition += new Vector2(value.X, value.Y) - Rect.LocalPivot;
            }
            localPosition = value;
            MarkStale();
        }
    }

    /// <summary>Degrees, counter-clockwise.</summary>
    public float LocalRotation { get => localRotation; set { localRotation = value; MarkStale(); } }

    /// <summary>A negative x mirrors.</summary>
    public Vector2 LocalScale { get => localScale; set { localScale = value; MarkStale(); } }

    public Vector3 Position
    {
        get
        {
            Refresh();
            return new(toWorld.M31, toWorld.M32, worldZ);
        }
        set => LocalPosition = Parent == null ? value : Parent.ToLocal(value);
    }

    public float Rotation
    {
        get
        {
            if (Parent == null) return localRotation;
            return Parent.IsMirrored ? Parent.Rotation - localRotation : Parent.Rotation + localRotation;
        }
        set => LocalRotation = Parent == null ? value : Parent.IsMirrored ? Parent.Rotation - value : value - Parent.Rotation;
    }

    public Vector2 WorldScale
    {
        get => Parent == null ? localScale : Parent.WorldScale * localScale;
        set
        {
            var outer = Parent?.WorldScale ?? Vector2.One;
            LocalScale = new(outer.X == 0 ? value.X : value.X / outer.X, outer.Y == 0 ? value.Y : value.Y / outer.Y);
        }
    }

    bool IsMirrored
    {
        get
        {
            var scale = WorldScale;
            return scale.X * scale.Y < 0;
        }
    }

    /// <summary>Turns local places into places of the world (of the screen, for the user interface).</summary>
    public ref readonly Matrix3x2 ToWorldMatrix
    {
        get
        {
            Refresh();
            return ref toWorld;
        }
    }

    public Vector3 ToWorld(Vector3 local)
    {
        Refresh();
        var flat = Vector2.Transform(new(local.X, local.Y), toWorld);
        return new(flat, worldZ + local.Z);
    }

    public Vector3 ToLocal(Vector3 world)
    {
        Refresh();
        var flat = Matrix3x2.Invert(toWorld, out var back) ? Vector2.Transform(new(world.X, world.Y), back) : Vector2.Zero;
        return new(flat, world.Z - worldZ);
    }

    internal void MarkStale()
    {
        if (stale) return;
        stale = true;
        if (children == null) return;
        foreach (var child in children) child.MarkStale();
    }

    internal void Refresh()
    {
        if (!stale) return;
        Parent?.Refresh();
        var x = localPosition.X;
        var y = localPosition.Y;
        if (Rect != null)
        {
            Rect.Arrange(Parent?.Rect);
            (x, y) = (Rect.LocalPivot.X, Rect.LocalPivot.Y);
        }
        var (sin, cos) = localRotation == 0 ? (0f, 1f) : MathF.SinCos(localRotation * (MathF.PI / 180));
        var local = new Matrix3x2(cos * localScale.X, sin * localScale.X, -sin * localScale.Y, cos * localScale.Y, x, y);
        toWorld = Parent == null ? local : local * Parent.toWorld;
        worldZ = localPosition.Z + (Parent?.worldZ ?? 0);
        stale = false;
    }

    /// <summary>Copies name, place, rectangle and activity, but neither children nor components.</summary>
    internal void CopyBasicsTo(SceneObject copy)
    {
        copy.Tag = Tag;
        copy.activeSelf = activeSelf;
        copy.localPosition = localPosition;
        copy.localRotation = localRotation;
        copy.localScale = localScale;
        if (Rect != null) Rect.CopyTo(copy.AddRect());
        copy.stale = true;
    }

    public override string ToString() => Path;
}
