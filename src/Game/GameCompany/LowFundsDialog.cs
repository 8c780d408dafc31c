using LanternStreet.Game.Companies.Tasks;

namespace LanternStreet.Game.GameCompany;

/// <summary>Says that the company cannot pay for anything new, and lets the player close it or wait for sales.</summary>
static class LowFundsDialog
{
    /// <summary>Opens the dialog if the funds are too low for new work. Returns false, and does nothing, if they are not.</summary>
    public static bool ShowIfNeeded(GameStage game)
    {
        if (!game.DataManager.Studio.LacksWorkingFunds) return false;
        var question = string.Format(
            game.Text(Txt.WaitOrClose), StudioRules.MinWorkingFunds, Math.Max(game.DataManager.CompanyAccount.Funds, 0));
        new ConfirmDialog(
            "warn", Theme.Bad, game.Text(Txt.NoMoney), question,
        [
            new Button(game.Text(Txt.Wait)) { Kind = ButtonKind.Secondary },
            new Button(game.Text(Txt.CloseCompany))
            {
                Name = "studio.close",
                Kind = ButtonKind.Danger,
                Pressed = game.DataManager.Studio.CloseForLackOfFunds,
            },
            .. CompanyTaskPanel.ClaimButtons(game),
        ]).Open(game);
        return true;
    }

    static class Txt
    {
        public const int NoMoney = 15256;
        public const int WaitOrClose = 766160;
        public const int CloseCompany = 766161;
        public const int Wait = 766162;
    }
}
