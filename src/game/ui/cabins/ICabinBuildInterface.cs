namespace Dragonship.UI.Cabins;

/// <summary>Lends what moves about between the rooms and stands in front of them all.</summary>
public interface ICabinBuildInterface
{
    /// <summary>A crew figure that nobody uses.</summary>
    SceneObject GetHeroOBj();

    /// <summary>A harvest bubble, hidden; who shows it keeps it.</summary>
    SceneObject GetRewardSignObj();

    /// <summary>A level-up sign, hidden; who shows it keeps it.</summary>
    SceneObject GetPeoleSignObj();

    /// <summary>Hammers and dust, for the one who asked only.</summary>
    Figure GetBuildUpSkelton();
}
