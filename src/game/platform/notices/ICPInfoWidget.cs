namespace Dragonship.Platform;

/// <summary>The line that says under which number the game is filed, and by whom.</summary>
public sealed class ICPInfoWidget : Component
{
    Text mICPNumber;

    protected override void OnCreate()
    {
        var settings = GameSettings.Instance;
        Object.SetActive(settings.ICPShow);
        mICPNumber.Value = $"备案号:{settings.ICPNumber} 备案主体:{settings.ICPCompany}";
    }

    [ButtonCall]
    public void OnClick() => GameFunction.OpenUrl(PublisherSettings.Instance.FilingUrl);
}
