namespace Dragonship.UI.Hold;

/// <summary>A thing from the salvage hold, which turns into what was in it.</summary>
public sealed class VoyageItem : Component
{
    GoodsItem mGoodsItem;
    Figure mVoyageSk;

    public void Show(GoodsInfo goods) => mGoodsItem.Init(goods, true);

    public void Reveal(GoodsInfo goods)
    {
        mVoyageSk.Object.SetActive(true);
        mVoyageSk.Play("animation", loop: false);
        mVoyageSk.OnceCompleted(() => mVoyageSk.Object.SetActive(false));
        Show(goods);
    }
}
