namespace Dragonship.Sea;

/// <summary>What a crew member is about. Every job counts as Reload.</summary>
public enum CrewActionType
{
    Nothing = 1, Saunter, Exit, Breed, Gold, Eat, Fear, Love, Hunger, Goto, Rest, Talk,
    Reload = 101, SuperSkill = 200, StatusSleep = 10001,
}
