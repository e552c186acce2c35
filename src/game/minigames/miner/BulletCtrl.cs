using System.Numerics;

namespace Dragonship.MiniGames;

/// <summary>The claws: whatever they touch first on their way down comes along.</summary>
public sealed class BulletCtrl : Component, IOverlapHandler
{
    const float GrabTime = 0.12f;

    HuangJinKuangGongDialog mSalvageDialog;

    /// <summary>Where the catch hangs.</summary>
    SceneObject mCatchPlace;
    Figure mClaws;
    bool mIsEnable = true;

    public void SetBulletIsEnable(bool isEnabled) => mIsEnable = isEnabled;

    /// <summary>What the claws touched while they swung is met anew when they are switched on for a shot.</summary>
    public void SetTouching(bool isOn) => GetComponent<Shape>()!.Enabled = isOn;

    protected override void OnStart() => SetTouching(false);

    public void OnOverlapEnter(Shape own, Shape other)
    {
        if (!mIsEnable || other.GetComponent<KuangGongWidget>() is not { mIsHited: false } item || !mSalvageDialog.HitSundries(item)) return;
        mIsEnable = false; // two things touched at once would both be hooked, and only one paid
        item.Hited();
        item.Object.SetParent(mCatchPlace);
        item.Object.TweenLocalMove(Vector3.Zero, GrabTime);
        mClaws.Play("grab");
    }

    public void ClearCatchObj()
    {
        foreach (var item in mCatchPlace.Children) item.Destroy();
        mClaws.Play("idle");
    }
}
