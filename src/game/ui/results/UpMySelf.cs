namespace Dragonship.UI.Results;

/// <summary>Ways to become stronger, for those who have just lost.</summary>
public sealed class UpMySelf : Component
{
    SceneObject mGunUpObj, mShipBuildObj, mHero, mTreasure, mShipPart, mGunFind;

    /// <summary>Stands there while no way is open yet.</summary>
    SceneObject mHint;

    /// <summary>What must be done before the player goes there.</summary>
    Action? mJumpAction;
    bool isJumping;

    public void Register(Action? callBack) => mJumpAction = callBack;

    protected override void OnStart()
    {
        Show(mGunUpObj, GameFunction.IsUnlockGun(false), Constant.GunDialog);
        Show(mShipBuildObj, GameFunction.IsUnlockBuild(false), Constant.BuildShipDialog);
        Show(mHero, GameFunction.IsUnlockCrew(false), Constant.MyHerosDialog);
        Show(mTreasure, GameFunction.IsUnlockFunctionTreasure(false), Constant.TreasureDialog);
        Show(mShipPart, GameFunction.IsUnlockShipPart(false), Constant.BuildShipDialog);
        Show(mGunFind, GameFunction.IsUnlockFunctionGunTechnology(false), Constant.BuyGunDialog);
        mHint.SetActive(!Object.Children.Any(way => way.ActiveSelf));
    }

    // The way leads out of the fight for good, so it must lead somewhere.
    static void Show(SceneObject way, bool isUnlocked, string dialog) => way.SetActive(isUnlocked && DialogManager.CanOpen(dialog));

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
        if (dialog == null) return;
        isJumping = true;
        mJumpAction?.Invoke();
        TransitionScene.Instance.DoMaskOut(() => DialogManager.Instance.CreateDialog(dialog, parameters));
    }
}
