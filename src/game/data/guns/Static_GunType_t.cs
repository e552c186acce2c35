namespace Dragonship.Data;

/// <summary>One gun.</summary>
public sealed class Static_GunType_t
{
    public string ID;
    public int Quality;
    public int UnlcokLevel;
    public string Name;

    /// <summary>A GunType, and a GunKindType.</summary>
    public int GunType;
    public int GunKind;

    /// <summary>Its templates are called Res_Up and Res_Down.</summary>
    public string Res;
    public string Icon;
    public string SkillMod;

    /// <summary>Auto fires at once, NotAim fires ahead when something comes, Common aims.</summary>
    public string Ai;

    /// <summary>The aptitude of a new gun, from and to.</summary>
    public string BaseAptitude;
    public int MaxAptitude;

    /// <summary>What it gains when it is drawn again, for points and for a video.</summary>
    public string AptitudeGroupUp, ChangeAptitudeGroupUp;
    public int StartBulletCount, MaxBulletCount;

    /// <summary>What one bullet costs of a delivery to the gun.</summary>
    public float Energy;
    public float HurtRation;

    /// <summary>Seconds between two shots.</summary>
    public float CoolCD;

    /// <summary>The word for its speed, from 1.</summary>
    public string Feature;

    /// <summary>The chance of a critical hit and what it adds.</summary>
    public float CritRatio, CritMultiply;
    public int AttackAngle, AttackDis;

    /// <summary>Factor of its worth in the ship's power.</summary>
    public float AttributeRatio;

    /// <summary>The number that the screens show: of bullets, else the area, else the bounces.</summary>
    public int BulletCreateNumTest;
    public float BulletShapeTest;
    public int BulletContagionNumTest;
    public string Describes;
    public string Remarks;
}
