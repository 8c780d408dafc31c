using LanternStreet.Game.Companies;
using LanternStreet.Game.GameCompany.Planning;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.GameCompany.Release;

/// <summary>Announces that the newspaper tests a finished game, which takes three days.</summary>
sealed class PreMarkPanel : OfficeSheet
{
    const float PictureWidth = 620;
    const float PictureHeight = 360;

    public PreMarkPanel(GameStage game) : base(game, "news", MarkPanel.HeaderColor, game.Text(Txt.Title)) => FitsContents = true;

    GameCompanyBase Company => Game.PlayerData.gameCompanyBase;

    /// <summary>What the company pays until it knows the score, with the fine for an ordered game that misses it. The salaries are paid first.</summary>
    long PossibleCosts =>
        Life.Personnel.PayDueIn(GameReviewRules.DaysUntilReview) + (Company.myGameProject.isContract ? Company.CurrentContract.fine : 0);

    protected override IEnumerable<Element?> Fill()
    {
        var picture = new Picture("release/testers", PictureWidth, PictureHeight) { Light = Light.Noon };
        yield return picture.AlignSelf(Alignment.Center).Grow();
        yield return new Label(string.Format(Game.Text(Txt.Announcement), Company.myGameProject.name), TextStyle.Lead).Centered();
        yield return new Chip(string.Format(Game.Text(ReleaseTxt.Days), GameReviewRules.DaysUntilReview), Theme.Info, "clock")
            .AlignSelf(Alignment.Center);
        foreach (var loss in AbsenceLosses.LabelsOf(Game, GameReviewRules.DaysUntilReview)) yield return loss.Centered();
        foreach (var term in TermsOfContract()) yield return term.Centered();
        yield return WayToRewards(PossibleCosts);
        yield return new Row(Gap.Block)
        {
            HomeButton(),
            new Button(Game.Text(Txt.Wait)) { Name = "review.wait", Large = true, Pressed = WaitForReview },
        }.AlignSelf(Alignment.Center);
    }

    /// <summary>Says which score an ordered game must reach, what a lower one costs, and whether that would close the company.</summary>
    IEnumerable<Label> TermsOfContract()
    {
        if (!Company.myGameProject.isContract) yield break;
        var (score, fine) = (Company.CurrentContract.score, Company.CurrentContract.fine);
        var terms = string.Format(Game.Text(GameCompanyContractPanel.Txt.AcceptTerms), score, WalletView.FormatMoney(Game, fine));
        yield return new Label(terms, TextStyle.Body.Strong);
        if (Life.CompanyAccount.MissingFor(PossibleCosts) > 0)
            yield return new Label(Game.Text(CancelContractDialog.Txt.FineClosesCompany), TextStyle.Body.Strong, Theme.Bad);
    }

    // The panel stays open until the screen is dark, so that the office does not offer this step again.
    void WaitForReview() => Game.Curtain.Transition(() =>
    {
        Close();
        Life.GameReviews.Publish();

        // The office shows that the company has closed during these days.
        if (Life.GameReviews.Review != null) new MarkPanel(Game, isNew: true).Open(Game);
    });

    static class Txt
    {
        public const int Title = 765630;
        public const int Announcement = 765631;
        public const int Wait = 765632;
    }
}
