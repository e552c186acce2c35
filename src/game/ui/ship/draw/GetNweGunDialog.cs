/*
 * Fills itself once, on start, from the gun type whose id the opener passes as "Id", and hands
 * control back through CloseAndCallBack when the player closes it.
 */
namespace Dragonship.UI.Ship;

/// <summary>The first plan of a gun is worth a moment of its own.</summary>
public sealed class GetNweGunDialog : BaseDialog
{
    Image m_GunIcon, m_GunQuality, mQualityLight;
    Text m_GunName, mGunWords;

    string? m_GunId => GetParameter<string>("Id");

    public override bool IsCelebration => true;

    protected override void OnStart()
    {
        // The message and the fanfare go out before the gun is looked up, so they happen for an
        // unknown id too; only the texts and pictures are then left as they were.
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_CLICK_NEW_GUN);
        AudioManager.Instance.PlaySound("Sound/Victory.mp3");
        if (StaticDataInterface.GunType.GetGunTypeData(m_GunId) is not { } gun) return;
        m_GunName.Value = gun.Name;
        mGunWords.Value = gun.Describes;
        Icons.Show("GunIcons/" + gun.Icon, m_GunIcon);
        GunPictures.ShowQuality(gun.Quality, m_GunQuality);
        GunPictures.ShowGlow(gun, mQualityLight);
    }

    [ButtonCall]
    public void Close()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        CloseAndCallBack();
    }
}
