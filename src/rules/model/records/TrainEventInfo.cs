namespace Dragonship.Model;

/// <summary>Something on board that waits for the player's choice.</summary>
public sealed class TrainEventInfo
{
    public long eventUID;
    public int eventID;
    public int rewardType;
}
