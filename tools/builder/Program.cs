using Dragonship.Builder;

var root = Directory.GetCurrentDirectory();
if (args is ["build"] && !Directory.Exists(Path.Combine(root, "build/content")))
    Console.WriteLine("Drawing the pictures and making the sounds; only the first time takes a while.");
try
{
    return args switch
    {
        ["build"] => BuildCommand.Run(root),
        ["check"] when BuildCommand.Run(root) is not 0 and var code => code, // without the newest pictures it would miss them everywhere
        ["check"] => CheckCommand.Run(Path.Combine(root, "content"), Path.Combine(root, "build/content")),
        ["icon", var file] => ProgramIcon.Write(Path.Combine(root, "content"), file),
        ["draw", var contentFolder, var cellFolder] => DrawingPool.Serve(contentFolder, cellFolder),
        _ => Help(),
    };
}
catch (Exception e) when (First(e) is IOException or UnauthorizedAccessException) // a full disk, a folder that belongs to someone else
{
    Console.Error.WriteLine(First(e).Message);
    return 1;
}

// What has failed in many threads at once is told once.
static Exception First(Exception e) => e is AggregateException all ? all.Flatten().InnerExceptions[0] : e;

static int Help()
{
    Console.Error.WriteLine("""
        In the folder of the project:
          builder build    makes the pictures and sounds that the game loads out of content/
          builder check    does that too, then reads all content and reports every fault
          builder icon F   draws the program's icon for Windows into the file F
        """);
    return 2;
}
