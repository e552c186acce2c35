namespace Zu.Combat;

/// <summary>The points of a model at which things can be attached.</summary>
public enum ViewPointType { Root, HardTop, Body, Foot, BulletLaunch, WeaponBind }
