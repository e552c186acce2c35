namespace Dragonship.MiniGames;

/// <summary>The net cannon with its energy.</summary>
public sealed class Catch_Cannon : Component
{
    Slider m_EnergySlider;
    Figure m_SkeletonAnimation;
    string m_IdleAnimation = "idle", m_AttackAnimation = "attack";
    ClipRun? m_CurrentAnimation;

    /// <summary>Up to where the energy comes back by itself.</summary>
    public float m_Energy = 100;

    /// <summary>The present energy.</summary>
    public float m_AttackTnterval { get; private set; }

    /// <summary>Energy for one shot.</summary>
    public float m_Deplete { get; private set; }

    /// <summary>Energy gained a second.</summary>
    public float m_Restore { get; private set; }

    public bool CanFire => m_AttackTnterval >= m_Deplete;

    /// <summary>A wild cannon never runs dry. The last bit of a normal one may go over the top.</summary>
    public void Restore(float time, bool isCrazy)
    {
        if (isCrazy) m_AttackTnterval = m_Energy;
        else if (m_AttackTnterval < m_Energy) m_AttackTnterval += m_Restore * time;
        m_EnergySlider.Value = m_AttackTnterval;
    }

    public void Fire()
    {
        PlayAnimation(m_AttackAnimation);
        m_AttackTnterval -= m_Deplete;
        m_EnergySlider.Value = m_AttackTnterval;
    }

    /// <summary>Says that there is not enough energy.</summary>
    public void Refuse()
    {
        AudioManager.Instance.PlaySound("Sound/Error.mp3", 0.5f);
        m_EnergySlider.Object.KillTweens();
        m_EnergySlider.Object.LocalScale = new(1.12f, 1.3f);
        m_EnergySlider.Object.TweenScale(1, 0.3f).With(Ease.OutBack);
    }

    public void PlayAnimation(string name) => m_CurrentAnimation = m_SkeletonAnimation.Play(name, loop: false);

    protected override void OnStart()
    {
        var rules = StaticDataInterface.StaticMiniGameAnimalCatch_t.GetCatchAnimalData(LSBZ_GameManager.GameId)!;
        m_SkeletonAnimation.Completed += OnAnimationComplete;
        PlayAnimation(m_IdleAnimation);
        m_AttackTnterval = m_EnergySlider.Most = m_EnergySlider.Value = rules.MaxEnergy;
        m_Deplete = rules.UseEnergy;
        m_Restore = rules.ReceiveEnergy;
    }

    void OnAnimationComplete(ClipRun run)
    {
        if (run == m_CurrentAnimation) m_SkeletonAnimation.Play(m_IdleAnimation, loop: true);
    }
}
