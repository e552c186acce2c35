namespace Dragonship.Sea;

/// <summary>The button on the ship that leads to what can be built next, or to the promotion.</summary>
public sealed class ShipBuildComponent : CustomBehaviour, IWorldTap
{
    const float TurnTime = 4;

    bool mIsInit;

    public int mId;

    /// <summary>What it stays over, if not over its own place on the ship.</summary>
    public SceneObject? mBindingObject;
    public bool mIsBindingObject;

    /// <summary>Turns while the ship can be promoted.</summary>
    public SceneObject mObjectBuildLight = null!;

    public bool TapsThroughUi => BattleManager.Instance.mIsGuideNeedClickFastBuild;

    public void Show(bool isLit)
    {
        Object.SetActive(true);
        mObjectBuildLight.SetActive(isLit);
        if (isLit) Init();
    }

    /// <summary>Sets the light turning, for good.</summary>
    public void Init()
    {
        if (mIsInit) return;
        mIsInit = true;
        mObjectBuildLight.TweenRotateBy(360, TurnTime).With(Ease.Linear).Loops(-1, LoopKind.Restart);
    }

    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        if (mIsBindingObject) UpdateBindingPos();
    }

    void UpdateBindingPos()
    {
        if (mBindingObject.IsAlive()) Object.Position = mBindingObject.Position with { Z = Object.Position.Z };
    }

    public void OnWorldTap(PointerEvent e)
    {
        var manager = BattleManager.Instance;
        if (manager.mBattleShipObjectData?.mIsGotoLand == true)
        {
            DialogManager.Instance.AddTipDialog("航行探索中");
            return;
        }
        if (GameFunction.IsBuildUpStage())
        {
            DialogManager.Instance.CreateDialog(Constant.BuildShipUpStageDialog, new() { ["callBack"] = (Action)CloseCallBack });
            return;
        }
        DialogManager.Instance.CreateDialog(Constant.QuickBuildDialog, new() { ["buildType"] = GameFunction.GetMinLvShipBuildType() });
        if (!manager.mIsGuideNeedClickFastBuild) return;
        Outside.FinishedCommand?.Invoke(GuideCommand.WaitClickFastBuild);
        manager.mIsGuideNeedClickFastBuild = false;
    }

    // The ship looks at its button by itself.
    static void CloseCallBack() { }
}
