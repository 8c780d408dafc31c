using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.GameCompany;

/// <summary>Asks before the running contract is cancelled, and says what the fine is and whether the company survives it.</summary>
static class CancelContractDialog
{
    public static Sheet Create(GameStage game, Action cancelled)
    {
        var rules = game.DataManager;
        var fine = game.PlayerData.gameCompanyBase.CurrentContract.fine;
        var keep = new Button(game.Text(SharedTxt.KeepIt)) { Kind = ButtonKind.Secondary };
        var cancel = new Button(game.StudioText(GameCommonTxt.Cancel))
        {
            Name = "contract.cancel.confirm",
            Kind = ButtonKind.Danger,
            Price = WalletView.FormatMoney(game, fine),
            Pressed = () =>
            {
                rules.GameContracts.Cancel();
                cancelled();
            },
        };
        var warning = rules.StudioAccount.CanPay(fine) ? "" : game.Text(Txt.FineClosesCompany);
        return new ConfirmDialog("contract", Theme.Bad, game.StudioText(GameCommonTxt.Question), warning, keep, cancel);
    }

    internal static class Txt
    {
        public const int FineClosesCompany = 765129;
    }

    static class GameCommonTxt
    {
        public const int Cancel = 43071;
        public const int Question = 50032;
    }
}
