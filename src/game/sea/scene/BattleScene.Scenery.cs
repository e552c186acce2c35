/*
 * Keeps the scenery in step with the distance sailed. The route is cut into slots of one
 * SeaSceneObject.Width, and a piece belongs to the slot whose index it carries. UpdateSceneObject
 * fills slots with the stops of the route first, then with chance scenery, and finally moves the
 * pieces and destroys those left behind. The flag isAlreadyCreate on each stop and the list of
 * pieces together prevent doubles, so both must be reset together.
 */
namespace Dragonship.Sea;

// What the ship sails past: an island at every stop of the route, chance scenery between them.
public partial class BattleScene
{
    const float GoneX = -20;

    readonly List<SeaSceneObject> mSeaSceneObjectList = [];
    SeaWater mSeaWater;

    /// <summary>The two strips of water that follow each other, and where they lie.</summary>
    SceneObject mSeaBackGroup1, mSeaBackGroup2;
    float mSeaBackGroupPox1, mSeaBackGroupPox2 = SeaWater.StripWidth;

    /// <summary>Everything that is passed but the water; hidden in fights.</summary>
    public SceneObject mSeaSceneObject = null!;

    /// <summary>The sea strips go by as the ship sails.</summary>
    public void UpdateBackground(float cx)
    {
        mSeaBackGroupPox1 = SeaWater.Pass(mSeaBackGroup1, mSeaBackGroupPox1 - cx);
        mSeaBackGroupPox2 = SeaWater.Pass(mSeaBackGroup2, mSeaBackGroupPox2 - cx);
        mSeaWater.ScrollFoam(cx);
    }

    /// <summary>
    /// The background number gives the thousands and chance the rest: type 3 leads to names from
    /// BackgroundScene3001 on.
    /// </summary>
    public string GetSceneNameByType(int type) => "BackgroundScene" + (type * 1000 + RandomHelper.RandomRange(1, 6));

    public string GetSeaSceneObjectNameByType(SailRouteEventType t) => "Background" + t switch
    {
        SailRouteEventType.Battle or SailRouteEventType.EliteBattle or SailRouteEventType.DriftingGroup => "Node6",
        SailRouteEventType.Pub => "Node2",
        SailRouteEventType.Market => "Node3",
        SailRouteEventType.Tribe => "Node5",
        SailRouteEventType.Altar => "Node4",
        SailRouteEventType.BoxIsland => "Node7",
        SailRouteEventType.ReceiveSalvageReward => "Node8",
        SailRouteEventType.SanXianGuiDong => "Node13",
        SailRouteEventType.HuangJinKuangGong => "Node14",
        SailRouteEventType.FoodField => "Node15",
        SailRouteEventType.DiamondField => "Node16",
        SailRouteEventType.WoodField => "Node17",
        SailRouteEventType.PuzzleSeaMap => "Node20",
        SailRouteEventType.RescueBoat => "Node21",
        SailRouteEventType.CatchAnimal => "Node18",
        SailRouteEventType.CutGrass => "Node19",
        SailRouteEventType.ChapterFinish => "Finish",
        _ => "Node1",
    };

    public bool IsHaveSceneObject(int index)
    {
        foreach (var piece in mSeaSceneObjectList)
            if (piece.mEventIndex == index) return true;
        return false;
    }

    public void HideSceneObject(int index)
    {
        Log.Info($"HideSceneObject index  ===  {index}");
        // The pieces are only switched off and stay in the list, so their slots still count as
        // filled and nothing new appears there.
        foreach (var piece in mSeaSceneObjectList)
            if (piece.mEventIndex < index) piece.mObj?.SetActive(false);
    }

    /// <summary>Throws all scenery away; the next frame makes anew what is in sight.</summary>
    public void ResetSeaSceneObject()
    {
        // StartFight may have hidden the parent of all scenery, and new pieces would stay unseen
        // under it.
        mSeaSceneObject.SetActive(true);
        foreach (var piece in mSeaSceneObjectList) piece.mObj?.Destroy();
        mSeaSceneObjectList.Clear();
        ForgetShownTiles();
    }

    /// <summary>A new scene shows nothing yet, also of the islands that the one before it showed.</summary>
    static void ForgetShownTiles()
    {
        // With the flag left set, UpdateSceneObject would skip the stop, and chance scenery would
        // take the slot of its island.
        foreach (var stop in RunningManager.Instance.mSailRouteInfo.eventInfos) stop.isAlreadyCreate = false;
    }

    void UpdateSceneObject()
    {
        var sea = UserModel.Instance.mUnlockChapterID;
        // A chapter without a row gets background 1.
        var background = StaticDataInterface.Chapter.GetChapter(sea)?.Background ?? 1;
        mSeaWater.ShowSea(sea, background);

        var route = RunningManager.Instance.mSailRouteInfo;
        foreach (var stop in route.eventInfos)
        {
            var index = (int)(stop.distance / SeaSceneObject.Width);
            // A stop whose slot is taken keeps its flag unset and is tried again on later calls,
            // until the slot is gone. Of two stops in one slot, the first in the list is shown.
            if (stop.isAlreadyCreate || IsGone(index) || IsHaveSceneObject(index)) continue;
            stop.isAlreadyCreate = true;
            ShowPiece(index, GetSeaSceneObjectNameByType(stop.eventType), stop.eventType);
        }

        var here = (int)(route.distance / SeaSceneObject.Width);
        // Only the present slot and the next are filled by chance. This must follow the loop over
        // the stops, or chance scenery could occupy the slot of a stop.
        for (var i = here; i <= here + 1; i++)
            if (!IsHaveSceneObject(i)) ShowPiece(i, GetSceneNameByType(background));

        // Runs backwards, since RemoveAt shifts the later entries down and a forward loop would
        // skip one.
        for (var i = mSeaSceneObjectList.Count - 1; i >= 0; i--)
        {
            var piece = mSeaSceneObjectList[i];
            // Takes the whole distance sailed, not the step since the last call.
            piece.Update(-route.distance);
            if (!IsGone(piece.mEventIndex)) continue;
            piece.mObj?.Destroy();
            mSeaSceneObjectList.RemoveAt(i);
        }
    }

    /// <summary>
    /// A piece is gone when the start of its slot lies 20 or more behind the ship's distance: slot
    /// 0 goes at distance 20. Creation and removal share this test, so a piece just removed is not
    /// made again.
    /// </summary>
    static bool IsGone(int index) => SeaSceneObject.Width * index - RunningManager.Instance.mSailRouteInfo.distance <= GoneX;

    void ShowPiece(int index, string name, SailRouteEventType stop = SailRouteEventType.None)
    {
        Log.Info(stop == SailRouteEventType.None ? "sceneName === " + name : "mSeaSceneObjectList.Add mSeaSceneObjectList.Add");
        // Without reuse the pool keeps no entry for the picture, so CleanPool never touches it and
        // this class has to destroy it.
        var picture = GetObjectByKeyInPool(PathOf("Background/" + name), null, false).Object;
        picture?.SetParent(mSeaSceneObject, keepWorldPlace: false);
        picture?.GetComponentInChildren<ShipBackgroundComponent>()?.Init();
        picture?.GetComponentInChildren<StopPictures>()?.Show(stop);
        if (picture != null) mSeaWater.ShineOn(picture);
        // Added even without a picture: the slot then counts as filled, and a missing template is
        // not asked for again on each call.
        mSeaSceneObjectList.Add(new(index, picture));
    }
}
