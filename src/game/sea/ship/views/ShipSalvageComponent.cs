/*
 * Stretches the rope and sets the hook for one pair of points. UpdateByPos keeps neither point, so
 * it has to be called again whenever one of them moves.
 */
using System.Numerics;

namespace Dragonship.Sea;

/// <summary>Draws the salvage rope with its hook.</summary>
public sealed class ShipSalvageComponent : CustomBehaviour
{
    const float Thickness = 0.1f;

    /// <summary>The rope begins at the object's place.</summary>
    public SpriteRenderer mLineSpriteRenderer = null!;
    public SpriteRenderer mHookSpriteRenderer = null!;

    public void UpdateByPos(Vector3 startPos, Vector3 endPos)
    {
        var angle = BattleBaseObjectData.GetHeading(startPos, endPos);
        mLineSpriteRenderer.Size = new(GameFunction.getDistanceByPoint(startPos, endPos), Thickness);
        mLineSpriteRenderer.Object.LocalRotation = angle;
        // Only X and Y follow the end; the hook keeps its own Z.
        mHookSpriteRenderer.Object.Position = endPos with { Z = mHookSpriteRenderer.Object.Position.Z };
        mHookSpriteRenderer.Object.LocalRotation = angle;
    }
}
