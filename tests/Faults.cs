using System.Reflection;
using System.Runtime.CompilerServices;
using Xunit.v3;

[assembly: Dragonship.Tests.Faults.FailTheTest]

namespace Dragonship.Tests;

/// <summary>An error in the log or a leftover on the screen fails the test in which it happens, unless the test expects it.</summary>
static class Faults
{
    static readonly List<string> expected = [];
    static FaultWatch watch;

    /// <summary>Faults that contain one of these words are what this test is about.</summary>
    public static void Expect(params IEnumerable<string> words) => expected.AddRange(words);

    /// <summary>Fails at once if there was one, for tests that go on for long.</summary>
    public static void AssertNone()
    {
        var faults = watch.Take().Where(fault => !expected.Exists(fault.Contains)).ToList();
        if (faults.Count > 0) Assert.Fail($"Nobody expected (see {nameof(Faults)}.{nameof(Expect)}):\n{string.Join('\n', faults.Take(10))}");
    }

    // Many tests start their game in the constructor, before any attribute is asked. What a Dispose logs falls to the next test.
    [ModuleInitializer]
    internal static void Begin() => watch = new();

    [AttributeUsage(AttributeTargets.Assembly)]
    internal sealed class FailTheTestAttribute : BeforeAfterTestAttribute
    {
        public override void After(MethodInfo methodUnderTest, IXunitTest test)
        {
            try
            {
                AssertNone();
            }
            finally
            {
                expected.Clear();
            }
        }
    }
}
