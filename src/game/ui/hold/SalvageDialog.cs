namespace Dragonship.UI.Hold;

/// <summary>The hold: on one page what was fished out and waits for the harbour, on the other what was loaded to be sold.</summary>
public sealed class SalvageDialog : BaseDialog
{
    const string Buttons = "Common/ImageBest/btn_tongyong_anniu", Titles = "Dialog/SalvageDialog/Image/txt_dalao_";

    /// <summary>How much of the fifth row peeps out, where there is one.</summary>
    const float Peep = 108;

    HoldList mList;
    SceneObject mPanel, salvage, cargo;
    Image salvageImg, cargoImg, salvageImgText, cargoImgText;

    bool isCargo, isLong = true;

    protected override void OnStart()
    {
        ShowPage();
        ShowSalvage();
    }

    // The hook fills the hold and a harbour empties it, and a stop of the voyage may have bought or sold some cargo.
    protected override void LookAgain(bool isNewDay)
    {
        ShowSalvage();
        if (isCargo) cargo.GetComponent<CargoDialog>()!.Show();
    }

    // A thing thrown away moves all behind it, so the whole list is shown anew.
    void ShowSalvage()
    {
        if (!this.IsAlive()) return;
        FitPanel();
        mList.Show(UserModel.Instance.mSalvageGoodsIDs.ConvertAll(id => new GoodsInfo(GoodsType.Salvage, id, 1)), isCargo: false, ShowSalvage);
    }

    void ShowPage()
    {
        salvage.SetActive(!isCargo);
        cargo.SetActive(isCargo);
        FitPanel();
        EngineHelper.UpdateSprite($"{Buttons}{(isCargo ? 4 : 3)}.png", salvageImg, isSetNativeSize: false);
        EngineHelper.UpdateSprite($"{Buttons}{(isCargo ? 3 : 4)}.png", cargoImg, isSetNativeSize: false);
        EngineHelper.UpdateSprite($"{Titles}dalaowu{(isCargo ? "2" : "")}.png", salvageImgText);
        EngineHelper.UpdateSprite($"{Titles}huowu{(isCargo ? "" : "2")}.png", cargoImgText);
    }

    // Only the lower edge moves, so that the tabs stay under the finger.
    void FitPanel()
    {
        if (isLong == HoldList.IsLong(isCargo ? CargoDialog.cargoList.Count : UserModel.Instance.mSalvageGoodsIDs.Count)) return;
        isLong = !isLong;
        var (panel, more) = (mPanel.Rect!, isLong ? Peep : -Peep);
        panel.Height += more;
        panel.AnchoredPosition -= new System.Numerics.Vector2(0, more / 2);
    }

    [ButtonCall]
    public void ClcikItems(string name)
    {
        if (name is not ("Salvage" or "Cargo")) return;
        isCargo = name == "Cargo";
        ShowPage();
    }

    [ButtonCall]
    public void Close()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }
}
