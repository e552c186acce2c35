/*
 * Runs a bomb through a chain of clips in which the end of one starts the next: chuxian, then idle
 * in a loop until LightBomm, then baozha_qianyao, and at last baozha together with Explode. A
 * shell calls LightBomm with the damage, which is kept in m_Hurt until the blast deals it out.
 */
using System.Numerics;

namespace Dragonship.MiniGames;

/// <summary>A crab with a bomb on its back. A shell lights it, and it takes everyone around with it, except other bombs.</summary>
public sealed class LSBZ_Bomm : Component
{
    static readonly List<Shape> found = [];

    float m_ExplosionRadius = 4;
    Figure m_SkeleAnimation;

    /// <summary>Fire and smoke.</summary>
    SceneObject m_Blast;
    float m_Hurt;
    bool is_Bomm;

    public void LightBomm(float hurt)
    {
        // Stands before the check, so a further call while the bomb is burning still replaces the
        // damage.
        m_Hurt = hurt;
        if (is_Bomm) return;
        is_Bomm = true;
        m_SkeleAnimation.Clear();
        m_SkeleAnimation.Play("baozha_qianyao", loop: false);
        GetComponent<Shape>()!.Enabled = false;
    }

    protected override void OnStart()
    {
        m_SkeleAnimation.Completed += run => OnAnimationComplete(run.Name);
        // A bomb lit before its start already plays baozha_qianyao, which chuxian must not
        // replace.
        if (!is_Bomm) m_SkeleAnimation.Play("chuxian", loop: false);
        Object.Position = Object.Position with { Z = Object.Position.Y };
    }

    void OnAnimationComplete(string name)
    {
        switch (name)
        {
            // The condition covers both names: if either clip ends on a lit bomb, it goes on to
            // the blast and not back to idle.
            case "chuxian" or "idle" when is_Bomm: m_SkeleAnimation.Play("baozha_qianyao", loop: false); break;
            case "chuxian": m_SkeleAnimation.Play("idle", loop: true); break;
            case "baozha_qianyao":
                m_SkeleAnimation.Play("baozha", loop: false);
                Explode();
                break;
            case "baozha":
                // The smoke stays a little longer than the crab.
                m_SkeleAnimation.Object.SetActive(false);
                new Sequence().Interval(1).Call(Object.Destroy).EndWith(Object);
                break;
        }
    }

    void Explode()
    {
        m_Blast.SetActive(true);
        LSBZ_GameManager.Shake(0.35f);
        found.Clear();
        Overlaps.FindInCircle(new(Object.Position.X, Object.Position.Y), m_ExplosionRadius, found);
        foreach (var shape in found)
        {
            // Only these two tags are hurt, so one blast does not set off another bomb.
            if (shape.Tag == "Player") shape.GetComponent<LSBZ_Animals>()?.AnimalHurt(true, 0, m_Hurt);
            if (shape.Tag == "Boss") shape.GetComponent<Catch_Boss>()?.BossAnimalHurt(true, 0, m_Hurt);
        }
    }
}
