namespace Dragonship.Model;

/// <summary>An owned gun type with the best aptitude that the player found.</summary>
public sealed class MyGunInfo : GunBaseInfo;
