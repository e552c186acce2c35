/*
 * Ties the battle manager's state to what the player sees, from setup through each frame to
 * teardown. OnStart binds the manager, listens to the routes, builds the battlefield and only then
 * sets mIsInitFinish, without which OnFrame does no battle work. OnFrame scales the time and
 * passes it to BattleUpdate, which advances the manager first and the views, camera, scenery and
 * weather after it. Between frames, messages about heroes, ship and islands reach
 * MessageCallbackHandler, which changes the ship or the manager directly.
 */
using System.Numerics;

namespace Dragonship.Sea;

/// <summary>
/// The sea and all that is shown on it. Each frame it lets the battle manager advance what is true, then shows it: things at sea, camera,
/// scenery, weather, and the strips of a fight.
/// </summary>
public sealed partial class BattleScene : CustomBehaviour, IMessageHandler
{
    const string SailMusic = "Sound/SailBgm.mp3", FightMusic = "Sound/BattleBgm.mp3", BossMusic = "Sound/BossBgm.mp3";
    const float MusicVolume = 0.5f;

    /// <summary>
    /// OnStart listens to exactly these, and each has its case in MessageCallbackHandler. A new
    /// route needs both: without an entry here its case is not reached, and without a case its
    /// message does nothing.
    /// </summary>
    static readonly string[] routes =
    [
        Constant.MSG_NOTIFY_CHANGE_HERO, Constant.MSG_NOTIFY_CHANGE_HERO_ABILITY, Constant.MSG_NOTIFY_BUILD_SHIP, Constant.MSG_NOTIFY_REFRESH_SHIP,
        Constant.MSG_NOTIFY_EVOLUTION_SHIP, Constant.MSG_NOTIFY_CHANGE_SHIP_ABILITY, Constant.MSG_NOTIFY_CHANGE_SHIP_CREW,
        Constant.MSG_NOTIFY_CHANGE_SHIP_TURRET, Constant.MSG_NOTIFY_FIND_EVENTLAND,
    ];

    /// <summary>
    /// UpdateViews walks this list by index and may find it longer at the end of a pass than at the
    /// start.
    /// </summary>
    readonly List<BattleBaseObjectUnit> mBattleUnitList = [];
    [SetByCode] BattleManager mBattleManager;
    /// <summary>
    /// Set as the last step but the music in OnStart, so that no frame runs on a half-built
    /// battlefield.
    /// </summary>
    bool mIsInitFinish;

    /// <summary>For so many seconds of the battle everything at sea stands still.</summary>
    public float mStaticTime;

    // The edges of the battle field.
    SceneObject mBgUpBoundaryObject, mBgDownBoundaryObject, mBgLeftBoundaryObject, mBgRightBoundaryObject;

    /// <summary>The grids on which sides can be lined up; hidden in a fight.</summary>
    internal BattlePositionGroupComponent? mPlayerBattlePositionGroupComponent, mEnemyBattlePositionGroupComponent;
    SceneObject? mPositionRoot, mPrewarObject;

    /// <summary>For who wants to see the grid of the ways: a mark for each cell, and what holds them.</summary>
    public SceneObject? mMapNodeObject, mMapNodeGroup;

    /// <summary>Everything at sea lies below it.</summary>
    SceneObject mBattleRootObject;

    public SceneObject BattleRootObject => mBattleRootObject;
    public float GetBattleUpBoundary() => mBgUpBoundaryObject.LocalPosition.Y;
    public float GetBattleDownBoundary() => mBgDownBoundaryObject.LocalPosition.Y;
    public float GetBattleLeftBoundary() => mBgLeftBoundaryObject.LocalPosition.X;
    public float GetBattleRightBoundary() => mBgRightBoundaryObject.LocalPosition.X;

    protected override void OnCreate()
    {
        InitStrips();
        InitBars();
    }

