using System.Diagnostics;
using System.Numerics;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Vector2 = System.Numerics.Vector2;

namespace Dragonship.Engine;

/// <summary>
/// Shows the game in a window. The world makes sixty steps a second whatever the display does; after a hitch it does not hurry to catch up.
/// </summary>
public sealed class WindowHost : Game
{
    const float LongestHitch = 0.1f;
    const int StepsInHurry = 120;
    const int WaitingTurn = 20; // milliseconds, so that a game that waits leaves the machine to others
    const float NarrowestShape = Screen.LeastHeight / Screen.Width, TallestShape = Screen.MostHeight / Screen.Width;

    // A display of nearly sixty pictures a second gets exactly one step for each, or the beat between the two would show.
    const float Tolerance = 0.0015f;

    readonly GraphicsDeviceManager graphics;
    readonly ScenePainter scenePainter = new();
    readonly Queue<string> shots = [];
    readonly Sides sides = new();
    BatchPainter? painter;
    float backlog;
    bool hasBegun;

    static WindowHost()
    {
        NativeHeap.ReturnLargeBlocks();
        TypingWatch.Prepare();
        WindowFace.Name(AppDomain.CurrentDomain.FriendlyName);
    }

    /// <summary>Opens the window, which shows when the game plays. Without a size it is as high as its screen comfortably holds.</summary>
    public WindowHost(string title, int width = 0, int height = 0)
    {
        graphics = new(this) { SynchronizeWithVerticalRetrace = true };
        ((IGraphicsDeviceManager)graphics).CreateDevice();
        if (height == 0)
        {
            // Only now has the window its place, and the system may have more than one screen.
            height = GraphicsAdapter.DefaultAdapter.CurrentDisplayMode.Height * 9 / 10;
            width = (int)(height / NarrowestShape);
        }
        (graphics.PreferredBackBufferWidth, graphics.PreferredBackBufferHeight) = (width, height);
        graphics.ApplyChanges();
        IsFixedTimeStep = false;
        IsMouseVisible = true;
        InactiveSleepTime = TimeSpan.Zero;
        Window.Title = title;
        Window.AllowUserResizing = true;
        Hands.Begin(Window);
        var pixel = new Microsoft.Xna.Framework.Color[1];
        Costs = new() { WaitForCard = () => GraphicsDevice.GetBackBufferData(new Rectangle(0, 0, 1, 1), pixel, 0, 1) };
    }

    /// <summary>Called before each step of the world; false ends the program.</summary>
    public Func<bool> BeforeFrame { get; set; } = static () => true;

    /// <summary>Whether what goes on now would be lost without the player; then it waits while the window is minimised.</summary>
    public Func<bool> NeedsPlayer { get; set; } = static () => false;

    /// <summary>One step for each picture, however fast: for scripts, which then show the same everywhere.</summary>
    public bool InStep { get; set; }

    /// <summary>For scripts that nobody watches: shows a picture only now and then, and whenever one is to be taken.</summary>
    public bool Hurries { get; set; }

    /// <summary>The path of the picture beside the game, where the window is too wide or too high for it.</summary>
    public string? SidePicture { get => sides.Picture; set => sides.Picture = value; }

    /// <summary>The path of the picture by which the desktop shows the window.</summary>
    public string? Icon { get; init; }

    /// <summary>Whether there is no screen for any window; pictures can be taken all the same.</summary>
    public static bool IsUnseen => WindowFace.IsUnseen;

    /// <summary>What the last frames cost.</summary>
    public FrameCosts Costs { get; }

    /// <summary>Writes the next picture to a PNG file.</summary>
    public void TakeShot(string file) => shots.Enqueue(file);

    /// <summary>Draws the sprites of the present picture again and again: our time divided by that of the library's own batch.</summary>
    public double CompareWithBareBatch(int rounds)
    {
        painter!.Record = [];
        Draw(new());
        var quads = painter.Record;
        painter.Record = null;
        return new BatchComparison(GraphicsDevice, painter).Run(quads, rounds);
    }

    /// <summary>Runs until the player closes the window, somebody quits or <see cref="BeforeFrame"/> answers false; returns the exit code.</summary>
    public int Play()
    {
        using var endings = new Endings();
        try
        {
            Run();
        }
        catch (Exception e)
        {
            Log.Error("The game stops", e);
            AppEvents.Quit(1);
        }
        AppEvents.RaiseQuitting();
        return AppEvents.ExitCode;
    }

