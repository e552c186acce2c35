namespace Dragonship.Model;

/// <summary>A gun type with its aptitude, as a drawn card offers it.</summary>
public class GunBaseInfo
{
    public string gunId;
    public int gunAptitude;
}
