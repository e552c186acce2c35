using Dragonship.Builder;

var root = Directory.GetCurrentDirectory();
return args switch
{
    ["build"] => BuildCommand.Run(root),
    ["check"] => CheckCommand.Run(Path.Combine(root, "content"), Path.Combine(root, "build/content")),
    ["draw", var contentFolder, var cellFolder] => DrawingPool.Serve(contentFolder, cellFolder),
    _ => Help(),
};

static int Help()
{
    Console.Error.WriteLine("""
        In the folder of the project:
          builder build    makes the pictures and sounds that the game loads out of content/
          builder check    reads all content and reports every fault
        """);
    return 2;
}
