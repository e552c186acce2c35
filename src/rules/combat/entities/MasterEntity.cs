namespace Zu.Combat;

/// <summary>The root of all entities of a battle; it moves their components.</summary>
public sealed class MasterEntity : Entity
{
    static MasterEntity() => World.OnReset(Destroy);

    public static MasterEntity? Instance { get; private set; }

    /// <summary>The living entities of each class, the oldest first.</summary>
    public Dictionary<Type, List<Entity>> Entities { get; } = [];
    public List<Component> AllComponents { get; } = [];

    public static MasterEntity Create() => Instance ??= new();

    /// <summary>A master needs no more preparation than <see cref="Create()"/> gives it.</summary>
    public static void Init() { }

    public static void Destroy()
    {
        Destroy(Instance);
        Instance = null;
    }

    /// <summary>Moves every component, the newest first; those added meanwhile wait for the next time.</summary>
    public override void Update(float dt) => Walk(dt, isGuarded: true);

    /// <summary>The same, but a failure reaches the caller.</summary>
    public void FixedUpdate(float dt) => Walk(dt, isGuarded: false);

    internal void Register(Entity entity)
    {
        if (!Entities.TryGetValue(entity.GetType(), out var sameClass)) Entities[entity.GetType()] = sameClass = [];
        sameClass.Add(entity);
    }

    internal void Forget(Entity entity) => Entities.GetValueOrDefault(entity.GetType())?.Remove(entity);

    void Walk(float dt, bool isGuarded)
    {
        for (var i = AllComponents.Count - 1; i >= 0; i--)
        {
            var component = AllComponents[i];
            if (component.IsDisposed)
            {
                AllComponents.RemoveAt(i);
                continue;
            }
            if (!component.Enable) continue;
            try
            {
                component.Update(dt);
            }
            catch (Exception e) when (isGuarded)
            {
                Log.Error($"{component.GetType().Name}: the update failed", e);
            }
        }
    }
}
