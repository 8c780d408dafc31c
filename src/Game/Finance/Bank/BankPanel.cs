using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Finance.Bank;

/// <summary>The bank's sheet: savings on the left, loans on the right.</summary>
public sealed class BankPanel : VenuePanel
{
    const float SavingsWidth = 440;

    readonly SavingsPage savingsPage;
    readonly LoanPage loanPage;
    readonly Row pages;

    public BankPanel(GameStage game) : base(game, PlaceId.Bank, ContactId.Banker)
    {
        savingsPage = new SavingsPage(game) { Transacted = OnTransacted };
        loanPage = new LoanPage(game) { Transacted = OnTransacted };
        pages = new Row(Gap.Wide) { savingsPage.FixedWidth(SavingsWidth), loanPage.Grow() }
            .AlignChildren(Alignment.Stretch).Grow();
        Add(BackToWorkButton.Create(game, this)?.Dock(Alignment.Start, Alignment.Start).Margin(new Padding(RoomButtonX, Gap.Edge, 0, 0)));
    }

    BankRules Bank => Life.Bank;

    protected override string WelcomeLine() =>
        Bank.HasMissedInstalment ? Game.Text(Txt.LoanOverdue) : Greet(Txt.Greetings);

    protected override IEnumerable<Element?> Fill()
    {
        savingsPage.Refresh();
        loanPage.Refresh();
        yield return pages;
    }

    void OnTransacted(int remarkId)
    {
        // Both pages depend on the player's cash.
        Refresh();
        Game.Sound.Play(Sfx.Cash);
        Host?.Play("happy", 1);
        ShowHostLine(Game.Text(remarkId));
    }

    static class Txt
    {
        public const int LoanOverdue = 69554;
        public static readonly int[] Greetings = [.. new TextRange(69550, 4).Ids, .. new TextRange(752200, 8).Ids];
    }
}
