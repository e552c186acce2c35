/*
 * Makes waits that are polled through IsOver: one counts time down, the other asks a condition.
 */
namespace Dragonship.Engine;

/// <summary>The usual waits: <c>yield return Wait.Seconds(2);</c></summary>
public static class Wait
{
    public static IWait Seconds(float seconds) => new Countdown { Left = seconds };
    public static IWait Until(Func<bool> condition) => new Condition { Test = condition };

    sealed class Countdown : IWait
    {
        public float Left;
        /// <summary>
        /// Each call uses up time, so an extra one shortens the wait; 1e-5 absorbs rounding from
        /// repeated subtraction.
        /// </summary>
        public bool IsOver(float time) => (Left -= time) <= 1e-5f;
    }

    sealed class Condition : IWait
    {
        public Func<bool> Test = null!;
        public bool IsOver(float time) => Test();
    }
}
