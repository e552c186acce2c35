using System.Numerics;

namespace Dragonship.Framework;

/// <summary>Headings in degrees, flat distances, and arithmetic chosen by data.</summary>
public static class MathHelper
{
    const float DegreesPerRadian = 57.29578f;

    /// <summary>The heading of a direction on the screen, counter-clockwise from up: left is 90, down 180, right 270.</summary>
    public static float GetRotationByDirection(Vector3 direction)
    {
        var length = MathF.Sqrt(direction.X * direction.X + direction.Y * direction.Y);
        if (length < 1e-15f) return 0;
        var angle = MathF.Acos(Math.Clamp(direction.Y / length, -1, 1)) * DegreesPerRadian;
        return FixAngle(direction.X > 0 ? -angle : angle);
    }

    /// <summary>The same angle from 0 up to 360.</summary>
    public static float FixAngle(float angle)
    {
        angle %= 360;
        return angle < 0 ? (angle + 360) % 360 : angle;
    }

    /// <summary>The direction on the ground: 0 goes along z, 90 along x.</summary>
    public static Vector3 GetDirectionByRotation(float rotation)
    {
        var (sin, cos) = MathF.SinCos(rotation / DegreesPerRadian);
        return new(sin, 0, cos);
    }

    /// <summary>Turns an object about the vertical axis; its other angles stay.</summary>
    public static void SetRotation(SceneObject target, float angel) => Attitude.Of(target).Heading = FixAngle(angel);

    public static float GetRotation(SceneObject target) => target.GetComponent<Attitude>()?.Heading ?? 0;

    /// <summary>Lays an object flat on the ground; its other angles stay.</summary>
    public static void Fix2DRotation(SceneObject target) => Attitude.Of(target).Pitch = 90;

    public static Vector3 ConvertFlatVectorXZ(Vector3 vector) => vector with { Y = 0 };
    public static Vector3 ConvertFlatVectorXY(Vector3 vector) => vector with { Z = 0 };

    public static float Vector3DistanceXZ(Vector3 point1, Vector3 point2) => Vector2.Distance(new(point1.X, point1.Z), new(point2.X, point2.Z));

    public static bool IsVectorEqual(Vector3 v1, Vector3 v2) => v1.X == v2.X && v1.Y == v2.Y;

    public static bool IsJudgeTrue(float left, float right, JudgeType judgeType) => judgeType switch
    {
        JudgeType.GT => left > right,
        JudgeType.LT => left < right,
        JudgeType.E => left == right,
        JudgeType.GTE => left >= right,
        JudgeType.LTE => left <= right,
        JudgeType.NE => left != right,
        _ => false,
    };

    public static float GetOperatorResult(float oldValue, float operatorValue, OperatorType operatorType) => operatorType switch
    {
        OperatorType.Increase => oldValue + operatorValue,
        OperatorType.Reduce => oldValue - operatorValue,
        OperatorType.Multiply => oldValue * operatorValue,
        OperatorType.Divide => oldValue / operatorValue,
        OperatorType.Equal => operatorValue,
        OperatorType.Modulo => oldValue % operatorValue,
        _ => oldValue,
    };

    /// <summary>The number within its bounds; the lower one wins where they cross.</summary>
    public static T CompareNumber<T>(T min, T max, T num) where T : INumber<T> => num < min ? min : num > max ? max : num;
}
