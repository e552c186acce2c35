/*
 * Stages of a battle, which starts only from None and resumes only from Pasue.
 */
namespace Zu.Combat;

public enum BattleStatus { None, Running, Pasue, GameOver }
