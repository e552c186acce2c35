namespace Dragonship.Framework;

public static class Clone
{
    /// <summary>A copy that shares nothing with the original; it holds what a save would hold.</summary>
    public static T? DepthClone<T>(T value) => SaveJson.Read<T>(SaveJson.Write(value));

    public static T? CloneTest<T>(T RealObject) => DepthClone(RealObject);
}
