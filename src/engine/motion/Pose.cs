using System.Numerics;

namespace Dragonship.Engine;

/// <summary>The joints of one figure at this moment.</summary>
sealed class Pose(Rig rig)
{
    readonly JointPose[] joints = new JointPose[rig.JointCount];
    JointPose[] before = [];
    Matrix3x2[] matrices = [];

    public ReadOnlySpan<JointPose> Joints => joints;

    /// <summary>Back to rest: as drawn, with the hidden slots away.</summary>
    public void Rest()
    {
        for (var i = 0; i < joints.Length; i++)
            joints[i] = new() { Scale = Vector2.One, Alpha = i > 0 && rig.Data is { } data && data.Slots[i - 1].Hidden ? 0 : 1 };
    }

    /// <summary>Lays a clip over what is there.</summary>
    public void Apply(Clip clip, double time)
    {
        foreach (ref readonly var bound in rig.Bind(clip).AsSpan())
        {
            ref var joint = ref joints[bound.Joint];
            var line = bound.Line;
            var isLoop = clip.IsLoop || line.Every > 0;
            var length = line.Every > 0 ? line.Every : clip.Length;
            var passed = time - bound.Delay;
            var at = (float)(isLoop ? passed - Math.Floor(passed / length) * length : passed);
            if (line.Value == ClipValue.Look)
            {
                (joint.Look, joint.HasLook) = (bound.Looks[line.KeyAt(at, isLoop)], true);
                continue;
            }
            var value = line.At(at, length, isLoop);
            switch (line.Value)
            {
                case ClipValue.Turn: joint.Turn = value.X; break;
                case ClipValue.Slide: joint.Move.X = value.X; break;
                case ClipValue.Rise: joint.Move.Y = value.X; break;
                case ClipValue.Scale: joint.Scale = value; break;
                case ClipValue.Alpha: joint.Alpha = value.X; break;
            }
        }
    }

    /// <summary>Keeps the present pose, from which the next one is reached.</summary>
    public void Keep()
    {
        if (before.Length == 0) before = new JointPose[joints.Length];
        joints.CopyTo(before, 0);
    }

    /// <summary>Stands between the kept pose (0) and the present one (1).</summary>
    public void Blend(float part)
    {
        for (var i = 0; i < joints.Length; i++)
        {
            ref var joint = ref joints[i];
            ref readonly var old = ref before[i];
            joint.Turn = old.Turn + (joint.Turn - old.Turn) * part;
            joint.Move = Vector2.Lerp(old.Move, joint.Move, part);
            joint.Scale = Vector2.Lerp(old.Scale, joint.Scale, part);
            joint.Alpha = old.Alpha + (joint.Alpha - old.Alpha) * part;
        }
    }

    /// <summary>Turns the pose into places, in pixels from the figure's origin: one for the whole figure, then one for each slot.</summary>
    public ReadOnlySpan<Matrix3x2> Arrange()
    {
        if (matrices.Length == 0) matrices = new Matrix3x2[joints.Length];
        matrices[0] = ToMatrix(joints[0], Vector2.Zero);
        foreach (var i in rig.Order)
        {
            var slot = rig.Data!.Slots[i];
            var outer = slot.Parent < 0 ? Vector2.Zero : rig.Data.Slots[slot.Parent].Pivot;
            matrices[i + 1] = ToMatrix(joints[i + 1], slot.Pivot - outer) * matrices[slot.Parent + 1];
        }
        return matrices;
    }

    static Matrix3x2 ToMatrix(in JointPose joint, Vector2 place)
    {
        place += joint.Move;
        if (joint.Turn == 0) return new(joint.Scale.X, 0, 0, joint.Scale.Y, place.X, place.Y);
        var (sin, cos) = MathF.SinCos(joint.Turn * (-MathF.PI / 180)); // clips turn clockwise
        return new(cos * joint.Scale.X, sin * joint.Scale.X, -sin * joint.Scale.Y, cos * joint.Scale.Y, place.X, place.Y);
    }
}
