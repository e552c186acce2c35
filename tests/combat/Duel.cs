/*
 * Holds a complete small battle as text and the classes its files name. The scene creates the two
 * fighters and DuelReferee, which makes FirstChoice the mind of the units. FirstChoice picks an
 * entry of the unit's AI list and starts a behaviour or a skill, whose actions run one after
 * another through DeedExecution. Each Deed does its work at once and answers how long the next
 * action must wait. DuelShot wounds through a bullet's hit event and then triggers
 * PostReceiveDamage, to which SecondWind listens.
 */
using System.Numerics;

namespace Zu.Combat.Tests;

/// <summary>
/// An archer against a crab, as files. The runtime neither chooses what a unit does nor has actions that do harm, so the duel brings the few
/// classes that any game would add.
/// </summary>
static class Duel
{
    /// <summary>
    /// The numbers fit together and several tests rely on them. The crab has 60 + 10 = 70 HP and
    /// hits for 10. The archer hits for 25, the 15 of Buff_Brave included, so three arrows end the
    /// fight. The order of an AI list matters: the look for a target comes first, so later entries
    /// can rely on one. In the volley the second arrow starts 2 to the side, clear of the crab's
    /// radius of 0.8, and the jump to "done" skips the wait of 100 seconds.
    /// </summary>
    public static readonly (string Path, string Text)[] Files =
    [
        ("Scene/Duel.scene", """
            <object name="Duel">
              <BattleContext/><DuelReferee/>
              <object use="Fighter.prefab" name="Archer" mUnitData="Unit_Archer.asset" mGroupType="SelfTeam" mIsSelf="true"/>
              <object use="Fighter.prefab" name="Crab" position="12 0" mUnitData="Unit_Crab.asset" mGroupType="EnemyTeam" mAttributeModifyList="MaxHPBase 60, MaxHPAdd 10"/>
            </object>
            """),
        ("Fighter.prefab", """
            <object name="Fighter">
              <GameUnitView mModelRoot="#Root"/><CapsuleVolume Height="3"/><NavAgent/>
              <object name="Root"><object use="Model.prefab"/></object>
            </object>
            """),
        ("Model.prefab", """
            <object name="Model">
              <Figure clips="model.clips"/><Animator machine="model.animator"/>
              <AnimationConfig mModeRadius="0.4" mDefaultAttack="Release2" mModelPoints="BulletLaunch #Hand" mAnimationTimes="Release2 0.6 0.25, Dead 0.5 0"/>
              <object name="Hand" position="0 1"/>
              <object name="Head"/>
            </object>
            """),
        ("model.clips", """
            clip Idle 1 loop
            clip Release2 0.6
            clip Dead 0.5
              Head turn 0: 0  0.5: 90
            """),
        ("model.animator", """
            Idle
            Release2 once
              end -> Idle
            Dead once final
            """),
        ("Arrow.prefab", """<object name="Arrow"><BulletCollider/><BoxVolume Size="0.2 0.2 0.2"/><CollisionListener3D/></object>"""),
        ("Unit_Archer.asset", """
            {
              "Id": "Archer",
              "SkillList": ["Skill_Volley.asset"],
              "BuffList": ["Buff_Brave.asset"],
              "AIData": {
                "Enable": true,
                "AIBehaviorConfigList": [
                  {
                    "AIConditionList": [{"$type": "AICondition_TargetNull"}],
                    "BehaviorBase": {"$type": "BehaviorNormal", "mEventData": {"ActionList": [{"$type": "DuelLookOut"}]}}
                  },
                  {"AIConditionList": [{"$type": "AICondition_TargetDist", "Dist": 6}], "SkillData": "Skill_Volley.asset"},
                  {
                    "AIConditionList": [{"$type": "AICondition_EnnemyDist", "Dist": 6, "JudgeType": 1}],
                    "BehaviorBase": {"$type": "BehaviorNormal", "mEventData": {"ActionList": [{"$type": "DuelStep"}, {"$type": "Action_WaitTime", "mWaitTime": 0.5}]}}
                  }
                ]
              }
            }
            """),
        ("Unit_Crab.asset", """
            {
              "Id": "Crab",
              "UnitModeScale": 2,
              "DefaultNormalAttack": "Skill_Volley.asset",
              "AIData": {
                "Enable": true,
                "FrobidType": "MoveForbid, BlinkForbid",
                "AIBehaviorConfigList": [
                  {
                    "AIConditionList": [{"$type": "AICondition_TargetNull"}],
                    "BehaviorBase": {"$type": "BehaviorNormal", "mEventData": {"ActionList": [{"$type": "DuelLookOut"}]}}
                  },
                  {"AIConditionList": [{"$type": "AICondition_TargetDist", "Dist": 8}], "SkillData": "Skill_Volley.asset"},
                  {"BehaviorBase": {"$type": "BehaviorNormal", "mEventData": {"ActionList": [{"$type": "DuelStep"}]}}}
                ]
              }
            }
            """),
        ("Skill_Volley.asset", """
            {
              "Id": "Volley",
              "ColdTime": 2,
              "SkillTemplateConfig": {
                "$type": "SkillConfig_ActionList",
                "InfoLabel": "one arrow that hits, one that passes behind",
                "mEventData": {
                  "ActionList": [
                    {"$type": "DuelGesture", "UniqueId": 9007199254740993},
                    {"$type": "DuelShot", "Bullet": {"mBulletRes": "Arrow.prefab", "mBulletSpeed": 12}},
                    {"$type": "ActionDelayTime", "DelayTime": 0.1},
                    {"$type": "DuelShot", "Bullet": {"mBulletRes": "Arrow.prefab", "mBulletSpeed": 12}, "Start": {"mOffset": {"Z": 2}}},
                    {"$type": "ActionGotoTag", "Tag": "done"},
                    {"$type": "ActionDelayTime", "DelayTime": 100},
                    {"$type": "ActionTag", "Tag": "done"}
                  ]
                }
              }
            }
            """),
        ("Buff_Brave.asset", """
            {
              "Id": "Brave",
              "AttributeModifyList": [{"NumericType": 10022, "OperatorType": 1, "Value": 15}],
              "ChildBuffList": ["Buff_Steady.asset"],
              "BuffExpandAbilityList": [{"$type": "DuelSecondWind", "mTriggerIntervalTime": 100}]
            }
            """),
        ("Buff_Steady.asset", """{"Id": "Steady", "StatusType": 192, "EventDataList": [{"ActionList": [{"$type": "DuelLookOut"}]}]}"""),
        ("Prop_Bow.asset", """{"Id": "Bow", "Attack": 3, "SkillList": ["Skill_Volley.asset"], "BuffList": ["Buff_Brave.asset"]}"""),
    ];

