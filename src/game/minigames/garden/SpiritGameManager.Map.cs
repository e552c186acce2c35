/*
 * Lays out the garden and keeps plant objects only for the cells near the player. LayOut draws the
 * plan into mMapItemDataInfos, builds ground and walls, sets the player down and shows the first
 * window. After that PlayerCallBack leads to NeighborPlants, which takes objects from
 * mSpiritPlantPool for cells that come into view and returns those of cells that leave it. A
 * GrassData outlives its object: it stays in its cell until it is harvested, while grassObj is set
 * only as long as it is shown.
 */
using System.Collections;
using System.Numerics;

namespace Dragonship.MiniGames;

// The ground, and the objects for that part of it which the player sees.
public sealed partial class SpiritGameManager
{
    const float LeavesHeight = 0.8f;

    // Nobody sees the end of the wood.
    const int WallCells = 2;

    // The bushes reach just over the edge of the ground, up to which the player may walk.
    const float HedgeWidth = 3, HedgeAway = 0.85f;

    // A row of bushes is low in its picture, so the near one must come further in to hide the wall's edge.
    const float NearHedgeRise = 1.2f;

    int mGrassCountByMapItem = 15;
    SceneObject mMaps, mMapItemPrefab, mSpiritPlantPrefab, mGrassSk, mSpineObj1, mSpineObj2;

    /// <summary>The ground of a cell, which is as wide as this picture.</summary>
    Sprite mMap;
    SpriteRenderer mTopBound, mBottomBound, mLeftBound, mRightBound;

    /// <summary>Rows of bushes over the straight edges of the walls.</summary>
    SpriteRenderer mTopHedge, mBottomHedge, mLeftHedge, mRightHedge;

    Dictionary<(int X, int Y), MapItemData> mMapItemDataInfos = [];
    /// <summary>
    /// The cells whose items have objects at the moment.
    /// </summary>
    readonly List<MapItemData> shown = [];
    SpiritObjectPool mSpiritPlantPool, mGrassPool;
    Vector2 mPlayerFirstPosition;
    /// <summary>
    /// Where the player stood when PlayerCallBack last moved the window.
    /// </summary>
    Vector3 mTempPosition;
    float mBlockSideLength;
    int mMapWidth, mMapHeight, mView;

    void LayOut()
    {
        mSpiritPlantPool = new(mSpiritPlantPrefab);
        mGrassPool = new(mGrassSk);
        var size = Utils.ParseIntStrings(mSpirtePlantData.MapSize);
        (mMapWidth, mMapHeight) = (size[0], size[1]);
        mView = mSpirtePlantData.BaseView / 2;
        mBlockSideLength = mMap.Size.X / SpriteRenderer.PixelsPerUnit;
        // The centre of cell (0, 0), chosen so that the grid lies evenly about the origin: 10
        // cells of 4 units run from -18 to 18.
        mPlayerFirstPosition = new Vector2(mMapWidth - 1, mMapHeight - 1) * -mBlockSideLength / 2;
        mMapItemDataInfos = SpiritGardenPlan.Draw(mMapWidth, mMapHeight, mSpirtePlantData, mMapItemPrefab.GetComponent<SpiritMapItem>()!.Places, mGrassCountByMapItem);
        // Show reads mapItemCtrl, so each cell needs its ground before the first NeighborPlants
        // below.
        foreach (var cell in mMapItemDataInfos.Values) cell.mapItemCtrl = MakeCell(cell.pp.X, cell.pp.Y);
        // Ground only, with no entry made for it. When both counts are even, its centre is half a
        // cell to the right of and above the origin, just where the player is put down.
        MakeCell(mMapWidth / 2, mMapHeight / 2);
        PlaceWalls();

        mPlayer.SetMapPosition(mPlayerFirstPosition, -mPlayerFirstPosition, mBlockSideLength);
        mPlayer.MoveTo(new(mBlockSideLength / 2));
        mCameraFollow.UpdatePosition();
        // PlayerCallBack waits for a whole cell's walk, so the first window has to be asked for
        // here.
        NeighborPlants(mPlayer.Place, mView);
    }

    protected override void OnDestroy()
    {
        // The pools exist only once LayOut has run.
        mSpiritPlantPool?.DestroyPool();
        mGrassPool?.DestroyPool();
    }

    SpiritMapItem MakeCell(int x, int y)
    {
        var cell = mMapItemPrefab.Instantiate(mMaps);
        cell.Name = $"Map{x}--{y}";
        cell.LocalPosition = new(mPlayerFirstPosition + new Vector2(x, y) * mBlockSideLength, 0);
        return cell.GetComponent<SpiritMapItem>()!;
    }

