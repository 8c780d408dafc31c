using LanternStreet.Game.Companies;
using LanternStreet.Game.GameCompany.Boxes;
using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Game.GameCompany.Release;

/// <summary>
/// The newspaper with the reviews of a finished game. The verdicts appear one by one while the team reacts, then the average is
/// stamped. Beside it stands why, and the choice to sell the game. A click hurries the display.
/// </summary>
sealed class MarkPanel : Sheet
{
    public static readonly SKColor HeaderColor = Colors.Rgb(0x8a5a34);

    const float PageWidth = 1010;
    const float CardWidth = 800;
    const float ToastHeight = 160;
    const float BoxHeight = 186;
    const float Hurry = 12;
    const float SecondsBetweenVerdicts = .65f;
    const float ConfettiSeconds = 2.5f;
    const float CardFadeSeconds = .25f;

    static readonly int[] Reviewers =
        [ContactId.NetCafeOwner, ContactId.Librarian, ContactId.Projectionist, ContactId.Postman, ContactId.NewspaperBoss];

    readonly GameStage game;
    readonly ReviewTeamView team;
    readonly List<VerdictRow> verdicts = [];
    readonly ScoreStamp stamp;
    readonly Label contractLabel;
    readonly Column side = new Column(Gap.Block).FixedWidth(CardWidth);
    readonly bool isNew;
    bool isRevealing;

    /// <summary>At the feet of the team, because notices would cover the first verdicts.</summary>
    public override SKRect? ToastArea =>
        SKRect.Create(Stage.Width - CardWidth - Gap.Edge, Stage.Height - ToastHeight, CardWidth, ToastHeight);

    GameReviewRules Rules => game.DataManager.GameReviews;
    MyGameProject Project => game.PlayerData.gameCompanyBase.myGameProject;

    /// <param name="game">The stage.</param>
    /// <param name="isNew">Whether the verdicts appear one by one, as the player has not seen them.</param>
    public MarkPanel(GameStage game, bool isNew = false)
    {
        this.game = game;
        this.isNew = isNew;
        FixedWidth = Stage.Width;
        FixedHeight = Stage.Height;
        Surface = null;
        CoversStage = true;
        BitmapCacheMargin = null;
        BackdropDimming = 1;
        Body.Padding = 0;
        AddSection(Body);
        team = new ReviewTeamView(game);
        stamp = new ScoreStamp(Rules.Score);
        contractLabel = CreateContractLabel();
        var page = CreatePage().FixedWidth(PageWidth).AlignSelf(Alignment.Stretch);
        var columns = new Row(Gap.Wide) { page, side.AlignSelf(Alignment.Start) }.Padding(Gap.Edge);
        Add(new ZStack { new FittedBox(team), columns }.AlignChildren(Alignment.Stretch).Grow());
        if (!isNew) ShowChoice();
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (isNew) Run(Reveal());
    }

    protected override void AnimateOpening() => FadeTo(1, CardFadeSeconds);

    protected override void OnPress(Touch touch)
    {
        if (isRevealing) TimeScale = Hurry;
    }

    Column CreatePage()
    {
        var review = Rules.Review!;
        var page = new Column(Gap.Inner) { Padding = (Gap.Huge, Gap.Edge), Surface = Paper.PaperSurface };
        page.Add(Paper.PrintedLabel(game.Text(Txt.Masthead), 40, bold: true).Centered());
        page.Add(Paper.Divider(4));
        var headline = string.Format(game.Text(Txt.Headline), Project.name);
        page.Add(Paper.PrintedLabel(headline, 34, bold: true).ShrinkToFit().Centered());
        page.Add(Paper.Divider());
        for (var i = 0; i < review.scores.Length; i++)
        {
            var verdict = new VerdictRow(game, Reviewers[i], review.scores[i]);
            verdict.Show(review.comments[i], review.bonus);
            verdicts.Add(verdict);
            page.Add(verdict.Grow());
        }
        page.Add(Paper.Divider());
        page.Add(new Row(Gap.Edge)
        {
            new GameBoxPicture(GameCover.Of(game, Project), BoxHeight),
            new Column(Gap.Tight) { AlignedRight(game.Text(Txt.Average), 32), contractLabel }.Grow(),
            stamp,
        }.AlignChildren(Alignment.Center));
        return page;
    }

    /// <summary>Says whether the game has reached what its publisher asks for. Empty without a contract.</summary>
    Label CreateContractLabel()
    {
        if (!Project.isContract) return AlignedRight("", 24);
        var fine = Rules.Review!.fine;
        var text = game.Text(fine > 0 ? Txt.ContractMissed : Txt.ContractMet);
        var label = AlignedRight(string.Format(text, game.PlayerData.gameCompanyBase.CurrentContract.score, $"{fine:#,0}"), 24);
        label.Color = fine > 0 ? Theme.Bad : Theme.Good;
        return label;
    }

    static Label AlignedRight(string text, float size)
    {
        var label = Paper.PrintedLabel(text, size, bold: true);
        label.TextAlign = Align.Right;
        return label;
    }

    IEnumerable<Wait> Reveal()
    {
        isRevealing = true;
        foreach (var verdict in verdicts) verdict.Hide();
        stamp.Opacity = 0;
        contractLabel.Opacity = 0;
        yield return SecondsBetweenVerdicts;
        for (var i = 0; i < verdicts.Count; i++)
        {
            foreach (var wait in verdicts[i].Reveal()) yield return wait;
            team.React(Rules.Review!.scores[i]);
            yield return SecondsBetweenVerdicts;
        }
        yield return stamp.Strike();
        contractLabel.FadeTo(1, CardFadeSeconds);
        isRevealing = false;
        TimeScale = 1;
        CelebrateScore();
        ShowChoice();
    }