    /// <summary>
    /// The last arm takes whatever remains as AICondition_EnnemyDist. A condition of a further
    /// class would fail in that cast, so it needs an arm of its own before the files may use it.
    /// </summary>
    public static bool Holds(AIConditionBase condition, AIComponent mind) => condition.AIConditionType switch
    {
        AIConditionType.TargetNull => ((AICondition_TargetNull)condition).IsTrue(mind.mTargetUnit),
        AIConditionType.TargetDist => ((AICondition_TargetDist)condition).IsTrue(mind.mTargetDistance),
        _ => ((AICondition_EnnemyDist)condition).IsTrue(mind.mEnemyDistance),
    };

    sealed class DuelReferee : Dragonship.Engine.Component
    {
        /// <summary>
        /// Needs BattleContext.Instance, and the scene names BattleContext before this component.
        /// </summary>
        protected internal override void OnCreate() => BattleContext.Instance.mAIComponentType = typeof(FirstChoice);
    }

    /// <summary>Does the first thing of its list whose conditions hold.</summary>
    sealed class FirstChoice : AIComponent
    {
        protected override void Decide()
        {
            var doing = mOwnerUnit.mBehaviorComponent!;
            // A running behaviour is never interrupted. The next choice waits until it is over,
            // and the dead choose nothing.
            if (mOwnerUnit.mIsDead || doing.mIsCurBehaviorValid) return;
            // TrueForAll is true for an empty list, so the crab's last entry, which has no
            // conditions, serves as the fallback.
            var choice = mAIData!.AIBehaviorConfigList.Find(entry => entry.AIConditionList.TrueForAll(condition => Holds(condition, this)));
            // Only the first matching entry counts. If its skill is unknown to the unit or still
            // cooling down, nothing is started and later entries are not tried, so an archer in
            // range stands and waits between volleys instead of stepping closer.
            if (choice?.BehaviorBase is { } behavior)
                doing.mCurBehaviorExection = behavior.CreateExecution(new() { mBehaviorExcutorUnit = mOwnerUnit });
            else if (choice?.SkillData is { } data && mOwnerUnit.GetSkillAbility(data.Id) is { mCooldownTime: <= 0 } skill)
                doing.mCurBehaviorExection = skill.CreateExecution();
            else
                return;
            // Both branches have stored the execution by now, so the validity check at the top
            // sees it on the next call.
            doing.mCurBehaviorExection.BeginExecute();
        }
    }

    /// <summary>
    /// The reason is handed through from whoever reads the action, as a skill, a buff and a unit's
    /// behaviour can all hold the same deed.
    /// </summary>
    abstract class Deed(ActionExcutionReason reason) : ActionBase(reason)
    {
        /// <summary>Answers how many seconds it takes.</summary>
        public abstract float Do(UnitEntity unit, UnitEntity? target);
    }

