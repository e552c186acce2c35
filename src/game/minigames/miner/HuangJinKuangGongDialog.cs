/*
 * Runs the round of the gold miner: it counts the tries, answers the buttons and pays for the
 * catch. The shoot button starts the hook in KuangGongHangerCtrl; when the claws touch something,
 * BulletCtrl asks HitSundries, which notes the catch and turns the hook back. Once the line is in,
 * the hook calls ReceiveSundries, which clears the claws, takes off a try and opens the reward.
 * Between those two calls mHitSundriesWidget holds the catch.
 */
using System.Globalization;

namespace Dragonship.MiniGames;

/// <summary>The gold miner: a hook swings below the ship, and the player lets it go at the right moment.</summary>
public sealed partial class HuangJinKuangGongDialog : StopDialog
{
    const float WaveSpeed = 0.3f; // units a frame
    const string CatchSound = "Sound/HitMetal.mp3", PullSound = "Sound/Splash.mp3";

    BulletCtrl mBulletCtrl;
    KuangGongHangerCtrl mHangerCtrl;
    Text mHangerCount;
    Image[] mWaveImages;

    /// <summary>The few words before the first shot, the shooting button, and the way out when there is nothing left to shoot.</summary>
    SceneObject mReadyRoot, mShootObj, mLeaveObj;

    long mMaxHungerCountValue, mHungerCountValue;
    KuangGongWidget? mHitSundriesWidget;

    public override bool IsGame => true;

    protected override void OnStart()
    {
        mReadyRoot.SetActive(true);
        // Taken once, while the first root still holds all places; Refresh later spreads them over
        // the levels, so this must come before it.
        mSundruesParents = [.. mSundriesParentRoots[0].Children];
        mHungerCountValue = mMaxHungerCountValue = StaticDataInterface.Configs.GetIntDataById("HuangJinKuangGongCount");
        RefreshHanger();
        StartScheduler(MoveWaves, 0, -1);
        Refresh();
        if (GameSettings.Instance.GM_TOOL_ENBALE) Templates.Create("Dialog/HuangJinKuangGong/DebugButtons.prefab", Object);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (name)
        {
            case "startGame": mReadyRoot.SetActive(false); break;
            // The cases with a condition must stand before the plain ones of the same name, which
            // would otherwise catch the click.
            case "shoot" when mHungerCountValue <= 0: DialogManager.Instance.AddTipDialog("打捞次数不足"); break;
            // Does nothing while the hook is still out, so a second click cannot start a second
            // shot.
            case "shoot": mHangerCtrl.StartShoot(); break;
            case "refresh": Refresh(); break;
            case "close" when mHungerCountValue <= 0: GoOn(); break;
            case "close": DialogManager.Instance.AddPopDialog("还有次数没用完，确定要退出？", GoOn, () => { }); break;
        }
    }

    [ButtonCall]
    public void GMButtonClick(string name)
    {
        if (!GameSettings.Instance.GM_TOOL_ENBALE || name != "addHanger") return;
        // Fills the tries up to the full number, however many are left.
        mHungerCountValue = mMaxHungerCountValue;
        DialogManager.Instance.AddTipDialog("GM 获得一个钩子");
        RefreshHanger();
    }

    void RefreshHanger()
    {
        mHangerCount.Value = mHungerCountValue.ToString(CultureInfo.InvariantCulture);
        mShootObj.SetActive(mHungerCountValue > 0);
        mLeaveObj.SetActive(mHungerCountValue <= 0);
    }

    public void SetBulletIsEnable(bool isEnabled) => mBulletCtrl.SetBulletIsEnable(isEnabled);

    /// <summary>The claws touch something. While the hook swings, a fish that swims into it goes free.</summary>
    public bool HitSundries(KuangGongWidget item)
    {
        // On false, BulletCtrl leaves the thing where it is and the claws stay ready.
        if (mHangerCtrl.mHangerSatus != HangerStatus.Shoot) return false;
        mHitSundriesWidget = item;
        mHangerCtrl.HitObject(item);
        AudioManager.Instance.PlaySound(CatchSound);
        return true;
    }

    /// <summary>The hook is back at the ship. Only a catch costs a try.</summary>
    public void ReceiveSundries()
    {
        mBulletCtrl.ClearCatchObj();
        // The claws switched themselves off at the catch, and the hook kept them off on its way
        // in; without this the next shot would catch nothing.
        mBulletCtrl.SetBulletIsEnable(true);
        // Null after a shot that hit nothing, which is therefore free. ClearCatchObj has already
        // destroyed the widget, but this tests only the reference, and SundriesInfo can still be
        // read from it.
        if (mHitSundriesWidget is not { } item) return;
        mHitSundriesWidget = null;
        mHungerCountValue--;
        RefreshHanger();
        AudioManager.Instance.PlaySound(PullSound);
        mHangerCount.Object.LocalScale = new(1.6f);
        mHangerCount.Object.TweenScale(1, 0.3f).With(Ease.OutBack);
        var found = item.SundriesInfo;
        if (StaticDataInterface.HuangJinKuangGongeSundries.GetDataByID(found.ID) is not { } row) return;
        // A box is paid through ApiHelper, and its reward opens only if the answer is Done;
        // everything else is paid at once from its row.
        if (found.type == SalvageType.Box) ApiHelper.ReceiveSmallGameCollections((int)CollectType.Qizhen, Utils.IntParseByString(found.ID), (code, goods) =>
        {
            if (code == ApiHelper.Done) GameFunction.OpenRewardDialog(goods);
        });
        else GameFunction.OpenRewardDialog(ApiHelper.UpdateGoods(row.RewardTypes, row.RewardIDs, row.RewardCounts, 1, PropChannelType.ReceiveSundries, ShowRewardEffectType.None));
    }

    void MoveWaves()
    {
        foreach (var wave in mWaveImages) wave.Rect.AnchoredPosition -= new System.Numerics.Vector2(WaveSpeed, 0);
        for (var i = 0; i < 2; i++)
        {
            var (wave, other) = (mWaveImages[i].Rect, mWaveImages[1 - i].Rect);
            // A picture that has left on the left side joins on behind the other, which needs two
            // pictures of equal width. With width 1000, one at -1000.2 and the other at -0.2, the
            // first goes to 999.8.
            if (wave.AnchoredPosition.X < -wave.Width) wave.AnchoredPosition = wave.AnchoredPosition with { X = other.AnchoredPosition.X + wave.Width };
        }
    }
}
