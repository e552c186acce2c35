namespace Dragonship.Model;

/// <summary>A room of the gun card draw.</summary>
public sealed class GunRoomInfo
{
    public int roomID;

    /// <summary>Draws since the room last offered its exclusive gun.</summary>
    public int refreshTimes;
}
