/*
 * Offers the unlocked ways to improve and opens the chosen one. OnStart shows a button for each
 * unlocked feature. A tap is turned into a dialog name with its parameters, then the registered
 * action runs, and the dialog is created once the screen is covered.
 */
namespace Dragonship.UI.Results;

/// <summary>Ways to become stronger, for those who have just lost.</summary>
public sealed class UpMySelf : Component
{
    SceneObject mGunUpObj, mShipBuildObj, mHero, mTreasure, mShipPart, mGunFind;

    /// <summary>Stands there while no way is open yet.</summary>
    SceneObject mHint;

    /// <summary>What must be done before the player goes there.</summary>
    Action? mJumpAction;
    /// <summary>
    /// Not cleared again, so only the first valid choice counts.
    /// </summary>
    bool isJumping;

    public void Register(Action? callBack) => mJumpAction = callBack;

    protected override void OnStart()
    {
        mGunUpObj.SetActive(GameFunction.IsUnlockGun(false));
        mShipBuildObj.SetActive(GameFunction.IsUnlockBuild(false));
        mHero.SetActive(GameFunction.IsUnlockCrew(false));
        mTreasure.SetActive(GameFunction.IsUnlockFunctionTreasure(false));
        mShipPart.SetActive(GameFunction.IsUnlockShipPart(false));
        mGunFind.SetActive(GameFunction.IsUnlockFunctionGunTechnology(false));
        // Must follow the lines above, as it looks at which direct children are active now.
        mHint.SetActive(!Object.Children.Any(way => way.ActiveSelf));
    }

    [ButtonCall]
    public void ButtonClick(string param)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (isJumping) return;
        (string? dialog, Dictionary<string, object>? parameters) = param switch
        {
            "GunUp" => (Constant.GunDialog, null),
            "ShipBuild" => (Constant.BuildShipDialog, new() { ["buildTypeId"] = (int)ShipBuildType.Hull }),
            "Hero" => (Constant.MyHerosDialog, new() { ["Type"] = EntryType.Normal }),
            "Treasure" => (Constant.TreasureDialog, null),
            "ShipPart" => (Constant.BuildShipDialog, new() { ["shipPart"] = true }),
            "GunFind" => (Constant.BuyGunDialog, null),
            _ => default((string?, Dictionary<string, object>?)),
        };
        // An unknown name stops before the lock is set, so the other buttons go on working.
        if (dialog == null) return;
        isJumping = true;
        // Runs before the cover starts, so the owner can begin its own leaving first;
        // ChapterEndDialog settles the defeat here.
        mJumpAction?.Invoke();
        TransitionScene.Instance.DoMaskOut(() => DialogManager.Instance.CreateDialog(dialog, parameters));
    }
}
