using System.Runtime.InteropServices;

namespace Dragonship.Desktop;

/// <summary>Windows gives a program with a window no place to write to, unless it joins the terminal from which it was started.</summary>
static class Terminal
{
    const int Output = -11, Errors = -12, Parent = -1;
    const int File = 1, Pipe = 3;

    public static void Join()
    {
        // Joining would take back what somebody has sent into a file.
        if (OperatingSystem.IsWindows() && !IsRedirected(Output) && !IsRedirected(Errors)) AttachConsole(Parent);
    }

    static bool IsRedirected(int stream) => GetFileType(GetStdHandle(stream)) is File or Pipe;

    [DllImport("kernel32")] static extern nint GetStdHandle(int stream);
    [DllImport("kernel32")] static extern int GetFileType(nint handle);
    [DllImport("kernel32")] static extern int AttachConsole(int process);
}
