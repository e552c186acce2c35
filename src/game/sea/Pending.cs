/*
 * Gives four partial classes of the sea the signatures that callers compile against. Each method
 * here, and the property BattleRootObject, throws NotImplementedException whatever it is given, so
 * a build that succeeds says nothing about whether a call will work. The public fields are
 * different: they are real storage, keep their starting values until somebody writes them, and are
 * shared by the whole class. A signature can have only one body in a class, so a body written
 * elsewhere while its line still stands here breaks the build.
 */
using System.Numerics;

// Operations and types of the sea that are promised here and not yet done. Whoever writes one takes its line out of this file.
namespace Dragonship.Sea
{
    public partial class BattleManager
    {
        // Life and fight
        public bool mIsWaitFightStart;
        /// <summary>
        /// Both begin at 1, so a new manager reads as wave 1 of 1 before anybody has set it up.
        /// </summary>
        public int mCurWave = 1, mMaxWave = 1;
        /// <summary>
        /// Throws before it touches a field, as the other operations here do; a caller that catches
        /// the exception finds waves, flags and counters as they were.
        /// </summary>
        public void Init() => throw new NotImplementedException();
        public void BattleUpdate(float time) => throw new NotImplementedException();
        public void StartFight() => throw new NotImplementedException();
        public void FinishBattleStart() => throw new NotImplementedException();
        /// <summary>
        /// Neither this nor EndWaitFightStart changes mIsWaitFightStart; the flag moves only when
        /// somebody writes the field.
        /// </summary>
        public void StartWaitFightStart() => throw new NotImplementedException();
        public void EndWaitFightStart() => throw new NotImplementedException();
        public void SailStart() => throw new NotImplementedException();
        public void SailEnd() => throw new NotImplementedException();
        public void OpenBattleScene() => throw new NotImplementedException();
        /// <summary>
        /// Two flags of the same type stand side by side, so swapped arguments still compile.
        /// Naming them in the call keeps isFlee and isGmSkip apart.
        /// </summary>
        public void GameFinish(bool isFlee, bool isGmSkip) => throw new NotImplementedException();
        public void GameOver() => throw new NotImplementedException();

        // Who comes
        public BattleBaseObjectData AddBattleObjectData(BattleBaseObjectData data) => throw new NotImplementedException();
        /// <summary>
        /// Takes no argument, like the other Create...Data calls without a config, so whatever sets
        /// one ship apart has to be put into the returned object.
        /// </summary>
        public BattleShipObjectData CreateShipData() => throw new NotImplementedException();
        public BattleTurretObjectData CreateTurretData() => throw new NotImplementedException();
        public BattleCrewObjectData CreateCrewData() => throw new NotImplementedException();
        public BattleBuildingObjectData CreateBuildingData() => throw new NotImplementedException();
        public BattleBuildingSalvageGunObjectData CreateBuildingSalvageGunObjectData() => throw new NotImplementedException();
        public BattleBuildingRudderObjectData CreateBuildingRudderObjectData() => throw new NotImplementedException();
        public BattleBuildingFoodObjectData CreateBuildingFoodObjectData() => throw new NotImplementedException();
        public BattleBuildingFishingObjectData CreateBuildingFishingObjectData() => throw new NotImplementedException();
        public BattleBuildingDecomposingObjectData CreateBuildingDecomposingObjectData() => throw new NotImplementedException();
        /// <summary>
        /// The two box factories begin with CreateBattleBuilding, the other building factories with
        /// CreateBuilding; callers depend on the exact spelling.
        /// </summary>
        public BattleBuildingFishingBoxObjectData CreateBattleBuildingFishingBoxObjectData() => throw new NotImplementedException();
        public BattleBuildingSalvageBoxObjectData CreateBattleBuildingSalvageBoxObjectData() => throw new NotImplementedException();
        /// <summary>
        /// Player and enemy come back as the same type, so the compiler can't notice when one is
        /// used in place of the other.
        /// </summary>
        public BattleUnitObjectData CreatePlayerData() => throw new NotImplementedException();
        public BattleUnitObjectData CreateEnemyData() => throw new NotImplementedException();
        /// <summary>
        /// The values are plain objects under text keys, so a wrong key or type shows only at run
        /// time: a boxed int, for example, can't be unboxed as a long or float.
        /// </summary>
        public void CreateEnemyUnitByConfig(Dictionary<string, object> config) => throw new NotImplementedException();
        /// <summary>
        /// Hands the data back to the caller, while CreateEnemyUnitByConfig takes the same kind of
        /// dictionary and returns nothing.
        /// </summary>
        public BattleUnitObjectData CreateEnemyDataByConfig(Dictionary<string, object> config) => throw new NotImplementedException();

