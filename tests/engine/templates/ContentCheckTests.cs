/*
 * Checks the faults that ContentCheck.Run finds in templates, scenes and the looks of texts. Each
 * test writes faulty content into a ContentFolder, runs the check over all of it and compares
 * file, place and wording of what was found. The first two go through one kind of fault at a time,
 * the last one shows that several files are reported in a single run. The components that the
 * templates name, such as TestLabel and TestPanel, are found by their class names.
 */
using Dragonship.Engine;

namespace Dragonship.Tests;

public sealed class ContentCheckTests
{
    /// <summary>
    /// Places are line and column, counted from 1: in the first case txt begins at column 20, after
    /// the 8 characters of the outer tag and the name of the component. A nearest name is offered
    /// only if one is close enough, so "value" gets none. What is missing altogether has no place,
    /// and the way to the object stands there instead. Of the four values given to Choose only the
    /// last is a fault.
    /// </summary>
    [Theory]
    [InlineData("""<object><TestLabel txt="a"/></object>""", """(1,20): TestLabel has no field "txt", did you mean "text"?""")]
    [InlineData("""<object><Text value="a"/></object>""", """(1,15): Text has no field "value" """)]
    [InlineData("""<object><TestLable/></object>""", """(1,10): unknown component "TestLable", did you mean "TestLabel"?""")]
    [InlineData("""<object><objekt/></object>""", """(1,10): unknown element "objekt", did you mean "object"?""")]
    [InlineData("""<object rekt="stretch"/>""", """(1,9): unknown attribute "rekt", did you mean "rect"?""")]
    [InlineData("""<object rect="tpo 0 0 1 1"/>""", """(1,9): unknown anchor "tpo", did you mean "top"?""")]
    [InlineData("""<object><TestLabel color="red"/></object>""", """(1,20): "red" is no colour such as #ffe27a""")]
    [InlineData("""<object><TestSwitch click="TestPanel.ButonClick(close)"/></object>""", """(1,21): unknown operation "TestPanel.ButonClick", did you mean "ButtonClick"?""")]
    [InlineData("""<object><TestSwitch click="TestPanel.Hidden"/></object>""", """(1,21): unknown operation "TestPanel.Hidden" """)]
    [InlineData("""<object><TestSwitch click="TestPanel.Buy(many)"/></object>""", """(1,21): TestPanel.Buy takes a value of type Int32, not "many" """)]
    [InlineData("""<object><TestSwitch click="TestPanel.SetVolume"/></object>""", """(1,21): TestPanel.SetVolume needs a value of type Single""")]
    [InlineData("""<object><TestSwitch click="TestPanel.Choose(yes); TestPanel.Choose(maybe); TestPanel.Choose(later); TestPanel.Choose(yse)"/></object>""", """(1,21): TestPanel.Choose never asks for "yse", did you mean "yes"?""")]
    [InlineData("""<object><TestPanel mTitle="#Titel"/><object name="Title"/></object>""", """(1,20): no object "Titel", did you mean "Title"?""")]
    [InlineData("""<object><TestPanel mTitle="#Title"/><object name="Title"/></object>""", """(1,20): Title has no TestLabel""")]
    [InlineData("""<object><TestPanel mCellTemplate="#Cell"/><object name="A"><object name="Cell"/></object><object name="B"><object name="Cell"/></object></object>""", """(1,20): 2 objects are called "Cell", name the way to yours: #A/Cell or #B/Cell""")]
    [InlineData("""<object use="Faulty.prefab"/>""", """(1,9): "Faulty.prefab" contains itself""")]
    [InlineData("<object>\n  <object>\n</object>", "(3,10): Unexpected end of file has occurred. The following elements are not closed: object.")]
    [InlineData("""<object name="Top"><TestGauge/></object>""", """: Top:TestGauge needs mLabel="#…", unless the field may be null or is [SetByCode]""")]
    [InlineData("", "(1,1): the file is empty")]
    public void A_fault_is_reported_with_its_place_and_the_nearest_name(string template, string fault)
    {
        using var content = new ContentFolder(("Faulty.prefab", template));
        // Exactly one fault may be found in this file, so one mistake must not bring others after
        // it. Faults of other files are left out.
        var found = Assert.Single(ContentCheck.Run().Found, f => f.File == "Faulty.prefab");
        // Some expected texts end with a space, because a raw string can't end with a quote right
        // before its closing ones. TrimEnd takes it away.
        Assert.Equal("Faulty.prefab" + fault.TrimEnd(), found.ToString());
    }

    /// <summary>
    /// The looks of texts are read from a fixed path, so the file must have just this name. Here
    /// other faults may be found beside the expected one.
    /// </summary>
    [Theory]
    [InlineData("""<looks><look name="a" size="big"/></looks>""", """(1,23): "big" is no number""")]
    [InlineData("""<looks><look size="3"/></looks>""", "(1,9): a look needs a name")]
    [InlineData("", "(1,1): the file is empty")]
    public void A_fault_among_the_looks_of_texts_is_reported_in_their_own_file(string looks, string fault)
    {
        using var content = new ContentFolder(("Common/TextLooks.xml", looks));
        Assert.Contains("Common/TextLooks.xml" + fault, ContentCheck.Run().Found.Select(f => f.ToString()));
    }

    [Fact]
    public void One_run_shows_the_faults_of_all_files()
    {
        Faults.Expect("No pictures");
        using var content = new ContentFolder(
            ("Dialog/Shop.prefab", """
                <object name="Shop" rect="stretch">
                  <TestPanel mSped="2"/>
                  <object name="Picture"><Image sprite="Common/ImageRes/gone.png"/></object>
                  <object name="Close"><Button click="TestPanel.Clos(1)"/></object>
                </object>
                """),
            ("Scene/Sea.scene", "<object>"));

        // Faults come in the order of file and line. Each message is cut down to the one word that
        // tells its kind, so that the wording may change; a message with none of the four words
        // makes First throw.
        Assert.Equal(
            [("Dialog/Shop.prefab", 2, "field"), ("Dialog/Shop.prefab", 3, "picture"), ("Dialog/Shop.prefab", 4, "operation"), ("Scene/Sea.scene", 1, "Unexpected")],
            ContentCheck.Run().Found.Select(f => (f.File, f.Line, f.Text.Split(' ').First(w => w is "field" or "picture" or "operation" or "Unexpected"))));
    }
}
