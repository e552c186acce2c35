/*
 * Moves the hook through its states, one step a frame. In None it swings; StartShoot sends it to
 * Shoot, where the line grows until it is at full length or HitObject sets Hit; both lead through
 * TurnBack to Back, where ReelIn shortens the line. When the line is in, the hook is free again
 * and the dialog settles the catch.
 */
using System.Numerics;

namespace Dragonship.MiniGames;

/// <summary>The hook on its line. All speeds count frames, of which the game has sixty a second.</summary>
public sealed class KuangGongHangerCtrl : CustomBehaviour
{
    const float mAngeMax = 40, mShootSpeed = 10, mShootMaxLength = 1300, mShootMinLength = 100;
    const float BubbleInterval = 0.01f, BubbleTime = 0.5f, BubbleRise = 20, BubbleScatter = 20;
    const string ShootSound = "Sound/SalvageGun.mp3";

    Image mLine;
    HuangJinKuangGongDialog mSalvageDialog;
    Figure mShipSkeleton;
    SceneObject mBubbleWidget, mBulletObject;

    float mAngle, mAngeAddValue = 0.5f;

    public HangerStatus mHangerSatus { get; private set; }

    BulletCtrl Claws => mBulletObject.GetComponent<BulletCtrl>()!;

    protected override void OnStart() => StartScheduler(AddBubble, BubbleInterval, -1);

    public void StartShoot()
    {
        // Only a swinging hook can be shot; the angle then stays as it is until the line is back.
        if (mHangerSatus != HangerStatus.None) return;
        mHangerSatus = HangerStatus.Shoot;
        Claws.SetTouching(true);
        mShipSkeleton.Play("fangxian", loop: true);
        AudioManager.Instance.PlaySound(ShootSound);
    }

    public void HitEvent() => mHangerSatus = HangerStatus.Hit;

    /// <summary>The hook turns back, whatever it has hit.</summary>
    public void HitObject(KuangGongWidget item) => HitEvent();

    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        switch (mHangerSatus)
        {
            case HangerStatus.None: Swing(); break;
            case HangerStatus.Shoot:
                // From 100 to 1300 at 10 a frame takes 120 frames, about two seconds.
                mLine.Rect.Height = MathF.Min(mLine.Rect.Height + mShootSpeed, mShootMaxLength);
                if (mLine.Rect.Height >= mShootMaxLength) TurnBack();
                break;
            // Hit lasts only until the next frame here, so the claws' shape is switched off then
            // and not in the middle of the overlap call.
            case HangerStatus.Hit: TurnBack(); break;
            case HangerStatus.Back: ReelIn(); break;
        }
    }

    void Swing()
    {
        mAngle += mAngeAddValue;
        Object.LocalRotation = mAngle;
        // Takes its sign from the angle, so the step always points back to the middle: at 40 it
        // becomes -0.5, at -40 it becomes 0.5. One sweep from side to side takes 160 frames.
        if (MathF.Abs(mAngle) >= mAngeMax) mAngeAddValue = -MathF.CopySign(mAngeAddValue, mAngle);
    }

    void TurnBack()
    {
        mHangerSatus = HangerStatus.Back;
        Claws.SetTouching(false);
        mShipSkeleton.Play("shouxian", loop: true);
    }

    void ReelIn()
    {
        mLine.Rect.Height = MathF.Max(mLine.Rect.Height - mShootSpeed, mShootMinLength);
        // Repeated each frame on the way in, and undone by ReceiveSundries below, which must
        // therefore come later.
        mSalvageDialog.SetBulletIsEnable(false);
        if (mLine.Rect.Height > mShootMinLength) return;
        mHangerSatus = HangerStatus.None;
        mSalvageDialog.ReceiveSundries();
        mShipSkeleton.Play("idle", loop: true);
    }

    void AddBubble()
    {
        if (mHangerSatus != HangerStatus.Shoot) return;
        // Hung beside the hook and not on it, so that a bubble rises on its own while the hook
        // moves on.
        var bubble = mBubbleWidget.Instantiate(Object.Parent);
        bubble.SetActive(true);
        bubble.LocalScale = new(RandomHelper.RandomRange(0.3f, 0.6f));
        bubble.Position = mBulletObject.Position + new Vector3(RandomHelper.RandomRange(-BubbleScatter, BubbleScatter), RandomHelper.RandomRange(-BubbleScatter, BubbleScatter), 0);
        bubble.TweenScale(RandomHelper.RandomRange(0.6f, 0.8f), BubbleTime);
        bubble.TweenMoveBy(new(0, BubbleRise, 0), BubbleTime).OnEnd(bubble.Destroy);
    }
}
