/*
 * Moves two halves towards each other until the check between them reports a meeting, then back to
 * dirA and dirB, over and over in one routine. The callback only sets isColliding; the routine
 * reads it to stop closing and clears it once the halves are open.
 */
using System.Collections;
using System.Numerics;

namespace Dragonship.MiniGames;

/// <summary>Two halves that close the channel and open it again.</summary>
public sealed class JYXCObstacles : Component
{
    const int SpeedRow = 1;
    const float ClosedTime = 0.2f, OpenTime = 0.5f, Near = 0.1f;

    SceneObject object1, object2, dirA, dirB;
    JYXCCheckObstacles check;
    float moveSpeed = 2;
    Static_Logistics_t? mObstaclesData;
    bool isColliding;

    /// <summary>False lets it stand still once it is open.</summary>
    public bool isPlayerGame = true;

    protected override void OnStart()
    {
        mObstaclesData = StaticDataInterface.Logistics.GetAllDatas().GetValueOrDefault(SpeedRow);
        check.Init(() => isColliding = true);
        StartRoutine(OpenAndClose());
    }

    IEnumerator OpenAndClose()
    {
        // Worked out once for the whole game; without a data row the factor is 1.
        var step = moveSpeed * (mObstaclesData?.ObstaclesSpeed ?? 1) * World.FrameTime;
        // Tested only between rounds, so a round under way still closes and opens before the
        // halves rest.
        while (isPlayerGame)
        {
            while (!isColliding)
            {
                Move(object1, object2, step);
                Move(object2, object1, step);
                yield return null;
            }
            yield return Wait.Seconds(ClosedTime);
            while (Vector3.Distance(object1.Position, dirA.Position) > Near)
            {
                Move(object1, dirA, step);
                Move(object2, dirB, step);
                yield return null;
            }
            isColliding = false;
            yield return Wait.Seconds(OpenTime);
        }
    }

    static void Move(SceneObject half, SceneObject to, float step)
    {
        var way = to.Position - half.Position;
        var length = way.Length();
        // Landing on the target within one step avoids overshooting and a division by zero. With
        // length 5 and step 2 the half covers 2/5 of the way.
        half.Position = length <= step ? to.Position : half.Position + way * (step / length);
    }
}
