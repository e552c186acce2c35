/*
 * Declares jobs without any members, so each of these declarations has just the behaviour of
 * BattleExecution. They do not derive from BattleCrewExecution, so its Init, its halt at the end
 * and its Leave are no part of them, nor are the steps of walking and working.
 */
namespace Dragonship.Battle;

// Jobs of the crew that are promised here; each leaves this file when it is written.
public sealed class BattleFishingEventExecution : BattleExecution;
public sealed class BattleFoodEventExecution : BattleExecution;
public sealed class BattleRudderEventExecution : BattleExecution;
public sealed class BattleDecomposingEventExecution : BattleExecution;
public sealed class BattleSalvageEventExecution : BattleExecution;
public sealed class BattleRandomEventExecution : BattleExecution;
public sealed class BattleBuildingEventExecution : BattleExecution;
public sealed class BattleControllCookExecution : BattleExecution;
public sealed class BattleControllHelmExecution : BattleExecution;
public sealed class BattleReloadExecution : BattleExecution;
public sealed class BattleTransportFishingBoxItemEventExecution : BattleExecution;
public sealed class BattleTransportSalvageBoxItemEventExecution : BattleExecution;