        // Who is there
        public int GetBattleEnemyNum() => throw new NotImplementedException();
        public int GetCanAttackBattleEnemyNum() => throw new NotImplementedException();
        public bool IsNotHaveEnemy() => throw new NotImplementedException();
        public int GetNotDeadBattleEnemyNum() => throw new NotImplementedException();
        public int GetNotDeadBattlePlayerNum() => throw new NotImplementedException();
        /// <summary>
        /// One camp in, one camp out: the signature has room for a single opponent, not for
        /// several.
        /// </summary>
        public BattleObjectCampType GetEnemyCampType(BattleObjectCampType cType) => throw new NotImplementedException();
        /// <summary>
        /// The list is not nullable, nor are those of the other list calls, so by its type "nobody"
        /// is an empty list and callers loop without a null check.
        /// </summary>
        public List<BattleUnitObjectData> GetAppointCampUnitList(BattleObjectCampType cType) => throw new NotImplementedException();
        public List<BattleUnitObjectData> GetHostileUnitList(BattleObjectCampType cType) => throw new NotImplementedException();
        /// <summary>
        /// The target may be null by its type, for a caller that has nobody to leave out.
        /// </summary>
        public List<BattleUnitObjectData> GetAppointCampUnitListWithoutTarget(BattleObjectCampType cType, BattleBaseObjectData? target) => throw new NotImplementedException();
        /// <summary>
        /// The elements have the base type, so a caller that needs more than its members has to
        /// test and cast.
        /// </summary>
        public List<BattleBaseObjectData> GetAppointCampBulletList(BattleObjectCampType cType) => throw new NotImplementedException();
        public List<BattleBaseObjectData> GetHostileBulletList(BattleObjectCampType cType) => throw new NotImplementedException();
        /// <summary>
        /// The overloads differ in the first argument only, a position or an object. A list of
        /// units is not a list of base objects in C#, so the result can't itself be passed as
        /// alreadyAttackList of the next call.
        /// </summary>
        public List<BattleUnitObjectData> GetCanAttackBattleEnemyListInRangeWithoutTarget(Vector3 selfPos, float range, List<BattleBaseObjectData> alreadyAttackList, BattleObjectCampType cType) => throw new NotImplementedException();
        public List<BattleUnitObjectData> GetCanAttackBattleEnemyListInRangeWithoutTarget(BattleBaseObjectData self, float range, List<BattleBaseObjectData> alreadyAttackList, BattleObjectCampType cType) => throw new NotImplementedException();
        /// <summary>
        /// Gives units where GetTurretData gives turrets; despite the similar names, one can't
        /// replace the other without a change at the caller.
        /// </summary>
        public List<BattleUnitObjectData> GetAllTurretData() => throw new NotImplementedException();
        public List<BattleTurretObjectData> GetTurretData() => throw new NotImplementedException();
        public List<BattleCrewObjectData> GetCrewData() => throw new NotImplementedException();
        /// <summary>
        /// The question mark allows null for a slot with nothing in it, so check the result before
        /// use. The same goes for the other single lookups below.
        /// </summary>
        public BattleTurretObjectData? GetTurretDataBySlot(int slot) => throw new NotImplementedException();
        /// <summary>
        /// An int widens to long unasked, so a slot number passed here by mistake still compiles.
        /// </summary>
        public BattleCrewObjectData? GetCrewDataByUid(long uid) => throw new NotImplementedException();
        public BattleBuildingObjectData? GetBuildingDataByType(ShipBuildType t) => throw new NotImplementedException();
        public BattleUnitObjectData? GetUnitDataBySlotIndex(int id) => throw new NotImplementedException();
        public BattleUnitObjectData? GetUnitDataByUid(long uid) => throw new NotImplementedException();
        public BattleUnitObjectData? GetOneNearestEnemyByPos(Vector3 pos, BattleObjectCampType cType) => throw new NotImplementedException();
        public BattleUnitObjectData? GetOneNearestEnemyByPosAndDir(Vector3 pos, BattleObjectCampType cType, BattleObjectDirectionType dir) => throw new NotImplementedException();
        /// <summary>
        /// A float can't be null, unlike the answer of GetOneNearestEnemyByPos, so the type alone
        /// doesn't tell a caller that no enemy is there.
        /// </summary>
        public float GetNearestEnemyDis(Vector3 selfPos, BattleObjectCampType cType) => throw new NotImplementedException();
        public float GetDisByBodyComponent(BattleBodyComponent com1, BattleBodyComponent com2) => throw new NotImplementedException();
        public bool IsInBoundary(Vector3 pos) => throw new NotImplementedException();

