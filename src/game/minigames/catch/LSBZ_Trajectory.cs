using System.Numerics;

namespace Dragonship.MiniGames;

/// <summary>Shows where the next shell will fall: a mark on the ground.</summary>
public sealed class LSBZ_Trajectory : Component
{
    const float EdgeMargin = 2.5f;

    SceneObject m_DotsParent, m_DotPrefab, m_Glass;
    float m_DotMinScale = 0.3f, m_DotMaxScale = 1;
    int m_DotsNumber = 8;
    SceneObject[] m_DotsList = [];

    /// <summary>The nearest place that the camera shows, away from the upper and lower edge.</summary>
    public static Vector2 Clamp(Vector2 point, float edge = EdgeMargin)
    {
        if (Camera.Main is not { } camera) return point;
        var reach = new Vector2(camera.HalfWidth, Math.Max(0, camera.HalfHeight - edge));
        return Vector2.Clamp(point, -reach, reach);
    }

    /// <summary>Moves the mark to a place within the view.</summary>
    public void UpGlass(Vector2 point) => m_Glass.Position = new(Clamp(point), m_Glass.Position.Z);

    /// <summary>Makes a row of ever smaller dots for the way of a shell. The game is played without them.</summary>
    public void PrepareDots()
    {
        m_DotsList = new SceneObject[m_DotsNumber];
        var scale = m_DotMaxScale;
        for (var i = 0; i < m_DotsNumber; i++)
        {
            m_DotsList[i] = m_DotPrefab.Instantiate(m_DotsParent);
            m_DotsList[i].SetActive(true);
            m_DotsList[i].LocalScale = new(scale);
            if (scale > m_DotMinScale) scale -= m_DotMaxScale / m_DotsNumber;
        }
    }
}
