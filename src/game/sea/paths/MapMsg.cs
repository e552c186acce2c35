using System.Numerics;

namespace Dragonship.Sea;

/// <summary>The grid over the battle field on which units find their way around others.</summary>
public sealed class MapMsg
{
    public const int mRowNum = 80, mColNum = 80;
    public const float mRectLength = 0.5f;

    static readonly (int X, int Y)[] mScanList = [(0, 1), (1, 0), (0, -1), (-1, 0), (1, 1), (-1, -1), (1, -1), (-1, 1)];

    readonly Mapnode[,] mMapNodeList = new Mapnode[mRowNum, mColNum];

    /// <summary>Where the scene draws the grid's middle, when it shows it.</summary>
    public Vector2 mCenterPoint;

    public MapMsg() => Init();

    public void Init()
    {
        for (var x = 0; x < mRowNum; x++)
            for (var y = 0; y < mColNum; y++) mMapNodeList[x, y] = new(x, y);
    }

    public void ResetMapNode()
    {
        foreach (var node in mMapNodeList) node._mapsign = MapSign.FREE;
    }

    public void ChangeMapNodeSign(Vector2 pos, MapSign sign)
    {
        if (IsInside((int)pos.X, (int)pos.Y)) mMapNodeList[(int)pos.X, (int)pos.Y]._mapsign = sign;
    }

    public Vector2 GetMapNodePosByWorldPos(Vector2 wPos) =>
        new(MathF.Floor((wPos.X + mRectLength * (mRowNum / 2)) / mRectLength), MathF.Floor((wPos.Y + mRectLength * (mColNum / 2)) / mRectLength));

    public Vector2 GetWorldPosByMapNodePos(Vector2 nPos) => nPos * mRectLength - new Vector2(mRowNum - 1, mColNum - 1) * mRectLength / 2;

    /// <summary>A little up or down, by so much of a cell at most, so that those on one way do not walk in file.</summary>
    public Vector2 GetOffsetPos(float change) => new(0, RandomHelper.RandomRange(-mRectLength * change, mRectLength * change));

    /// <summary>The cells from the start to the end, the next one on top; nothing when there is no way. The ends may be occupied.</summary>
    public Stack<Mapnode> FindRoad(Vector2 startsite, Vector2 endsite)
    {
        var way = new Stack<Mapnode>();
        var (startX, startY, endX, endY) = ((int)startsite.X, (int)startsite.Y, (int)endsite.X, (int)endsite.Y);
        if (startX == endX && startY == endY || !IsInside(startX, startY) || !IsInside(endX, endY)) return way;

        var nodes = new Mapnode?[mRowNum, mColNum];
        var open = new PriorityQueue<Mapnode, (float, int)>();
        var count = 0;
        nodes[startX, startY] = new(startX, startY);
        open.Enqueue(nodes[startX, startY]!, (0, count));
        while (open.TryDequeue(out var node, out _))
        {
            if (node._mapsign == MapSign.CLOSE) continue;
            node._mapsign = MapSign.CLOSE;
            if (node.X == endX && node.Y == endY)
            {
                for (var step = node; step._fathernode != null; step = step._fathernode) way.Push(step);
                return way;
            }
            foreach (var (dx, dy) in mScanList)
            {
                var (x, y) = (node.X + dx, node.Y + dy);
                if (!IsInside(x, y) || mMapNodeList[x, y]._mapsign == MapSign.BAN && (x, y) != (endX, endY)) continue;
                var next = nodes[x, y] ??= new(x, y) { _startcost = float.MaxValue };
                var cost = node._startcost + (dx == 0 || dy == 0 ? 1 : MathF.Sqrt(2));
                if (next._mapsign == MapSign.CLOSE || cost >= next._startcost) continue;
                next._startcost = cost;
                next._cost = cost + Vector2.Distance(next._pos, new(endX, endY));
                next._mapsign = MapSign.OPEN;
                next._fathernode = node;
                open.Enqueue(next, (next._cost, ++count));
            }
        }
        return way;
    }

    static bool IsInside(int x, int y) => x is >= 0 and < mRowNum && y is >= 0 and < mColNum;
}
