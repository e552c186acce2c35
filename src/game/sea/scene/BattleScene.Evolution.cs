/*
 * Plays the growth of the ship as a row of numbered states, driven by UpdateEvolutionShow once
 * StartEvolutionShow has reset state and timer. Each state waits its time, acts once and hands
 * over to the next; the last one clears the flag that IsEvolving reports.
 */
namespace Dragonship.Sea;

// The ship grows: the screen clears, the eye steps back, light, and a grander ship stands there.
public partial class BattleScene
{
    const float StepBack = 2, Breath = 0.5f, GrowTime = 2.6f;

    bool mIsChangeShipMod;
    int mChangeShipModeState;
    float mChangeShipModTimer;

    public bool IsEvolving => mIsChangeShipMod;

    void StartEvolutionShow()
    {
        mIsChangeShipMod = true;
        mChangeShipModeState = 0;
        mChangeShipModTimer = 0;
    }

    void UpdateEvolutionShow(float time)
    {
        if (!mIsChangeShipMod) return;
        mChangeShipModTimer += time;
        // The wait comes before the action of its state: none for 0, 2.6 seconds for 3, so that
        // the light plays before RefreshShip, and 0.5 for the others, about 4.6 in all.
        if (mChangeShipModTimer < mChangeShipModeState switch { 0 => 0, 3 => GrowTime, _ => Breath }) return;
        mChangeShipModTimer = 0;
        switch (mChangeShipModeState++)
        {
            case 0:
                MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_HIDE_MAIN_DIALOG);
                break;
            case 1:
                ChangeCameraScaleSize((Stage?.Camera ?? mDefaultCameraOrthographicSize) + StepBack);
                break;
            case 2:
                CreateEffectUnit("DaShengJi", default, 0, 1);
                break;
            case 3:
                RefreshShip();
                break;
            case 4:
                LookAtVoyage();
                break;
            case 5:
                mIsChangeShipMod = false;
                MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_SHOW_MAIN_DIALOG);
                break;
        }
    }
}