    void CelebrateScore()
    {
        team.React(Rules.Score);
        if (Rules.Score < GameReviewRules.GoodScore) return;
        Stage.Sound.Play(Sfx.Cheering);
        Stage.Shower(ParticleStyle.Confetti, ConfettiSeconds);
    }

    void ShowChoice()
    {
        side.Clear();
        var card = new Column(Gap.Inner) { Padding = Gap.Edge, Surface = Surfaces.Sheet };
        card.Add(new ScoreSheetView(game, Rules.CreateScoreSheet()));
        if (game.DataManager.Studio.IsOpen) AddSale(card);
        else card.Add(new Button(game.Text(SharedTxt.Continue)) { Pressed = Close }.AlignSelf(Alignment.Center));
        side.Add(card);
        if (!OnStage) return;
        card.Opacity = 0;
        card.FadeTo(1, CardFadeSeconds);
    }

    void AddSale(Column card)
    {
        card.Add(Paper.Divider());
        card.Add(new Flow(Gap.Tight)
        {
            new Chip(string.Format(game.Text(Txt.FirstDay), Rules.FirstDaySales, Rules.FirstDayIncome), Theme.Info, "chart"),
            new Chip(string.Format(game.Text(Txt.WholeSale), Rules.ExpectedIncome), Theme.Good, CompanyStyle.FundsIcon),
            Rules.IsPopularKind ? new Chip(game.Text(Txt.PopularKind), Theme.Good, "up") : null,
            Rules.FitsPlatform ? new Chip(game.Text(Txt.PlatformLikesIt), Theme.Good, "like") : null,
            Rules.IsRepetitive && !Project.isContract ? new Chip(game.Text(Txt.Repetitive), Theme.Bad, "down") : null,
            Rules.Score < GameSalesRules.LowestScoreForFans ? LostFans(GameSalesRules.FansLostByBadGame) : null,
        });
        if (Rules.CanAddClipBonus)
            card.Add(ClipButton.Create(game, game.Text(Txt.ClipReward), WatchClip, ClipReward.GameScore).AlignSelf(Alignment.Center));
        card.Add(new Row(Gap.Inner)
        {
            new Button(game.StudioText(GameCommonTxt.DoNotSell))
            {
                Name = "review.giveup",
                Kind = ButtonKind.Secondary,
                Pressed = AskToGiveUp,
            },
            new Button(game.StudioText(GameCommonTxt.Sell)) { Name = "review.sell", IsCostly = true, Pressed = () => Finish(Rules.Sell()) }.Grow(),
        });
    }

    void WatchClip() => game.ZumoVideo.LoadRewardAd(ClipReward.GameScore, () =>
    {
        Rules.AddClipBonus();
        var review = Rules.Review!;
        foreach (var (index, verdict) in verdicts.Index()) verdict.Show(review.comments[index], review.bonus);
        stamp.Score = Rules.Score;
        stamp.Strike();
        CelebrateScore();
        ShowChoice();
    });

    void AskToGiveUp()
    {
        var back = new Button(game.Text(SharedTxt.KeepIt)) { Kind = ButtonKind.Secondary };
        var giveUp = new Button(game.StudioText(GameCommonTxt.DoNotSell))
        {
            Name = "review.giveup.confirm",
            Kind = ButtonKind.Danger,
            Pressed = () => Finish(Rules.GiveUp()),
        };
        var question = string.Format(game.Text(Txt.GiveUpQuestion), Project.name);
        var lostFans = Rules.IsRepetitive ? LostFans(GameReviewRules.FansLostBySameGame) : null;
        new ConfirmDialog("box", Theme.Bad, question, game.Text(Txt.GiveUpWarning), lostFans, back, giveUp).Open(game);
    }

    Chip LostFans(int percent) => new($"{game.Text(SharedTxt.Fans)} −{percent}%", Theme.Bad, "heart");

    void Finish(GameRelease? release)
    {
        if (release == null) return;
        Close();
        var isSold = release.Game != null;
        if (release.LostFans > 0)
            game.GlobalTip.showTips(game.StudioText(isSold ? GameCommonTxt.SoldRepetition : GameCommonTxt.ShelvedRepetition), 3);
        if (isSold) game.Sound.Play(Sfx.Cash);
        new QualityUpPanel(game, release.Qualities).Open(game);
    }

    static class Txt
    {
        public const int Masthead = 765633;
        public const int Headline = 765634;
        public const int Average = 765635;
        public const int ContractMissed = 765636;
        public const int ContractMet = 765637;
        public const int FirstDay = 765660;
        public const int PopularKind = 765661;
        public const int PlatformLikesIt = 765662;
        public const int Repetitive = 765663;
        public const int ClipReward = 765664;
        public const int GiveUpQuestion = 765665;
        public const int GiveUpWarning = 765666;
        public const int WholeSale = 769200;
    }

    static class GameCommonTxt
    {
        public const int Sell = 43284;
        public const int DoNotSell = 43285;
        public const int SoldRepetition = 50059;
        public const int ShelvedRepetition = 50073;
    }
}
