namespace Zu.Combat;

/// <summary>What skill, buff, unit and item files have in common.</summary>
public abstract class CustomSerializedDataObject
{
    public string Id = "Unknow";
    public string Name = "未设置";
}
