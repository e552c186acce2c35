namespace Dragonship.Framework;

/// <summary>A text that glides to a new whole number, the faster the further it has to go.</summary>
public sealed class NumberComponent : Component
{
    public float mSpeed = 1;

    Text? mText;
    int _number;
    float mCurNumber, mCurSpeed, mTime;

    public int mNumber
    {
        get => _number;
        set
        {
            _number = value;
            mCurSpeed = 0;
            UpdateSpeed();
        }
    }

    /// <summary>Works out anew how long the way takes, after <see cref="mSpeed"/> changed.</summary>
    public void UpdateSpeed() => mTime = Math.Max(Math.Abs(_number - mCurNumber) / 1000 / mSpeed, 0.0001f);

    public void ForceSetNumber(int value)
    {
        _number = value;
        mCurNumber = value;
        Show();
    }

    protected override void OnCreate() => mText = GetComponent<Text>();

    protected override void OnFrame(float time)
    {
        if (mCurNumber == _number) return;
        var next = Spring.Draw(mCurNumber, _number, ref mCurSpeed, mTime, time);
        mCurNumber = Math.Abs(next - _number) < 0.1f || next > _number != mCurNumber > _number ? _number : next;
        Show();
    }

    void Show()
    {
        if (mText != null) mText.Value = ((int)mCurNumber).ToString();
    }
}
