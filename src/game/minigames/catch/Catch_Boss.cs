/*
 * Moves the giant between random places on the field, rests it at each for m_StayTime seconds and
 * shows its blood on a slider. The inherited OnStart picks the first place, then OnFrame walks and
 * rests it until Hurt leads to Die. Its own OnAnimationComplete destroys it after "dead" without
 * crediting any goods.
 */
using System.Numerics;

namespace Dragonship.MiniGames;

/// <summary>The giant of the field. It brings no goods; how tired it is decides the chest.</summary>
public sealed class Catch_Boss : LSBZ_Animals
{
    const float Near = 0.1f;

    Slider m_BossBloodSlider;

    /// <summary>Seconds that it rests at a place.</summary>
    float m_StayTime = 2;

    float dtime;
    /// <summary>
    /// True from the choice of a new place until idle starts there, so one rest starts idle at most
    /// once.
    /// </summary>
    bool is_Animation;

    /// <summary>
    /// AnimalHurt does nothing when Is_Boss is set, so shells and bombs hurt the giant through
    /// here.
    /// </summary>
    public void BossAnimalHurt(bool isBomm, float bulletHurt, float bommHurt) => Hurt(isBomm ? bommHurt : bulletHurt);

    protected override void Die()
    {
        base.Die();
        LSBZ_GameManager.Shake(0.5f);
        AudioManager.Instance.PlaySound("Sound/Victory.mp3");
    }

    protected override void OnCreate()
    {
        SetData(StaticDataInterface.StaticMiniGameAnimalCatchAnimalt.GetBossData()!);
        m_BossBloodSlider.Most = m_BossBloodSlider.Value = m_Blood;
    }

    protected override void OnFrame(float frameTime)
    {
        if (is_pause) return;
        if (Vector2.Distance(Place, m_TargetPosition) <= Near) Rest(frameTime);
        m_BossBloodSlider.Value = m_Blood;
        Walk(frameTime);
        if (!IsDead && Math.Abs(m_TargetPosition.X - Object.Position.X) > Near) Face();
    }

    void Rest(float frameTime)
    {
        dtime += frameTime;
        if (is_Animation && !IsDead)
        {
            is_Animation = false;
            m_AnimationCtrl.Play("idle", loop: true);
        }
        // Die sets the target to the giant's own place, so a dead giant gets here too and must not
        // choose a new one.
        if (dtime <= m_StayTime || IsDead) return;
        SetRandomTargetPosition();
        dtime = 0;
        is_Animation = true;
    }

    protected override void OnAnimationComplete(string name)
    {
        if (name == "dead") Object.Destroy();
        else if (name is "hurt" or "idle" && !IsDead) m_AnimationCtrl.Play("move", loop: true);
    }
}
