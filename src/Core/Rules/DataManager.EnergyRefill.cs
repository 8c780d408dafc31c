namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    /// <summary>Asks a tired role whether it wants its energy back for a diamond.</summary>
    public void EnergyLogic(string str) => shell.ShowTipsAddEvent(str, EnergyCostDiamond);

    /// <summary>Fills the energy for a diamond, or offers a way to one.</summary>
    public void EnergyCostDiamond()
    {
        if (PlayerData.Diamonds < 1)
        {
            shell.ShowTipsAddEvent(GetCommonContentById(14196), videoLogic);
            return;
        }
        changeDiamonds(-1);
        ChangePlayerPro(0, 0, energy: 9999);
        shell.hideTips();
    }

    /// <summary>Shows a rewarded video that pays ten diamonds.</summary>
    public void videoLogic()
    {
        shell.hideTips();
        shell.LoadRewardAd("AD_Diamond10", 17, () => changeDiamonds(10));
    }
}
