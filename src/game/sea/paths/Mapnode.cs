using System.Numerics;

namespace Dragonship.Sea;

/// <summary>One cell of the path grid.</summary>
public sealed class Mapnode(int x, int y)
{
    public int X => x;
    public int Y => y;
    public Vector2 _pos => new(x, y);

    /// <summary>The cost of the best way known from the start, and with what is left to the end.</summary>
    public float _startcost, _cost;
    public MapSign _mapsign;
    public Mapnode? _fathernode;
}