        // All at once
        public void ClearAllEnemy() => throw new NotImplementedException();
        public void ClearAllBullet() => throw new NotImplementedException();
        public void ClearAllPlayerSummon() => throw new NotImplementedException();
        public void ClearAllPlayer() => throw new NotImplementedException();
        /// <summary>
        /// The key is an int, the uid of the lookups a long. Don't cast one into the other: an
        /// unchecked cast keeps only the low 32 bits and turns 4294967301 into 5.
        /// </summary>
        public void DestroyUnitByKey(int key) => throw new NotImplementedException();
        public void KillAllEnemy() => throw new NotImplementedException();
        /// <summary>
        /// Null is allowed here, for hiding without an exception; SetAllUnitEnterStaticExceptTarget
        /// insists on a target.
        /// </summary>
        public void HideAllUnit(BattleBaseObjectData? notData) => throw new NotImplementedException();
        public void CancelHideAllUnit() => throw new NotImplementedException();
        public void SetAllUnitEnterStaticStateExceptPlayer() => throw new NotImplementedException();
        public void SetTargetCampUnitEnterStaticStateExceptPlayer(BattleObjectCampType cType) => throw new NotImplementedException();
        public void SetAllUnitEnterStaticExceptTarget(BattleBaseObjectData target) => throw new NotImplementedException();
        /// <summary>
        /// Names a single unit, whereas the two cancelling calls take everyone or one camp.
        /// </summary>
        public void SetUnitEnterStaticState(BattleBaseObjectData unit) => throw new NotImplementedException();
        public void SetAllUnitCancelStaticState() => throw new NotImplementedException();
        public void SetTargetCampUnitCancelStaticState(BattleObjectCampType cType) => throw new NotImplementedException();
        public void ResetAllTurretAngle() => throw new NotImplementedException();
        /// <summary>
        /// Skill and prefab ids are both plain strings, so the compiler doesn't catch an id given
        /// to the wrong one of these two calls.
        /// </summary>
        public void AddEnemyUseSkill(string id) => throw new NotImplementedException();
        public void AddEnemyUsePrefab(string id) => throw new NotImplementedException();

        // Floaters, events, salvage mode
        public bool mIsSalvage, mIsGmFastSalvage;
        /// <summary>
        /// Both begin at 0, and neither StartSalvage nor EndSalvage sets them back.
        /// </summary>
        public int mSalvageAppearNum, mSalvageGetNum;
        /// <summary>
        /// Starts empty, not null, so it can be filled at once. Reading an absent key by index
        /// throws, so adding to an item's amount needs a look first whether the item is there.
        /// </summary>
        public Dictionary<string, long> mSalvageGetProps = [];
        public float mFloaterCheckNum, mNotSalvageTimer;
        public void StartSalvage() => throw new NotImplementedException();
        public void EndSalvage() => throw new NotImplementedException();
        /// <summary>
        /// A string, as BattleScene.CreateGoldUnit takes for its id; CreateEventUnit wants an int.
        /// </summary>
        public string GetDriftId() => throw new NotImplementedException();
        /// <summary>
        /// Takes no range, while GetNearFloater does, so a yes here need not speak of the distance
        /// a caller passes there.
        /// </summary>
        public bool isHaveNearFloater() => throw new NotImplementedException();
        public BattleEffectGoldData? GetNearFloater(float range) => throw new NotImplementedException();
        public bool isHaveRandomEvent() => throw new NotImplementedException();

