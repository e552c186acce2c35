using System.Numerics;

namespace Dragonship.Sea;

// Builds the player's ship and keeps it as the player's save says.
public partial class BattleScene
{
    const string TemplatePath = "Common/Battle/Prefab/{0}.prefab";

    static BattleShipObjectData Ship => BattleManager.Instance.mBattleShipObjectData!;

    /// <summary>The row of the ship's present stage.</summary>
    static Static_ShipData_t ShipRow =>
        StaticDataInterface.ShipData.GetShipData(UserModel.Instance.mShipStage) ?? StaticDataInterface.ShipData.GetLastData();

    /// <summary>The ship with all that stands and walks on it; once in each scene.</summary>
    public void InitShip()
    {
        var ship = BattleManager.Instance.CreateShipData();
        BattleManager.Instance.mBattleShipObjectData = ship;
        if (ShowUnit(ship, ShipRow.ShipModleID) == null) return;
        ship.UnitMod = ShipRow.ShipModleID;
        ship.BattleObjectHierarchyType = BattleObjectHierarchyType.BOTTOM_LAYER;
        ship.mNeedDestory = false;
        TakeShipPlaces();

        InitFacilities();
        RefreshShip();
        UpdateShipAttribute();
        InitTurret();
        InitCrew();
        InitBuildingEvent();
    }

    /// <summary>Another ship after a promotion, and in any case the looks that its facilities and parts give it.</summary>
    public void RefreshShip()
    {
        if (Ship.UnitMod != ShipRow.ShipModleID && ChangeShip(ShipRow.ShipModleID)) LookAtVoyage();
        if (Ship.BattleBaseObjectUnit?.BattleUnitConfig is { } config) ShipLooks.Dress(config);
    }

    /// <summary>Shows the looks of one number on the head (1), the body (2) or the tail (3).</summary>
    public void RefreshShipAttachment(int position, int id)
    {
        if (Ship.BattleBaseObjectUnit?.BattleUnitConfig is { } config) ShipLooks.ShowPart(config, (ShipPartType)position, id);
    }

    /// <summary>A bare second ship on the player's side that does nothing, to try things on.</summary>
    public void InitEnemy()
    {
        var dummy = BattleManager.Instance.CreatePlayerData();
        dummy.mBattleBaseAI = new BattleMantisAI { Owner = dummy };
        if (ShowUnit(dummy, "Ship") != null) dummy.IsInvincible = false;
    }

    /// <summary>The ship for films: room on its right half, and no kitchen smells.</summary>
    public void ChangeSpecialShip(int id)
    {
        BattleManager.Instance.mIsVideoMode = true;
        if (!ChangeShip("Ship9")) return;
        HideFood();
        HideFishing();
        HideDecomposing();
        HideFishingBox();
        HideSalvageBox();
    }

    /// <summary>Shows another ship, to which everything on deck moves.</summary>
    bool ChangeShip(string template)
    {
        if (Ship.BattleBaseObjectUnit is not { } view || Templates.Create(string.Format(TemplatePath, template), null, this) is not { } picture) return false;
        Ship.UnitMod = template;
        view.UpdateMode(picture);
        TakeShipPlaces();
        BattleManager.Instance.StopShipAllAct();
        RefreshFacilities(isOnlyPaint: false);
        RefreshTurret();
        RefreshCrew();
        return true;
    }

    void TakeShipPlaces()
    {
        Ship.mShipComponent = Ship.BattleBaseObjectUnit!.mObj.GetComponentInChildren<ShipComponent>()!;
        Ship.mShipComponent.Init();
        Ship.mCurBrokenState = -1;
    }

    /// <summary>Gives a unit its picture; null (logged) when there is none, and then the unit is gone too.</summary>
    BattleBaseObjectUnit? ShowUnit(BattleUnitObjectData data, string template, Vector3 place = default)
    {
        if (Templates.Create(string.Format(TemplatePath, template), BattleRootObject, this) is not { } picture)
        {
            data.IsActive = false;
            return null;
        }
        var view = new BattleBaseObjectUnit();
        view.Init(data, picture, 0);
        data.SetPosWithOutZ(place);
        data.IsInvincible = data != Ship;
        view.UpdatePos(0);
        return AddBattleUnit(view);
    }
}
