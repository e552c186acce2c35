/*
 * Steps through the sprites of a named AnimationInfo and hands each frame to the subclass's Draw.
 * Play finds the row and shows its first frame, OnFrame advances by elapsed time, and Stop empties
 * curSprites, which also serves as the playing flag. OnPlaying tells subclasses of starts and
 * stops.
 */
namespace Dragonship.Framework;

/// <summary>Plays rows of frames on its object.</summary>
public abstract class FramePlayer : Component
{
    public AnimationInfo[] animations = [];

    /// <summary>Starts by itself; empty = none.</summary>
    public string defaultName = "";
    public bool loop = true;

    /// <summary>Destroys the object when the animation is over.</summary>
    public bool autoDestroy;
    public float intervalTime = 0.1f;
    public float timeSclae = 1;

    IReadOnlyList<Sprite> curSprites = [];
    float curTime;
    int curIndex;

    static FramePlayer() => ContentValues.Add<AnimationInfo>(AnimationInfo.Read);

    public bool IsPlaying() => curSprites.Count > 0;

    public void Play(string animationName, bool isLoop)
    {
        if (GetAnimation(animationName) is not { } found)
        {
            Log.Error($"{this}: animation not find \"{animationName}\"");
            return;
        }
        OnPlaying(true);
        loop = isLoop;
        curSprites = found.sprites;
        PlayFrame(0);
    }

    public void Stop()
    {
        curSprites = [];
        OnPlaying(false);
        if (autoDestroy) Object.Destroy();
    }

    /// <summary>Ends on a frame of what played.</summary>
    public void StopAndSetFrame(int index)
    {
        // Drawn before Stop, which empties the list that the index refers to.
        PlayFrame(index);
        Stop();
    }

    protected override void OnCreate()
    {
        if (defaultName == "") return;
        if (GetAnimation(defaultName) == null) Log.Warning("FrameAnimationComponent dault animtion not find");
        else Play(defaultName, loop);
    }

    protected abstract void Draw(Sprite frame);
    protected virtual void OnPlaying(bool isPlaying) { }

    protected override void OnFrame(float time)
    {
        // A single picture has no steps, so it stays playing until Stop is called, even without
        // loop.
        if (curSprites.Count < 2 || intervalTime / timeSclae <= 0) return;
        curTime += time;
        // Several steps may fall into one call: interval 0.1 at scale 2 makes 0.05, so 0.12 from
        // zero advances twice and leaves 0.02 over.
        for (var length = intervalTime / timeSclae; curTime >= length && IsPlaying(); curTime -= length)
        {
            var isOver = curIndex == curSprites.Count - 1;
            PlayFrame(isOver ? 0 : curIndex + 1);
            // A run without loop has already returned to frame 0 here, so it ends on its first
            // picture.
            if (isOver && !loop) Stop();
        }
    }

    AnimationInfo? GetAnimation(string name) => Array.Find(animations, row => row.name == name);

    void PlayFrame(int index)
    {
        if (index >= curSprites.Count)
        {
            if (curSprites.Count > 0) Log.Warning("帧数超过最大帧数");
            return;
        }
        curIndex = index;
        Draw(curSprites[index]);
    }
}
