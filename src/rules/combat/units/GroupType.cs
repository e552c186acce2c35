namespace Zu.Combat;

/// <summary>The teams. A unit belongs to one; masks combine them, seen from the own team's side.</summary>
[Flags]
public enum GroupType { SelfTeam = 1, EnemyTeam = 4, NeutralTeam = 8 }
