namespace Dragonship.Battle;

/// <summary>Whom a change of attributes is for, seen from who causes it.</summary>
public enum EffectTargetType
{
    Self = 1, OneRandomTeammate, AllTeammate, AllTeammateInRange, HeaviestInjuryTeammate, Ship, AllTurret, HitUnit, RandomOneTurret,
}
