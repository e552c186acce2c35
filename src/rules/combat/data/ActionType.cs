namespace Zu.Combat;

/// <summary>Kinds of action; those without a class are reserved numbers.</summary>
public enum ActionType
{
    Tag, GotoTag, DelayTime, UnitDamge, UnitCure, AddBuff, RemoveBuff, PlayAnimation, PlayEffect, KeepDistance, MoveByDirection, MoveToPosition,
    MoveToPositionNav, MoveToTarget, UnitSlide, Patrol, Attack, ReleaseSkill, UnitOperationStatus, CreateCollider, LockBehavior, MoveRandom,
    KillUnit, DeleteUnit, CreateUnit, KeepDistanceFeiJian,
}
