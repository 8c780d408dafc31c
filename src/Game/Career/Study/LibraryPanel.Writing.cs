using LanternStreet.Game.Career.Writing;
using LanternStreet.Game.Shell.Shelves;
using LanternStreet.Game.Shell.Tips;

namespace LanternStreet.Game.Career.Study;

// The editor's page of the sheet: commissions, handing in a manuscript, and writer's titles.
public sealed partial class LibraryPanel
{
    const float ManuscriptActionsWidth = 230;
    const double EditorRefusalSeconds = 2.4;

    readonly Button writingButton = new("") { Name = "library.writing", Kind = ButtonKind.Secondary };
    bool showsEditorPage;

    ManuscriptRules Manuscripts => Life.Manuscripts;

    Button CreateWritingButton()
    {
        writingButton.Pressed = applyWritingLogic;
        UpdateWritingButton();
        return writingButton.AlignSelf(Alignment.Start);
    }

    void UpdateWritingButton()
    {
        var canHandIn = !showsEditorPage && Manuscripts.RefusalOfHandIn() == null;
        writingButton.Text = Game.Text(showsEditorPage ? EditorTxt.Books : canHandIn ? WritingTxt.HandIn : WritingTxt.Writing);
        writingButton.Icon = showsEditorPage ? "book" : "pen";
        writingButton.Kind = canHandIn ? ButtonKind.Main : ButtonKind.Secondary;
    }

    /// <summary>Switches between the books and the editor's page.</summary>
    void applyWritingLogic()
    {
        showsEditorPage = !showsEditorPage;
        readingView = null;
        UpdateWritingButton();
        Refresh();
        if (showsEditorPage && Manuscripts.RefusalOfCommission() == null) ShowHostLine(Game.Text(EditorTxt.WhichKind));
    }

    IEnumerable<Element?> EditorPage()
    {
        var hasManuscript = Game.PlayerData.WritingStatus != ManuscriptStatus.None;
        yield return hasManuscript ? ManuscriptWithActions().Grow() : new CommissionChoice(Game, endWritingDia).Grow();
        yield return new Label(Game.Text(EditorTxt.Titles), TextStyle.Lead);
        yield return new WritingTitlePanel(Game, ClaimTitle);
    }

    ManuscriptCard ManuscriptWithActions()
    {
        var canHandIn = Manuscripts.RefusalOfHandIn() == null;
        Element details = canHandIn
            ? RewardsWithOutlook(NovelLook.RewardChips(Game, Manuscripts.Fee, Manuscripts.Fans))
            : NovelLook.AttributeGains(Game, Game.PlayerData.WritingType);
        var handInButton = new Button(Game.Text(WritingTxt.HandIn))
        {
            Name = "library.hand-in",
            Kind = canHandIn ? ButtonKind.Main : ButtonKind.Locked,
            IsCostly = true,
            Pressed = ClickCommitBtn,
        };
        var writeButton = new Button(Game.Text(EditorTxt.Write))
        {
            Name = "library.write",
            Icon = "pen",
            Kind = canHandIn ? ButtonKind.Secondary : ButtonKind.Main,
            Pressed = () => writingPanel.InitPanel(Game, Refresh),
        };
        var actions = new Column(Gap.Inner) { writeButton, handInButton }.FixedWidth(ManuscriptActionsWidth);
        return new ManuscriptCard(Game, details) { actions };
    }

    Column RewardsWithOutlook(IEnumerable<Chip> rewards) => new(Gap.Tight)
    {
        new Flow(Gap.Tight).WithChildren(rewards),
        NovelLook.FeeOutlook(Game) is { } outlook ? new Label(outlook, TextStyle.Note, Theme.Soft) : null,
    };

    /// <summary>Accepts a commission for a <see cref="NovelKind"/>.</summary>
    void endWritingDia(int kind)
    {
        if (!Manuscripts.TakeCommission(kind))
        {
            ShowEditorRefusal(Manuscripts.RefusalOfCommission());
            return;
        }
        Refresh();
        Game.Sound.Play(Sfx.Right);
        Host?.Play("happy", 1);
        ShowHostLine(Game.Text(EditorTxt.Commissioned));
    }

    /// <summary>Hands the manuscript in and shows what it brought.</summary>
    void ClickCommitBtn()
    {
        if (Manuscripts.HandIn() is not { } receipt)
        {
            ShowEditorRefusal(Manuscripts.RefusalOfHandIn());
            return;
        }
        Refresh();
        Game.Sound.Play(Sfx.Cash);
        Game.Shower(ParticleStyle.Coins, seconds: 1);

        var cover = new ItemPicture(NovelLook.CoverOf(receipt.Kind), ItemPicture.CardSize);
        var chips = new Row(Gap.Tight) { Justify = Alignment.Center }
            .WithChildren(NovelLook.RewardChips(Game, receipt.Fee, receipt.Fans));
        var outlook = NovelLook.FeeOutlook(Game);
        var rewards = new Column(Gap.Inner)
        {
            chips,
            outlook == null ? null : new Label(outlook, TextStyle.Note, Theme.Soft).Centered(),
        };
        var title = string.Format(Game.Text(EditorTxt.HandedIn), NovelLook.Words(Game, receipt.Words));
        var closeButton = new Button(Game.Text(SharedTxt.Continue)) { Name = "manuscript.done" };
        new ConfirmDialog(cover, title, Game.Text(EditorTxt.Accepted), rewards, closeButton) { Closed = ShowJoy }.Open(Game);

        void ShowJoy()
        {
            if (!OnStage) return;
            Host?.Play("cheer", 2);
            ShowClosenessChange(receipt.Closeness);
        }
    }

    void ClaimTitle(WriterTitle title)
    {
        if (!Manuscripts.ClaimTitle(title))
        {
            ShowEditorRefusal(Manuscripts.RefusalOfTitle(title));
            return;
        }
        Refresh();
        Host?.Play("cheer", 2);
        var caption = $"{WritingTitlePanel.NameOf(Game, title)}\n{Game.Text(EditorTxt.TitleGranted)}";
        new GetRewardPanel(Game).ShowPicture(showTip: false, caption, WritingTitlePanel.MedalOf(title));
    }

    void ShowEditorRefusal(Refusal? refusal) => Game.GlobalTip.showTips(Game.Text(refusal), EditorRefusalSeconds);

    static class EditorTxt
    {
        public const int TitleGranted = 15049;
        public const int WhichKind = 15055;
        public const int Accepted = 15058;
        public const int Titles = 81001;
        public const int Books = 731060;
        public const int Write = 731061;
        public const int Commissioned = 731062;
        public const int HandedIn = 731063;
    }
}
