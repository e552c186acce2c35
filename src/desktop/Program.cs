/*
 * Joins the terminal before anything is written, then returns 0 after help, 2 for unreadable
 * options, else the session's result.
 */
global using Dragonship.Engine;
using Dragonship.Desktop;

Terminal.Join();
if (args.Contains("--help"))
{
    Console.WriteLine(Options.Help);
    return 0;
}
Options options;
try
{
    options = Options.Read(args);
}
catch (FormatException e)
{
    Console.Error.WriteLine($"{e.Message}\n\n{Options.Help}");
    return 2;
}
return new Session(options).Run();
