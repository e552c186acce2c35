/*
 * Pairs a cell's grid coordinates with its scene object; the group switches cells on for a layout
 * and matches units to them by world place, for which Z is flattened to 0.
 */
using System.Numerics;

namespace Dragonship.Sea;

/// <summary>One cell of a formation grid.</summary>
public sealed class BattlePositionComponent : Component
{
    public int mPosX, mPosY;
    public bool mIsActive;

    /// <summary>Only where formations are designed.</summary>
    InputField? mInputField;

    public void SetActive(bool key)
    {
        mIsActive = key;
        Object.SetActive(key);
    }

    public Vector3 GetWorldPos() => Object.Position with { Z = 0 };
    public string GetEditText() => mInputField?.Value ?? "";

    public void ResetEditText()
    {
        if (mInputField != null) mInputField.Value = "0";
    }
}
