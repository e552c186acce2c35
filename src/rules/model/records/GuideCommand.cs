namespace Dragonship.Model;

/// <summary>What other parts of the game tell the tutorial: the player did what a step waits for, or a step may begin now.</summary>
public enum GuideCommand { None, WaitBattleMove, WaitClickFastBuild, WaitClickFaloter, WaitClickSuperSkill, ShowSeaMap, ChangeGun, ChapterFinish }