    protected override void OnStart()
    {
        InitCamera();
        mBattleManager = BattleManager.Instance;
        // The manager learns of its scene before Init, and the listeners come after both because
        // the message handler uses mBattleManager without a null check.
        mBattleManager.Scene = this;
        ForgetShownTiles();
        mBattleManager.Init();
        foreach (var route in routes) MessageManager.Instance.AddListener(route, this);
        InitBattle();
        UpdateSceneObject();
        if (GameSettings.Instance.GM_TOOL_ENBALE) Templates.Create("Dialog/MainDialog/SeaDebugButtons.prefab", mBattleUiObject.Parent);
        mIsInitFinish = true;
        AudioManager.Instance.PlayBgMusic(SailMusic, MusicVolume);
    }

    void InitBattle()
    {
        mBattleManager.InitBattlefieldEffect();
        mPlayerBattlePositionGroupComponent?.ChangeAllSprite(0);
        mEnemyBattlePositionGroupComponent?.ChangeAllSprite(0);
        FillPool();
        InitMapPaint();
        InitShip();
    }

    /// <summary>
    /// Lays one mark on each cell of the way grid, mRowNum times mColNum in all, and keeps the
    /// depth that each mark has from its template. Without a template nothing is drawn.
    /// </summary>
    public void InitMapPaint()
    {
        if (mMapNodeObject == null) return;
        var grid = mBattleManager.MapMsg;
        for (var x = 0; x < MapMsg.mRowNum; x++)
            for (var y = 0; y < MapMsg.mColNum; y++)
            {
                var mark = mMapNodeObject.Instantiate(mMapNodeGroup);
                mark.LocalPosition = new(grid.mCenterPoint + grid.GetWorldPosByMapNodePos(new(x, y)), mark.LocalPosition.Z);
            }
    }

