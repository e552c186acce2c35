/*
 * Supplies components whose members templates fill in by name. A panel takes labels, a template
 * and plain values from attributes, and a switch holds bound calls that lead to the panel's
 * ButtonCall methods, which note in Heard what reached them.
 */
using Dragonship.Engine;

namespace Dragonship.Tests;

// Components for the templates of these tests.

class TestLabel : Component
{
    [Content] public string Text { get; set; } = "";
    [Content] public Color Color { get; set; } = Color.White;
}

class TestSwitch : Component
{
    [Content] public BoundCalls Click { get; set; } = new();
    [Content] public BoundCalls<float> Changed { get; set; } = new();
}

class TestPanel : Component
{
    public TestLabel? mTitle;
    public TestLabel[] mCells = [];
    public SceneObject? mCellTemplate;
    /// <summary>
    /// Private, yet a template sets it by this very name; tests read it back through Speed.
    /// </summary>
    float mSpeed;
    public List<string> mNames = [];

    public readonly List<string> Heard = [];
    public float Speed => mSpeed;

    [ButtonCall] void ButtonClick(string what) => Heard.Add(what);
    [ButtonCall] void Plain() => Heard.Add("plain");
    [ButtonCall] void Buy(int count) => Heard.Add($"buy {count}");
    [ButtonCall] void SetVolume(float volume) => Heard.Add($"volume {volume}");
    [ButtonCall("later")]
    void Choose(string word)
    {
        // Yes and no are noted in Heard; another word goes to Ask, which sets the speed to 1 for
        // maybe and to 0 otherwise.
        if (word is "yes" or "no") Heard.Add(word);
        else Ask(word);
    }
    void Ask(string word) => mSpeed = word == "maybe" ? 1 : 0;
    void Hidden() { }
}

sealed class TestPanelWithMore : TestPanel;

#pragma warning disable CS0169 // The content check is tried on these fields; nothing needs their values.
sealed class TestGauge : Component
{
    TestLabel mLabel;
    TestLabel? mUnit;
    [SetByCode] TestPanel mOwner;
}
