namespace Dragonship.Sea;

/// <summary>A desk for designers: numbers typed into the cells become a formation's text.</summary>
public sealed class FormationScene : Component
{
    BattlePositionGroupComponent mBattlePositionGroupComponent;
    InputField mInputField;

    [ButtonCall]
    public void OnClick(string name)
    {
        if (name == "Reset") mBattlePositionGroupComponent.ResetAllEditText();
        else if (name == "Create") mInputField.Value = mBattlePositionGroupComponent.GetFormationMsg();
    }
}
