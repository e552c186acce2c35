namespace Zu.Combat;

/// <summary>What a model can play; the names are those of its animator's states. The two defaults stand for what the model calls so.</summary>
public enum AnimationType
{
    None, DefaultAttack, DefaultRelease, Idle, Attack, Move, Dead, Release, Release2, Release3, Release4, Release5, Release6, Release7,
}
