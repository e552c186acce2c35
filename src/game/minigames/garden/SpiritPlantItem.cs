/*
 * Turns one GrassData into a picture with a collider and reports when it is cut. InitGrassData
 * wipes the traces of the last use, shows the picture for the type and, for a spirit, asks through
 * a callback for a living figure, which comes back through SetSpiritSpine. SpiritPlayer calls
 * Trigger on whatever its blades overlap, and that passes cell and data on to the owner.
 */
using System.Numerics;

namespace Dragonship.MiniGames;

/// <summary>Shows one thing of the garden. The objects are used again and again, so each begins afresh.</summary>
public sealed class SpiritPlantItem : Component
{
    const string Pictures = "Scene/SpiritPlantScene/Image/";
    const float PropScale = 1.5f, PropDepth = -2;

    SpriteRenderer mSprite;
    BoxShape mBoxCollider2D;

    (int X, int Y) mMapItemPosition;
    Action<(int X, int Y), GrassData> mCallBack;
    Action<SpiritPlantItem, int> mSpineCallBack;
    SceneObject? mSpineObj;
    bool isDestroyed;
    Vector2 usualSize, usualOffset;

    /// <summary>What it shows.</summary>
    public GrassData mGrassData { get; private set; } = null!;

    SpiritPlantType mType => mGrassData.type;
    bool isHaveSk => mSpineObj != null;

    public void InitGrassData((int X, int Y) cell, GrassData grassData, Action<(int X, int Y), GrassData> callBack, Action<SpiritPlantItem, int> spineCallBack)
    {
        (mMapItemPosition, mGrassData, mCallBack, mSpineCallBack) = (cell, grassData, callBack, spineCallBack);
        // Has to run before anything is shown, because ShowProp changes the scale and the collider
        // that Clear puts back.
        Clear();
        if (mType == SpiritPlantType.Prop) ShowProp();
        else if (StaticDataInterface.MiniGameSpiritGrass.GetSpiritPlantGrassData(grassData.id) is { } row)
        {
            ShowPicture(row.Res);
            if (mType == SpiritPlantType.Spirit) mSpineCallBack(this, row.SpineIndex);
        }
    }

    /// <summary>Lets a living plant stand in place of the picture.</summary>
    public void SetSpiritSpine(SceneObject? figure)
    {
        // The first figure wins until the next Clear; a later one is ignored and stays with
        // whoever made it.
        if (figure == null || isHaveSk) return;
        mSpineObj = figure;
        figure.SetParent(Object, keepWorldPlace: false);
        figure.SetActive(true);
        figure.GetComponent<Figure>()?.Play("animation", loop: true);
        mSprite.Object.SetActive(false);
    }

    /// <summary>Tells once that the mower is here.</summary>
    public void Trigger()
    {
        if (isDestroyed) return;
        // Set before the callback, since the blades may overlap the same thing frame after frame.
        // Only InitGrassData arms it again.
        isDestroyed = true;
        mCallBack(mMapItemPosition, mGrassData);
    }

    /// <summary>
    /// Remembers the collider as the template has it, before ShowProp can alter it.
    /// </summary>
    protected override void OnCreate() => (usualSize, usualOffset) = (mBoxCollider2D.Size, mBoxCollider2D.Offset);

    void Clear()
    {
        isDestroyed = false;
        mSpineObj?.Destroy();
        mSpineObj = null;
        mSprite.Object.SetActive(true);
        Object.LocalScale = Vector2.One;
        (mBoxCollider2D.Size, mBoxCollider2D.Offset) = (usualSize, usualOffset);
    }

    // A help stands out of the grass, and is easier to reach.
    void ShowProp()
    {
        if (StaticDataInterface.MiniGameSpiritPlantProp.GetSpiritPlantPropData(mGrassData.id) is not { } row) return;
        ShowPicture(row.Res);
        Object.LocalScale = new(PropScale);
        // Added to the present position, and Clear does not take it back, so a reused object must
        // be given its position anew before InitGrassData.
        Object.Position += new Vector3(0, 0, PropDepth);
        // Reckoned from the usual size, so repeated use does not add up: 1 by 1 becomes 1.25 by
        // 0.6, before the scale.
        mBoxCollider2D.Size = new(usualSize.X + 0.25f, usualSize.Y * 0.5f + 0.1f);
        mBoxCollider2D.Offset = usualOffset + new Vector2(0, 0.1f);
    }

    // The foot of the picture stands on the place.
    void ShowPicture(string name)
    {
        EngineHelper.UpdateSprite($"{Pictures}{name}.png", mSprite);
        // Read after the new sprite is set. A picture 2 units high is lifted by 1; without a
        // sprite the lift is 0.
        var height = (mSprite.Sprite?.Size.Y ?? 0) / SpriteRenderer.PixelsPerUnit;
        mSprite.Object.LocalPosition = new(0, height / 2, 0);
    }
}
