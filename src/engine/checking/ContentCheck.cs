namespace Dragonship.Engine;

/// <summary>Reads all content as the game would and gathers every fault: all templates and scenes first, then the rules.</summary>
public static class ContentCheck
{
    public static ContentFaults Run()
    {
        var faults = new ContentFaults();
        Templates.Forget();
        foreach (var path in Templates.Paths) Templates.Load(path, faults);
        foreach (var rule in ComponentClasses.Of(typeof(IContentRule)))
        {
            try
            {
                ((IContentRule)Activator.CreateInstance(rule, nonPublic: true)!).Check(faults);
            }
            catch (Exception e)
            {
                faults.Add(rule.Name, 0, 0, $"the rule itself failed: {e.InnerException ?? e}");
            }
        }
        Templates.Forget();
        return faults;
    }
}
