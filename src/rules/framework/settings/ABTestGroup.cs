/*
 * Names the test groups in order; ABTestManager compares them as a range.
 */
namespace Dragonship.Framework;

public enum ABTestGroup { Default, Test_1, Test_2, Test_3, Test_4, Test_5 }
