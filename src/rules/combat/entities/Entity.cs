using Dragonship.Framework;

namespace Zu.Combat;

/// <summary>
/// A member of a battle that is no scene object: a unit, one of its abilities, a piece of work, a bullet. It has children, components and
/// timers, which end with it.
/// </summary>
public abstract class Entity
{
    // Frame lengths do not add up exactly; without this a timer would come one frame late now and then.
    const float Tolerance = 1e-5f;

    static long UniqueID = 1;

    readonly Dictionary<long, SchedulerItem> mSchedulerList = [];
    Entity? _parent;
    bool isEnding;

    static Entity() => World.OnReset(() => UniqueID = 1);

    /// <summary>For games that want to follow their entities; the runtime itself does not ask.</summary>
    public static bool EnableLog { get; set; }

    public long Id { get; private set; }
    public string Name { get; set; } = "";
    public List<Entity> Children { get; } = [];
    public bool IsDisposed { get; private set; }
    public Dictionary<Type, Component> Components { get; } = [];
    public object? InitData { get; private set; }

    public static MasterEntity Master => MasterEntity.Instance!;

    public static bool IsVaild(Entity? entity) => entity is { IsDisposed: false };

    // ---- life

    /// <summary>An entity that the master knows but that has no parent yet.</summary>
    public static Entity NewEntity(Type type)
    {
        var entity = (Entity)Activator.CreateInstance(type)!;
        entity.Id = IdGenerater.GenerateId();
        Master.Register(entity);
        entity.AddComponent<UpdateComponent>();
        return entity;
    }

    public static Entity Create(Type type, object? initData = null) => CreateWithParent(type, Master, initData);
    public static T Create<T>(object? initData = null) where T : Entity => (T)Create(typeof(T), initData);

    public static Entity CreateWithParent(Type type, Entity parent, object? initData = null)
    {
        var entity = NewEntity(type);
        parent.AddChild(entity);
        entity.Awake(initData);
        return entity;
    }

    public static T CreateWithParent<T>(Entity parent, object? initData = null) where T : Entity => (T)CreateWithParent(typeof(T), parent, initData);
    public T CreateChild<T>(object? initData = null) where T : Entity => CreateWithParent<T>(this, initData);

    /// <summary>Ends an entity with all below it; once only, however many of its own parts ask for it meanwhile.</summary>
    public static void Destroy(Entity? entity)
    {
        if (entity == null || entity.IsDisposed || entity.isEnding) return;
        entity.isEnding = true;
        Guard(entity, static e => e.OnDestroy());
        Guard(entity, static e => e.Dispose());
        entity.isEnding = false;
    }

    public virtual void Dispose()
    {
        // A child may take others with it.
        for (var i = Children.Count - 1; i >= 0; i = Math.Min(i, Children.Count) - 1) Destroy(Children[i]);
        Children.Clear();
        Parent?.RemoveChild(this);
        foreach (var component in Components.Values)
        {
            component.OnDestroy();
            component.IsDisposed = true;
        }
        Components.Clear();
        RemoveAllScheduler();
        MasterEntity.Instance?.Forget(this);
        IsDisposed = true;
    }

    public virtual void Awake(object? initData) => InitData = initData;
    public virtual void OnDestroy() { }
    public virtual void OnSetParent(Entity? parent) { }

    public virtual void Update(float dt)
    {
        if (mSchedulerList.Count == 0) return;
        foreach (var (id, timer) in mSchedulerList.ToArray())
        {
            timer.mTime += dt;
            if (timer.mTime < timer.mIntervalTime - Tolerance) continue;
            timer.mTime = 0;
            if (timer.mLoopTimes == 0) mSchedulerList.Remove(id);
            else if (timer.mLoopTimes > 0) timer.mLoopTimes--;
            try
            {
                timer.mAction?.Invoke();
            }
            catch (Exception e)
            {
                Log.Error($"{GetType().Name}: a timer failed", e);
            }
        }
    }

    // ---- the tree

    public Entity? Parent
    {
        get => _parent;
        set
        {
            _parent = value;
            OnSetParent(value);
        }
    }

    public T? GetParent<T>() where T : Entity => Parent as T;

    public void AddChild(Entity child)
    {
        Children.Add(child);
        child.Parent = this;
    }

    /// <summary>Lets a child go: it names the master as its parent then, but does not end with it.</summary>
    public void RemoveChild(Entity child)
    {
        Children.Remove(child);
        child.Parent = MasterEntity.Instance;
    }

    public void SetParent(Entity? parent)
    {
        Parent?.RemoveChild(this);
        parent?.AddChild(this);
    }

    // ---- components

    public Component AddComponent(Type type, object? initData = null)
    {
        var component = (Component)Activator.CreateInstance(type)!;
        component.Entity = this;
        component.Enable = true;
        Components.Add(type, component);
        Master.AllComponents.Add(component);
        component.Setup(initData);
        return component;
    }

    public T AddComponent<T>(object? initData = null) where T : Component => (T)AddComponent(typeof(T), initData);

    /// <summary>The first component of the class or one derived from it.</summary>
    public T? GetComponent<T>() where T : Component
    {
        foreach (var component in Components.Values)
            if (component is T found) return found;
        return null;
    }

    public void RemoveComponent<T>() where T : Component
    {
        var component = Components[typeof(T)];
        component.OnDestroy();
        component.Dispose();
        Components.Remove(typeof(T));
    }

    // ---- timers

    /// <summary>Calls back every so many seconds: for ever below 0 loops, else once and then so many times more.</summary>
    public long StartScheduler(Action? callback, float interval, int loopTimes)
    {
        mSchedulerList.Add(++UniqueID, new() { mIntervalTime = interval, mLoopTimes = loopTimes, mAction = callback });
        return UniqueID;
    }

    public long StartSchedulerOnce(Action? callback, float interval) => StartScheduler(callback, interval, 0);
    public void RemoveScheduler(long id) => mSchedulerList.Remove(id);
    public void RemoveAllScheduler() => mSchedulerList.Clear();

    /// <summary>Lets an async routine go on after so many seconds of this entity's time; never, if the entity ends before.</summary>
    public Completion WaitAsync(float seconds)
    {
        var completion = new Completion();
        StartSchedulerOnce(() => completion.Complete(true), seconds);
        return completion;
    }

    static void Guard(Entity entity, Action<Entity> step)
    {
        try
        {
            step(entity);
        }
        catch (Exception e)
        {
            Log.Error($"{entity.GetType().Name}: the end failed", e);
        }
    }

    sealed class SchedulerItem
    {
        public float mIntervalTime, mTime;
        public int mLoopTimes;
        public Action? mAction;
    }
}