    sealed class DeedExecution : ActionExecutionEntity
    {
        /// <summary>
        /// Do is evaluated first, as an argument, and the end is then scheduled after the seconds
        /// it returned. With DuelGesture that is 0.25, so the arrow leaves when the hand is up. The
        /// cast holds because the Action attributes here pair this class with deeds alone.
        /// </summary>
        public override void Executing() => StartSchedulerOnce(EndExecute, ((Deed)mData.mIncomingData).Do(mExecutor!, mExecutor!.mAIComponent!.mTargetUnit));
    }

    [Action("张望", 110, typeof(DeedExecution))]
    sealed class DuelLookOut(ActionExcutionReason reason) : Deed(reason)
    {
        public override float Do(UnitEntity unit, UnitEntity? target)
        {
            // Ignores the target passed in and searches anew. If no enemy is left the target
            // becomes null, which brings the AICondition_TargetNull entry up again.
            var enemy = unit.mAIComponent!.mTargetUnit = BattleContext.FindFirstEnemyUnit(unit.mGroupType);
            if (enemy != null) unit.mRotation = MathHelper.GetRotationByDirection(enemy.mPosition - unit.mPosition);
            return 0;
        }
    }

    [Action("上前", 111, typeof(DeedExecution))]
    sealed class DuelStep(ActionExcutionReason reason) : Deed(reason)
    {
        public override float Do(UnitEntity unit, UnitEntity? target)
        {
            // Sets a goal one unit of length towards the target and does not wait for the arrival.
            // For the crab MoveForbid turns this into nothing. The target cannot be null here,
            // since both AI lists look for one in an earlier entry.
            if (unit.mIsEnableMove) unit.mMotionComponent.mNavMeshAgent!.SetDestination(unit.mPosition + Vector3.Normalize(target!.mPosition - unit.mPosition));
            return 0;
        }
    }

    [Action("举手", 112, typeof(DeedExecution))]
    sealed class DuelGesture(ActionExcutionReason reason) : Deed(reason)
    {
        public override float Do(UnitEntity unit, UnitEntity? target)
        {
            // Release2 is the model's default attack, with 0.6 seconds in all and its key point at
            // 0.25, and the key point is what is returned.
            unit.mUnitViewComponent.PlayAnimation(AnimationType.DefaultAttack, 1);
            return unit.mUnitViewComponent.GetAnimKeyPointTime(AnimationType.DefaultAttack);
        }
    }

    [Action("射击", 113, typeof(DeedExecution))]
    sealed class DuelShot(ActionExcutionReason reason) : Deed(reason)
    {
        /// <summary>
        /// Both fields are filled from the action's JSON by name. An action that leaves out
        /// "Start", like the first shot of the volley, keeps the fresh CreateConfig and shoots
        /// straight from the hand.
        /// </summary>
        public BulletConfig Bullet = new();
        public CreateConfig Start = new();

        public override float Do(UnitEntity unit, UnitEntity? target)
        {
            // The target may be gone by the time the gesture is over, and then the shot is dropped
            // while the skill goes on.
            if (target == null) return 0;
            var hand = unit.mUnitViewComponent.GetPointGameObject(ViewPointType.BulletLaunch).Position + Start.mOffset;
            var bullet = Entity.Create<BulletEntity>();
            // Only X is taken from the target. Y and Z stay those of the hand, so an arrow that
            // starts 2 to the side flies parallel and passes behind instead of turning in. The
            // crab passes EnemyTeam as well and still wounds the archer, so the group is meant
            // from the shooter's side. The final 1 ends the arrow at its first hit.
            bullet.InitBullet(Bullet, hand, unit, target, hand with { X = target.mPosition.X }, GroupType.EnemyTeam, 1);
            bullet.OnCollisionUnit += (hit, _) =>
            {
                // The loss comes before the event, so a listener that heals acts on the reduced
                // HP: the archer goes to 90 and then to 95. The attack power is read at the hit,
                // not at the shot.
                hit.mAttributeComponent.AddHP(-unit.mAttributeComponent[AttributeType.AttackPower]);
                hit.TriggerEvent(EventTriggerType.PostReceiveDamage, new());
            };
            // Comes after the handler is attached, so that no hit can go unheard.
            bullet.Emit();
            return 0;
        }
    }

    /// <summary>
    /// Carries no data of its own. The interval of 100 seconds in Buff_Brave is longer than the
    /// fight, and DuelTests accordingly expects a single heal.
    /// </summary>
    [Buff("喘息", 100, typeof(SecondWind))]
    sealed class DuelSecondWind : BuffExpandAbilityConfigBase;

    sealed class SecondWind : BuffExpandAbilityEntity
    {
        /// <summary>
        /// Listens on the owner, so only wounds of the unit that bears the buff count.
        /// </summary>
        public override void ActivateAbility() => mOwnerUnit!.mEventComponent.AddListener(EventTriggerType.PostReceiveDamage, this);
        public override void ExecEventHandler(string eventType, TriggerDataBase triggerData) => mOwnerUnit!.mAttributeComponent.AddHP(5);
    }
}
