namespace Dragonship.Model;

/// <summary>A room of the gun card draw.</summary>
public sealed class GunRoomInfo
{
    /// <summary>Draws since the room last offered its exclusive gun.</summary>
    public int refreshTimes;

    // Kept in saves; the game does not read it.
    public int roomID;
}
