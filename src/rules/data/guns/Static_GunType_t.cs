namespace Dragonship.Data;

/// <summary>One gun.</summary>
public sealed class Static_GunType_t
{
    [Needed] public string ID;
    [Between(101, 107)] public int Quality;
    public int UnlcokLevel;
    [Shown(6)] public string Name;

    /// <summary>A GunType, and a GunKindType.</summary>
    [Between(1, 4)] public int GunType;
    [Between(0, 1)] public int GunKind;

    /// <summary>Its templates are called Res_Up and Res_Down.</summary>
    [Needed] public string Res;
    [Picture("Common/ImageRes/GunIcons/{}.png")] public string Icon;
    [FileNamed("Common/Data/Skill/Skill_{}.asset")] public string SkillMod;

    /// <summary>Auto fires at once, NotAim fires ahead when something comes, Common aims.</summary>
    [Needed] public string Ai;

    /// <summary>The aptitude of a new gun, from and to.</summary>
    [List<int>] public string BaseAptitude;
    [AtLeast(1)] public int MaxAptitude;

    /// <summary>What it gains when it is drawn again, for points and for a video.</summary>
    [List<int>] public string AptitudeGroupUp, ChangeAptitudeGroupUp;
    [AtLeast(1)] public int StartBulletCount, MaxBulletCount;

    /// <summary>What one bullet costs of a delivery to the gun.</summary>
    [AtLeast(0.01)] public float Energy;
    [AtLeast(0.00001)] public float HurtRation;

    /// <summary>Seconds between two shots.</summary>
    [AtLeast(0.1)] public float CoolCD;

    /// <summary>The word for its speed, from 1.</summary>
    [Between(1, 7)] public string Feature;

    /// <summary>The chance of a critical hit and what it adds.</summary>
    [Between(0, 1)] public float CritRatio;
    [AtLeast(0)] public float CritMultiply;
    [Between(1, 360)] public int AttackAngle;
    [AtLeast(1)] public int AttackDis;

    /// <summary>Factor of its worth in the ship's power.</summary>
    [AtLeast(0.00001)] public float AttributeRatio;

    /// <summary>The number that the screens show: of bullets, else the area, else the bounces.</summary>
    [AtLeast(0)] public int BulletCreateNumTest;
    [AtLeast(0)] public float BulletShapeTest;
    [AtLeast(0)] public int BulletContagionNumTest;
    [Shown(46)] public string Describes;

    // A column that the game does not read.
    public string Remarks;
}
