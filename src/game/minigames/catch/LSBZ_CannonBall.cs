/*
 * Flies a shell along a row of dots computed beforehand and strikes everything within
 * m_ExplosionRadius at the last one. Init must come before is_Go is set, since OnFrame reads the
 * dots and Explode reads the damage from the table row. Is_Bomm ends the flight, and the object is
 * destroyed when the net's clip is over.
 */
using System.Numerics;

namespace Dragonship.MiniGames;

/// <summary>A net shell: flies in an arc and opens over whatever stands there.</summary>
public sealed class LSBZ_CannonBall : Component
{
    const float Arrived = 1e-5f;

    static readonly List<Shape> found = [];

    float m_ScaleSpeed = 0.1f, m_MinScale = 1;
    float m_ExplosionRadius = 5;
    int m_ShellSpeed = 30, m_DotCount = 20;
    Figure m_Skeleton;

    /// <summary>The net that opens, and what flies until then.</summary>
    SceneObject m_Burst, m_Ball;

    Static_MiniGameAnimalCatch_t m_AnimalCatchData;
    Vector2[] m_DotsList = [];
    int m_CurrentIndex;
    bool Is_Bomm;

    /// <summary>How high the arc rises over the straight way.</summary>
    public float m_ShellHight = 3;
    public bool is_Go { get; set; }

    /// <summary>The way from the muzzle to the aim.</summary>
    public void Init(Vector2 endPosition, Vector2 startPosition)
    {
        m_AnimalCatchData = StaticDataInterface.StaticMiniGameAnimalCatch_t.GetCatchAnimalData(LSBZ_GameManager.GameId)!;
        m_DotsList = new Vector2[m_DotCount + 1];
        // Twenty sections need 21 dots, so that t runs from 0 at the muzzle to 1 at the aim.
        for (var i = 0; i <= m_DotCount; i++) m_DotsList[i] = CalculatePointOnParabola(startPosition, endPosition, i / (float)m_DotCount, m_ShellHight);
    }

    /// <summary>
    /// Adds half a sine wave to the straight line. From (0, 0) to (10, 0) with height 3, t = 0.5
    /// gives (5, 3), while both ends gain practically nothing.
    /// </summary>
    public static Vector2 CalculatePointOnParabola(Vector2 start, Vector2 end, float t, float height) =>
        Vector2.Lerp(start, end, t) + new Vector2(0, MathF.Sin(MathF.PI * t) * height);

    protected override void OnFrame(float frameTime)
    {
        if (!is_Go || Is_Bomm) return;
        var place = new Vector2(Object.Position.X, Object.Position.Y);
        var way = m_DotsList[m_CurrentIndex] - place;
        var (length, step) = (way.Length(), m_ShellSpeed * frameTime);
        // Lands exactly on a dot that is within reach instead of flying past it, so the test for
        // arrival below succeeds. The rest of the step is dropped, and a frame passes one dot at
        // most.
        place = length <= step ? m_DotsList[m_CurrentIndex] : place + way * (step / length);
        Object.Position = new(place, 0);
        Object.LocalScale = Vector2.Max(Object.LocalScale - new Vector2(m_ScaleSpeed * frameTime), new(m_MinScale));
        // The index moves on only on arrival. After the last dot it equals the length of the list,
        // and Is_Bomm, set in Explode, keeps OnFrame from reading beyond the end.
        if (Vector2.Distance(place, m_DotsList[m_CurrentIndex]) < Arrived && ++m_CurrentIndex == m_DotsList.Length) Explode();
    }

    void Explode()
    {
        Is_Bomm = true;
        m_Ball.SetActive(false);
        m_Burst.SetActive(true);
        m_Skeleton.Play("baozha", loop: false);
        m_Skeleton.OnceCompleted(Object.Destroy);
        LSBZ_GameManager.Shake(0.1f);

        found.Clear();
        Overlaps.FindInCircle(new(Object.Position.X, Object.Position.Y), m_ExplosionRadius, found);
        foreach (var shape in found)
        {
            switch (shape.Tag)
            {
                case "Player": shape.GetComponent<LSBZ_Animals>()?.AnimalHurt(false, m_AnimalCatchData.BulletHurt, 0); break;
                case "Boss": shape.GetComponent<Catch_Boss>()?.BossAnimalHurt(false, m_AnimalCatchData.BulletHurt, 0); break;
                // A bomb takes no damage itself; it gets the amount that its own blast will deal
                // later.
                case "Bomm": shape.GetComponent<LSBZ_Bomm>()?.LightBomm(m_AnimalCatchData.BufHurt); break;
            }
        }
    }
}
