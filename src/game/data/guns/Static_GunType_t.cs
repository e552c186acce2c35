namespace Dragonship.Data;

/// <summary>GunType</summary>
public sealed class Static_GunType_t
{
    public string ID;
    public int Quality;
    public int UnlcokLevel;
    public string Name;
    public int GunType;
    public int GunKind;
    public string Res;
    public string Icon;
    public string SkillMod;
    public string Ai;
    public string BaseAptitude;
    public int MaxAptitude;
    public string AptitudeGroupUp, ChangeAptitudeGroupUp;
    public int StartBulletCount, MaxBulletCount;
    public float Energy;
    public float HurtRation;
    public float CoolCD;
    public string Feature;
    public float CritRatio, CritMultiply;
    public int AttackAngle, AttackDis;
    public float AttributeRatio;
    public int BulletCreateNumTest;
    public float BulletShapeTest;
    public int BulletContagionNumTest;
    public string Describes;
    public string Remarks;
}