    protected override void LoadContent()
    {
        painter = new(GraphicsDevice);
        GraphicsDevice.Present(); // an empty picture, since the first still has the size that the system gives to any window
        Sounds.Use(new());
        if (Icon != null && Assets.LoadSprite(Icon, this) is { } icon) WindowFace.SetIcon(Window.Handle, icon);
    }

    protected override void UnloadContent()
    {
        Sounds.Use(null);
        painter?.Dispose();
    }

    protected override void OnActivated(object sender, EventArgs args) => AppEvents.RaiseFocus(true);

    protected override void OnDeactivated(object sender, EventArgs args)
    {
        Hands.LetGo();
        AppEvents.RaiseFocus(false);
    }

    protected override void Update(GameTime time)
    {
        var isWaiting = !InStep && !AppEvents.IsQuitting && WindowFace.IsOutOfSight(Window.Handle) && NeedsPlayer();
        Sounds.Device?.Update((float)time.ElapsedGameTime.TotalSeconds, isWaiting); // turns without a step count too
        var steps = Hurries ? StepsInHurry : InStep ? 1 : CountSteps((float)time.ElapsedGameTime.TotalSeconds);
        if (steps == 0 || isWaiting)
        {
            SuppressDraw();
            Thread.Sleep(isWaiting ? WaitingTurn : 1);
            return;
        }
        if (!InStep && !PictureRate.IsDue(steps)) SuppressDraw();
        var (corner, size) = Place();
        Screen.SetHeight(Screen.Width * size.Y / size.X);
        Hands.Follow(corner, size.X / Screen.Width, new(Window.ClientBounds.Width, Window.ClientBounds.Height));
        Costs.BeginStep();
        for (; steps > 0 && shots.Count == 0 && !AppEvents.IsQuitting; steps--)
        {
            if (!BeforeFrame()) AppEvents.Quit();
            else World.Step();
        }
        Costs.EndStep();
        if (AppEvents.IsQuitting) Exit();
        else if (!InStep && WindowFace.IsOutOfSight(Window.Handle)) SuppressDraw();
    }

    protected override void Draw(GameTime time)
    {
        Costs.BeginDraw();
        PictureRate.Drawn++;
        var (width, height) = (GraphicsDevice.PresentationParameters.BackBufferWidth, GraphicsDevice.PresentationParameters.BackBufferHeight);
        var (corner, size) = Place();
        var background = Camera.Main?.Background ?? Color.Black;
        GraphicsDevice.Clear(new Microsoft.Xna.Framework.Color(background.R, background.G, background.B));
        // What goes to a file must be complete, and so must the first picture: it stays while the game gets ready behind it.
        painter!.IsPatient = shots.Count > 0 || !hasBegun;
        hasBegun |= Scenes.Current.Length > 0;
        painter.BeginFrame(width, height);
        scenePainter.Paint(painter, corner, size);
        sides.Paint(painter, corner, size, new(width, height));
        painter.EndFrame();
        Costs.EndDraw(painter.DrawCalls, painter.Quads);
        while (shots.TryDequeue(out var file)) Screenshot.Write(GraphicsDevice, file);
    }

    int CountSteps(float elapsed)
    {
        if (MathF.Abs(elapsed - World.FrameTime) < Tolerance) elapsed = World.FrameTime;
        backlog += MathF.Min(elapsed, LongestHitch);
        var steps = (int)(backlog / World.FrameTime + 0.001f);
        backlog = MathF.Max(0, backlog - steps * World.FrameTime);
        return steps;
    }

    /// <summary>The part of the window that the game fills: its lower left corner and size in pixels.</summary>
    (Vector2 Corner, Vector2 Size) Place()
    {
        var window = new Vector2(GraphicsDevice.PresentationParameters.BackBufferWidth, GraphicsDevice.PresentationParameters.BackBufferHeight);
        var shape = Math.Clamp(window.Y / window.X, NarrowestShape, TallestShape);
        var size = new Vector2(MathF.Round(Math.Min(window.X, window.Y / shape)), 0);
        size.Y = MathF.Round(Math.Min(window.Y, size.X * shape));
        var free = window - size;
        return (new(MathF.Floor(free.X / 2), MathF.Floor(free.Y / 2)), size);
    }
}
