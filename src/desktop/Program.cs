global using Dragonship.Engine;
using Dragonship.Desktop;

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
