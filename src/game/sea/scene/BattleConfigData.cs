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

    // For ways of fighting that the game does not have: drawn strokes, treasures, talents, free turrets. A scene may set them; nothing asks.
    public float mLineAttackSameEnemyNeedDis = 2.5f, mLineDisAdditionBaseDis = 5, mLineAttackStaticTime = 0.2f;
    public int mCanDrawLineMaxDis = 30, mDefaultPickUpRange = 2;
    public float mAutoFightAdditionalConsumeMp = 1.2f, mAutoFightSafePosRange = 3, mAutoFightSafePosProbability = 0.3f;
    public int mComposeTreasureNeedNum = 3, mRefreshTreasureNeedMoney = 10;
    public int mTalentClassNum = 4, mFreeRefreshTalentNum = 1;
    public float mTurretBasePosX, mTurretBasePosY, mTurretBaseIntervalX = 0.5f, mTurretBaseIntervalY = 0.5f;
    public float mUseAceDisMinDis, mUseAceDisMaxDis;
    public List<string> mPrefabStringList = [];
    public List<int> mPrefabNumList2 = [];

    protected override void OnCreate() => Instance = this;

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }
}