    /// <summary>
    /// Takes this scene off all routes at once; otherwise the message manager would go on calling a
    /// scene that is gone.
    /// </summary>
    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        if (!mIsInitFinish) return;
        // TotalTime grows by real frame time, whatever the speed, and rests only at a TimeScale of
        // 0. The battle itself gets scaled time: a frame of 0.02 s at double speed adds 0.02 here
        // and advances the battle by 0.04.
        if (mBattleManager.TimeScale != 0) mBattleManager.TotalTime += time;
        BattleUpdate(time * mBattleManager.TimeScale);
    }

    void BattleUpdate(float time)
    {
        // The standstill runs down in scaled time, so 1 second at a TimeScale of 2 is over after
        // half a real second, and at 0 it does not run down. The frame that brings it to 0 still
        // stands still; the battle moves again in the next one.
        if (mStaticTime > 0)
        {
            mStaticTime = Math.Max(mStaticTime - time, 0);
            return;
        }
        // The manager goes first so that the views show this frame's state and not the last one's.
        // Weather comes after UpdateViews, so an effect it starts gets its first update from there
        // in the next frame.
        mBattleManager.BattleUpdate(time);
        UpdateViews(time);
        CleanPool();
        CameraUpdate(time);
        UpdateCameraScaleSize(time);
        UpdateBossData(time);
        UpdateSceneObject();
        UpdateSuperSkill(time);
        UpdatePlayerMsgPaint(time);
        UpdateWeather(time);
        UpdateEvolutionShow(time);
        UpdateGuideMarks();
    }

    void UpdateViews(float time)
    {
        // What appears during the pass is shown in the same frame.
        for (var i = 0; i < mBattleUnitList.Count; i++) mBattleUnitList[i].BattleUpdate(time);
        // Goes backwards because RemoveAt moves later views down by one; going forwards, the view
        // after a removed one would be skipped.
        for (var i = mBattleUnitList.Count - 1; i >= 0; i--)
        {
            var view = mBattleUnitList[i];
            if (!view.NeedDestroy || view.mBaseObjectData is BattleShipObjectData) continue; // a beaten ship sails on
            view.SelfDestroy();
            mBattleUnitList.RemoveAt(i);
        }
    }

    public void MessageCallbackHandler(string route, object? msg)
    {
        switch (route)
        {
            // The payload must be of exactly the type named in the guard: a boxed long is no int
            // slot. A message with another payload matches no case and is dropped silently.
            case Constant.MSG_NOTIFY_CHANGE_HERO when msg is int slot:
                Log.Info("MessageCallbackHandler MSG_NOTIFY_CHANGE_HERO");
                RemoveHero(slot);
                InitHeroBySlotIndex(slot);
                break;
            case Constant.MSG_NOTIFY_CHANGE_HERO_ABILITY when msg is long uid:
                Log.Info("MSG_NOTIFY_CHANGE_HERO_ABILITY 111");
                // A hero may have no unit at sea, or no data with the player; then there is
                // nothing to refresh.
                if (mBattleManager.GetUnitDataByUid(uid) is not { } unit || UserModel.Instance.mMyHeroInfos.GetValueOrDefault(uid)?.GetRealData() is not { } ability) break;
                Log.Info("MSG_NOTIFY_CHANGE_HERO_ABILITY 222");
                unit.InitByHeroProperty(ability);
                break;
            case Constant.MSG_NOTIFY_REFRESH_SHIP:
                RefreshShip();
                break;
            case Constant.MSG_NOTIFY_BUILD_SHIP:
                RefreshFacilities(isOnlyPaint: true);
                RefreshShip();
                break;
            case Constant.MSG_NOTIFY_EVOLUTION_SHIP:
                StartEvolutionShow();
                break;
            case Constant.MSG_NOTIFY_CHANGE_SHIP_ABILITY:
                UpdateShipAttribute();
                break;
            case Constant.MSG_NOTIFY_CHANGE_SHIP_CREW when msg is Dictionary<string, object> change:
                Log.Info($"MSG_NOTIFY_CHANGE_SHIP_CREW changeUid == {change["ChangeUid"]}");
                Log.Info($"MSG_NOTIFY_CHANGE_SHIP_CREW curUid == {change["CurUid"]}");
                // These casts unbox, so both uids must have been put in as long; a boxed int would
                // throw, and so would a missing key.
                ChangeCrew((long)change["ChangeUid"], (long)change["CurUid"], (HeroJobType)change["HeroJobType"]);
                break;
            case Constant.MSG_NOTIFY_CHANGE_SHIP_TURRET:
                ChangeTurret();
                break;
            case Constant.MSG_NOTIFY_FIND_EVENTLAND:
                // Without a ship at sea the wish to land is kept on the manager instead. Either
                // way the floaters are cleared.
                if (mBattleManager.mBattleShipObjectData is { } ship) ship.mIsGotoLand = true;
                else mBattleManager.mIsNeedGotoIsland = true;
                mBattleManager.CleanAllFloater();
                break;
        }
    }

    /// <summary>Gives the ship at sea what the player's ship can do now. More hull is whole hull.</summary>
    public void UpdateShipAttribute()
    {
        if (mBattleManager.mBattleShipObjectData is not { } ship) return;
        var attributes = ship.AttributeComponent;
        // Must be read before the loop overwrites it, as the growth of the hull is added to what
        // is left of it. With 80 of 100 left and a new maximum of 150, Hp becomes 80 + 150 - 100 =
        // 130; the cap keeps it from passing 150.
        var before = attributes.GetAbilityByType(AttributeType.MaxHp);
        foreach (var (type, value) in RunningManager.Instance.mShipFinialAttribute) attributes.SetAbilityByType(type, value);
        var most = attributes.GetAbilityByType(AttributeType.MaxHp);
        attributes.SetAbilityByType(AttributeType.Hp, Math.Min(attributes.GetAbilityByType(AttributeType.Hp) + most - before, most));
    }

    /// <summary>Where the pointer is at sea.</summary>
    public Vector3 GetMousePos() => mBattleCameraControll.ScreenToWorld(Pointers.Place);
}