        /// <summary>An event that waits for somebody.</summary>
        public BattleEffectEventData? GetRandomEventData() => throw new NotImplementedException();
        /// <summary>
        /// A yes doesn't spare the null check: the two calls that hand out a building event are
        /// separate and may return null by their types.
        /// </summary>
        public bool isHaveBuildingEvent() => throw new NotImplementedException();

        /// <summary>The last building event, whatever its state.</summary>
        public BattleBuildingEventData? GetRandomBuildingData() => throw new NotImplementedException();

        /// <summary>A building event that waits for somebody.</summary>
        public BattleBuildingEventData? GetOpenBuildingEvent() => throw new NotImplementedException();
        public bool IsNeedTipsClickFloater() => throw new NotImplementedException();
        public void CleanAllFloater() => throw new NotImplementedException();
        public void CleanAllEvent() => throw new NotImplementedException();
        public void CleanAllBuildingEvent() => throw new NotImplementedException();
        public void EndAllCrewAct() => throw new NotImplementedException();
        public void StopShipAllAct() => throw new NotImplementedException();
        public void RecoverAllReward() => throw new NotImplementedException();

        // Damage stages, statistics, buffs for others, ways
        public long mBossDamage;
        public float mBossTimer;
        public bool IsDamageMode() => throw new NotImplementedException();
        public bool IsMaxDamageState() => throw new NotImplementedException();
        public int GetCurDamageState() => throw new NotImplementedException();
        public int GetMaxDamageState() => throw new NotImplementedException();
        /// <summary>
        /// num is an int, mBossDamage a long: a total above 2147483647 doesn't fit here, so pass
        /// single amounts.
        /// </summary>
        public void AddDpsParameter(string name, int num, BattleObjectCampType cType, int type) => throw new NotImplementedException();
        /// <summary>
        /// The result has the type of DealAttributeBuffEffect's first argument. Mind the order of
        /// the last two: parameters come before level here and after it there.
        /// </summary>
        public List<BattleUnitObjectData> GetEffectTargetList(AttributeBuffData data, Dictionary<string, object> parameters, int level) => throw new NotImplementedException();
        /// <summary>
        /// Creater and parameters may both be null, so a body has to cope with a buff that nobody
        /// stands behind and that brings no values.
        /// </summary>
        public void DealAttributeBuffEffect(List<BattleUnitObjectData> mTargetList, AttributeBuffData data, BattleUnitObjectData? Creater, int level, Dictionary<string, object>? parameters) => throw new NotImplementedException();
    }

    /// <summary>The sea and all that is shown on it.</summary>
    public partial class BattleScene : CustomBehaviour
    {
        // Views
        public SceneObject BattleRootObject => throw new NotImplementedException();
        public float GetBattleUpBoundary() => throw new NotImplementedException();
        public float GetBattleDownBoundary() => throw new NotImplementedException();
        public float GetBattleLeftBoundary() => throw new NotImplementedException();
        public float GetBattleRightBoundary() => throw new NotImplementedException();

