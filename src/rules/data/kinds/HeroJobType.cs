namespace Dragonship.Data;

/// <summary>The jobs on board. Every facility names the one that it needs.</summary>
public enum HeroJobType
{
    None = 0,
    Helmsman = 1,
    Boatman1 = 2,
    Cook = 3,
    Drummer = 4,
    Accounting = 5,
    Fisherman = 6,
    SalvageWorker = 7,
    Breeder = 8,
    Planter = 9,
    Docent = 10,
    Boatman = 11,
    Carpentry = 12,
    WarehouseManagement = 13,
    StaffOfficer = 14,
    DeckMan = 99,
    Gunner = 100,
}
