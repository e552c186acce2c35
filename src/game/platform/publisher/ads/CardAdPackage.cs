/*
 * Stands in for an ad network with AdvertCard. Start and LoadRewardVideo answer before they
 * return, so callers must have their callbacks ready beforehand.
 */
namespace Dragonship.Platform;

/// <summary>The videos of a computer: the game's own cards, which are always there and earn nothing.</summary>
public sealed class CardAdPackage : IAdPackage
{
    public void Init(AdPackageConfig config) { }
    public void Start(Action<bool, string> receiver) => receiver(true, "");
    public void LoadRewardVideo(AdRequest request, IAdListener listener) => listener.OnLoaded(new Card(request.Slot));

    sealed record Card(string SlotId) : IRewardVideo
    {
        public string Ecpm => "0";

        public void Show(IAdListener listener)
        {
            // Show returning false means no card appeared, which is told as a video error.
            if (AdvertCard.Show(Tell)) listener.OnShown();
            else listener.OnVideoError();

            void Tell(AdCloseType end, double revenue)
            {
                // The card's revenue is dropped; the listener gets no price here and reads "0"
                // from Ecpm.
                if (end == AdCloseType.FINISHED) listener.OnRewardArrived(isValid: true, null);
                else listener.OnClosed();
            }
        }

        public void Dispose() { }
    }
}
