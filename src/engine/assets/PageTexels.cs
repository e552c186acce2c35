using System.IO.MemoryMappedFiles;

namespace Dragonship.Engine;

/// <summary>The texels of a page. They lie outside the managed heap, so that the system has the memory back as soon as they are dropped.</summary>
public sealed unsafe class PageTexels : IDisposable
{
    readonly MemoryMappedViewAccessor view;
    readonly int length;

    public PageTexels(int length)
    {
        using var map = MemoryMappedFile.CreateNew(null, length);
        (view, this.length) = (map.CreateViewAccessor(), length);
    }

    public Span<byte> Bytes => new((void*)view.SafeMemoryMappedViewHandle.DangerousGetHandle(), length);

    /// <summary>Works on the texels on another thread; they stay until that is done.</summary>
    public Task<T> UseAside<T>(Func<T> work)
    {
        var isHeld = false;
        view.SafeMemoryMappedViewHandle.DangerousAddRef(ref isHeld);
        var task = Task.Run(work);
        task.ContinueWith(_ => view.SafeMemoryMappedViewHandle.DangerousRelease());
        return task;
    }

    public void Dispose() => view.SafeMemoryMappedViewHandle.Dispose();
}
