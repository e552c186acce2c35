using System.Numerics;

namespace Dragonship.Framework;

/// <summary>
/// A polygon whose corners stand on even spokes, each as far out as its value says. The first spoke goes right, the others follow
/// counter-clockwise; turn the object to turn the chart.
/// </summary>
public sealed class RadarChart : Graphic
{
    const int MostSides = 65000;
    const float ERROR_RANGE = 0.001f;
    const string White = "Common/Frame/white.png";

    /// <summary>Fills the polygon; plain colour without it.</summary>
    public Sprite? m_Sprite;
    public float m_Radius = 100;
    public int m_SideCount = 3;
    public bool m_ShowInner = true;
    public bool m_ShowOutline;
    public OutlineData m_OutlineData = new(5, new(1, 0, 0));

    /// <summary>For each corner, its part of the radius.</summary>
    List<float> m_RatioList = [];
    readonly List<Vector2> m_TempVertexList = [];

    static RadarChart() => ContentValues.Add<OutlineData>(text => OutlineData.Read(text));

    public event Action? OnRatioValueChanged;

    public int SideCount => Math.Clamp(m_SideCount, 3, MostSides);
    public IReadOnlyList<float> GetRatioList() => m_RatioList;

    /// <summary>Gives the rectangle the size of the chart and every corner that has no value yet the full one.</summary>
    public void SetRadarChart()
    {
        Rect.Size = new(m_Radius * 2);
        InitRatioList();
    }

    void InitRatioList()
    {
        while (m_RatioList.Count < SideCount) m_RatioList.Add(1);
    }

    /// <summary>The parts of the radius, from 0 to 1; values beyond the corners are left out.</summary>
    public void SetRatioList(IReadOnlyList<float> ratioList)
    {
        for (var i = 0; i < Math.Min(ratioList.Count, m_RatioList.Count); i++) m_RatioList[i] = ratioList[i];
        OnRatioValueChanged?.Invoke();
    }

    protected override void OnStart() => SetRadarChart();

    /// <summary>A corner in the object's own space. A value of 0 stands for a missing one and is drawn full.</summary>
    public Vector2 Corner(int index)
    {
        var (sin, cos) = MathF.SinCos(index * 2 * MathF.PI / SideCount);
        var ratio = index < m_RatioList.Count && m_RatioList[index] != 0 ? m_RatioList[index] : 1;
        return Middle + new Vector2(cos, sin) * (m_Radius * ratio);
    }

    void CalcVertexPos()
    {
        m_TempVertexList.Clear();
        for (var i = 0; i < SideCount; i++) m_TempVertexList.Add(Corner(i));
    }

    Vector2 Middle => 2 * m_Radius * (new Vector2(0.5f) - Rect.Pivot);

    public override void Paint(Painter painter, float alpha)
    {
        var white = Assets.LoadSprite(White, this);
        var count = SideCount;
        CalcVertexPos();
        for (var i = 0; i < count; i++)
        {
            Vector2 corner = m_TempVertexList[i], next = m_TempVertexList[(i + 1) % count];
            if (m_ShowInner && (m_Sprite ?? white) is { } ground)
                painter.Triangle(ground, Object.ToWorldMatrix, Middle, corner, next, new(0.5f), Part(corner), Part(next), Color.WithAlpha(Color.A * alpha));
            if (!m_ShowOutline || white == null) continue;
            var line = m_OutlineData.color.WithAlpha(m_OutlineData.color.A * alpha);
            Vector2 outer = Outside(i), nextOuter = Outside((i + 1) % count), dot = new(0.5f);
            painter.Triangle(white, Object.ToWorldMatrix, corner, outer, nextOuter, dot, dot, dot, line);
            painter.Triangle(white, Object.ToWorldMatrix, corner, nextOuter, next, dot, dot, dot, line);
        }
    }

    Vector2 Part(Vector2 place) => m_Sprite == null ? new(0.5f) : new Vector2(0.5f) + (place - Middle) / (2 * m_Radius);

    // Where the lines meet that run beside both edges of the corner.
    Vector2 Outside(int index)
    {
        var count = SideCount;
        Vector2 corner = m_TempVertexList[index], before = m_TempVertexList[(index + count - 1) % count], after = m_TempVertexList[(index + 1) % count];
        Vector2 a = Vector2.Normalize(corner - before), b = Vector2.Normalize(after - corner);
        Vector2 besideA = new Vector2(a.Y, -a.X) * m_OutlineData.width, besideB = new Vector2(b.Y, -b.X) * m_OutlineData.width;
        var bend = a.X * b.Y - a.Y * b.X;
        if (Math.Abs(bend) < ERROR_RANGE) return corner + besideA;
        var way = besideB - besideA;
        return corner + besideA + a * ((way.X * b.Y - way.Y * b.X) / bend);
    }
}