        /// <summary>An instance from the pool, or a new one; it has no parent yet.</summary>
        public ObjectPoolData GetObjectByKeyInPool(string key, SceneObject? prefabObject, bool isResue) => throw new NotImplementedException();
        /// <summary>
        /// The result has the base type whatever was passed in; a caller that needs the exact type
        /// keeps its own reference.
        /// </summary>
        public BattleBaseObjectUnit AddBattleUnit(BattleBaseObjectUnit unit) => throw new NotImplementedException();
        public void AddEnemyUnitByData(BattleBaseObjectData data, float needAppearTime) => throw new NotImplementedException();
        /// <summary>
        /// May return null by its type, so check before handing the result to CreateSalvageUnit,
        /// which demands a target.
        /// </summary>
        public BattleEffectGoldData? CreateGoldUnit(Vector3 startPos, float angele, float scale, string id, bool isGuide) => throw new NotImplementedException();
        public BattleParticleObjectUnit CreateParticleUnit(string effectName, float angele, float scale) => throw new NotImplementedException();
        public BattleEffectEventData? CreateEventUnit(Vector3 startPos, float angele, float scale, int id) => throw new NotImplementedException();
        public BattleEffectLineData? CreateSalvageUnit(Vector3 startPos, BattleEffectGoldData targetData) => throw new NotImplementedException();

        /// <summary>Shows a one-off effect by the name of its template.</summary>
        public void CreateEffectUnit(string effectName, Vector3 pos, float angele, float scale) => throw new NotImplementedException();

        /// <summary>A pooled effect, which the caller places and adds.</summary>
        public BattleEffectObjectUnit CreateEffectUnit(SceneObject obj, float angele, float scale) => throw new NotImplementedException();

        // Fight and HUD
        public void StartFight(bool isBoss) => throw new NotImplementedException();
        /// <summary>
        /// BattleManager has a StartFight too, without the isBoss flag; the object it is called on
        /// decides which one is meant.
        /// </summary>
        public void EndFight() => throw new NotImplementedException();
        public void ShowBattleUi() => throw new NotImplementedException();
        public void HideBattleUi() => throw new NotImplementedException();
        public void ShowBossData() => throw new NotImplementedException();
        public void HideBossData() => throw new NotImplementedException();
        /// <summary>
        /// The exclamation mark only quiets the compiler: the field is null until somebody assigns
        /// it, and using it earlier throws NullReferenceException.
        /// </summary>
        public SceneObject mSeaSceneObject = null!;

        // Camera
        public void SetCommonCameraMsg() => throw new NotImplementedException();
        /// <summary>
        /// The five views have a call each and no argument, so another view means another method,
        /// not another number.
        /// </summary>
        public void SetFightCameraMsg() => throw new NotImplementedException();
        public void SetIslandCameraMsg() => throw new NotImplementedException();
        public void SetShipPartCameraMsg() => throw new NotImplementedException();
        public void SetShipBuildCameraMsg() => throw new NotImplementedException();
        public void ChangeCameraScaleSize(float targetSize) => throw new NotImplementedException();
        /// <summary>
        /// Time comes first, strength second; both are floats, so a swapped pair compiles and goes
        /// unnoticed.
        /// </summary>
        public void StartShake(float shakeTime, float shakeStrength) => throw new NotImplementedException();
        /// <summary>
        /// A Vector3, as IsInBoundary and the searches by position take, so the result fits them
        /// without conversion.
        /// </summary>
        public Vector3 GetMousePos() => throw new NotImplementedException();

        // Scenery
        public void UpdateBackground(float cx) => throw new NotImplementedException();
        public void HideSceneObject(int index) => throw new NotImplementedException();

        // Attributes
        public void UpdateShipAttribute() => throw new NotImplementedException();
    }

    /// <summary>The banners of a fight.</summary>
    public partial class BattleShowInfoManager : CustomBehaviour
    {
        /// <summary>
        /// Static, so callers need no BattleShowInfoManager at hand, and a body can't reach the
        /// fields of one.
        /// </summary>
        public static void ShowDamage(BattleBaseObjectUnit unit, int damage, bool crit) => throw new NotImplementedException();
    }

    /// <summary>The portrait of a crew member, by which the player lets its skill go.</summary>
    public partial class BattleSuperSkillComponent : CustomBehaviour
    {
        /// <summary>
        /// Takes no argument, so the component it is called on is all that says whose skill is
        /// meant.
        /// </summary>
        public void AutoSkill() => throw new NotImplementedException();
    }
}
