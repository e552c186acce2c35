namespace Dragonship.Framework;

/// <summary>The test group of this player, which chooses the folder of the design tables.</summary>
public sealed class ABTestManager
{
    static ABTestManager? _instance;

    ABTestGroup mABTestConfig;

    static ABTestManager() => World.OnReset(() => _instance = null);

    public static ABTestManager Instance => _instance ??= new();

    public void Init(ABTestGroup testGroup)
    {
        Log.Info("【ABTestManager】初始化：" + testGroup);
        mABTestConfig = testGroup;
    }

    /// <summary>The group that the platform assigned; ignored while tests are off.</summary>
    public void SetTestGroup(ABTestGroup testGroup)
    {
        if (!GameSettings.Instance.ABTestEnable)
        {
            Log.Info("AB测试未启用");
            return;
        }
        mABTestConfig = testGroup;
        Log.Warning("【ABTestManager】设置测试组：" + testGroup);
    }

    // Only the known groups name a folder, whatever a server answered.
    public string GetStaticDataPath() =>
        mABTestConfig is >= ABTestGroup.Test_1 and <= ABTestGroup.Test_5 ? "CSV_" + mABTestConfig : "CSV";
}