    void PlaceWalls()
    {
        var garden = new Vector2(mMapWidth, mMapHeight) * mBlockSideLength;
        var thickness = WallCells * mBlockSideLength;
        var whole = garden + new Vector2(2 * thickness);
        // For a garden 40 wide with cells of 4, the thickness is 8 and a side wall is centred at
        // 24, so it covers 20 to 28 and meets the edge. The top and bottom walls are 56 wide and
        // fill the corners, so the side walls need only the garden's own height.
        var away = (garden + new Vector2(thickness)) / 2;
        Place(mTopBound, new(0, away.Y), new(whole.X, thickness));
        Place(mBottomBound, new(0, -away.Y), new(whole.X, thickness));
        Place(mLeftBound, new(-away.X, 0), new(thickness, garden.Y));
        Place(mRightBound, new(away.X, 0), new(thickness, garden.Y));
        var edge = garden / 2 + new Vector2(HedgeAway);
        Place(mTopHedge, new(0, edge.Y), new(whole.X, HedgeWidth));
        Place(mBottomHedge, new(0, NearHedgeRise - edge.Y), new(whole.X, HedgeWidth));
        Place(mLeftHedge, new(-edge.X, 0), new(HedgeWidth, whole.Y));
        Place(mRightHedge, new(edge.X, 0), new(HedgeWidth, whole.Y));

        static void Place(SpriteRenderer wall, Vector2 place, Vector2 size)
        {
            wall.Object.Position = new(place, wall.Object.Position.Z);
            wall.Size = size;
        }
    }

    void PlayerCallBack(Vector3 position)
    {
        var way = Vector3.Abs(position - mTempPosition);
        // A cell's width along either axis is enough; shorter ways leave the window as it is.
        if (way.X < mBlockSideLength && way.Y < mBlockSideLength) return;
        NeighborPlants(position, mView);
        mTempPosition = position;
    }

    // The window is not even: the player sees further up and down than to the sides.
    void NeighborPlants(Vector3 position, int range)
    {
        // The nearest cell: with the first centre at -18 and cells of 4, an X of -15 gives 0.75
        // and so column 1.
        var x = (int)MathF.Round((position.X - mPlayerFirstPosition.X) / mBlockSideLength);
        var y = (int)MathF.Round((position.Y - mPlayerFirstPosition.Y) / mBlockSideLength);
        var r = range / 2;
        // A BaseView of 12 makes the range 6 and r 3: around cell (10, 10) the window takes
        // columns 9 to 12 and rows 6 to 14, cut off at the edges of the map.
        var (left, right) = (Math.Max(0, x - r + 2), Math.Min(mMapWidth - 1, x + r - 1));
        var (bottom, top) = (Math.Max(0, y - r - 1), Math.Min(mMapHeight - 1, y + r + 1));

        // Cells out of view give their objects back first, so that the new ones can use them. The
        // loop runs backwards because RemoveAt moves the later entries down.
        for (var i = shown.Count - 1; i >= 0; i--)
        {
            var (cellX, cellY) = shown[i].pp;
            if (cellX >= left && cellX <= right && cellY >= bottom && cellY <= top) continue;
            foreach (var item in shown[i].grassDatas.Values) Recycle(item);
            shown.RemoveAt(i);
        }
        for (var cellX = left; cellX <= right; cellX++)
        {
            for (var cellY = bottom; cellY <= top; cellY++)
            {
                // A cell that is already shown is passed over, or its items would get a second
                // object and lose hold of the first.
                if (!mMapItemDataInfos.TryGetValue((cellX, cellY), out var cell) || shown.Contains(cell)) continue;
                shown.Add(cell);
                foreach (var item in cell.grassDatas.Values) Show(cell, item);
            }
        }
    }

    void Show(MapItemData cell, GrassData data)
    {
        var item = mSpiritPlantPool.GetPooledObject();
        item.SetParent(cell.mapItemCtrl.Object, keepWorldPlace: false);
        item.Position = cell.mapItemCtrl.GetGrassPosition(data.positionIndex);
        data.grassObj = item.GetComponent<SpiritPlantItem>()!;
        data.grassObj.InitGrassData(cell.pp, data, SPItemCallBack, SpiritPlantSpineCallBack);
    }

    void Recycle(GrassData data)
    {
        if (data.grassObj == null) return;
        mSpiritPlantPool.RecycleObject(data.grassObj.Object);
        // Forgetting the object keeps it from going back to the pool twice.
        data.grassObj = null;
    }

    void SpiritPlantSpineCallBack(SpiritPlantItem item, int index)
    {
        if (index is 1 or 2) item.SetSpiritSpine((index == 1 ? mSpineObj1 : mSpineObj2).Instantiate());
    }

    /// <summary>Leaves fly, twice over, where something was cut.</summary>
    IEnumerator PlayGrassSk(Vector3 position)
    {
        var (first, second) = (Scatter(position), Scatter(position));
        yield return Wait.Until(() => first.IsFinished && second.IsFinished);
        yield return Wait.Seconds(0.15f);
        mGrassPool.RecycleObject(first.Object);
        mGrassPool.RecycleObject(second.Object);
    }

    FrameRow Scatter(Vector3 position)
    {
        var leaves = mGrassPool.GetPooledObject();
        leaves.SetParent(mMaps, keepWorldPlace: false);
        // Between 0.7 and 0.9 above the place, drawn for each call, so the two scatters seldom lie
        // exactly on each other.
        leaves.Position = position + new Vector3(0, LeavesHeight + RandomHelper.RandomRange(-0.1f, 0.1f), -1);
        return leaves.GetComponent<FrameRow>()!;
    }
}
