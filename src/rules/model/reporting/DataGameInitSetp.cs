namespace Dragonship.Model;

/// <summary>How far a start has come.</summary>
public enum DataGameInitSetp { Open = 1, InitTime, LoadData, LoadRes, LoadSaveData, EnterMain }
