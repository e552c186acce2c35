namespace Dragonship.Sea;

/// <summary>Values of the fight that the scene sets.</summary>
public sealed class BattleConfigData : CustomBehaviour
{
    static BattleConfigData() => World.OnReset(() => Instance = null);

    public static BattleConfigData? Instance { get; private set; }

    /// <summary>How fast things fly in a line, in units a second.</summary>
    public float mLineAttackMoveSpeed = 40;

    /// <summary>Made before the first fight, so that it does not stutter: the templates, and how many of each.</summary>
    public List<SceneObject> mPrefabObjectList = [];
    public List<int> mPrefabNumList1 = [];

    protected override void OnCreate() => Instance = this;

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }
}
