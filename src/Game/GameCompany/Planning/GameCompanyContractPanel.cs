using LanternStreet.Game.Companies;
using LanternStreet.Game.GameCompany.Boxes;
using LanternStreet.Game.GameCompany.Research;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.GameCompany.Planning;

/// <summary>This month's offers of publishers side by side, or the contract that is running.</summary>
sealed class GameCompanyContractPanel : OfficeSheet
{
    const float SmallBox = 236;
    const float LargeBox = 480;
    const double NoticeSeconds = 2.5;

    static readonly SKColor HeaderColor = Colors.Rgb(0x2f8f8a);

    public GameCompanyContractPanel(GameStage game) : base(game, "contract", HeaderColor, game.StudioText(GameCommonTxt.Title)) =>
        FitsContents = true;

    protected override IEnumerable<Element?> Fill()
    {
        if (Life.GameContracts.IsRunning)
        {
            Title = Game.StudioText(GameCommonTxt.RunningContract);
            yield return RunningContract(Game.PlayerData.gameCompanyBase.CurrentContract);
            yield break;
        }
        var offers = Life.GameContracts.GetOffers();
        yield return new Label(Game.Text(Txt.OffersNote), TextStyle.Body, Theme.Soft);
        yield return new Grid(offers.Count, Gap.Inner).WithChildren(offers.Select(OfferCard));
    }

    Row RunningContract(GameCompanyContract contract)
    {
        var terms = new Column(Gap.Inner) { new Label(Game.StudioText(contract.publisherId), TextStyle.Head) };
        AddTerms(terms, contract);
        terms.Add(new Label(Game.Text(Txt.RunningNote), TextStyle.Note, Theme.Soft));
        terms.Add(new Button(Game.StudioText(GameCommonTxt.Cancel))
        {
            Name = "contract.cancel",
            Kind = ButtonKind.Danger,
            Price = WalletView.FormatMoney(Game, contract.fine),
            Pressed = () => CancelContractDialog.Create(Game, Close).Open(Game),
        }.AlignSelf(Alignment.Start));
        return new Row(Gap.Wide) { BoxOf(contract, LargeBox), terms.Grow() };
    }

    Card OfferCard(GameCompanyContract offer, int index)
    {
        var card = new Card(gap: Gap.Tight);
        card.Add(new Label(Game.StudioText(offer.publisherId), TextStyle.Lead).ShrinkToFit().Centered());
        card.Add(BoxOf(offer, SmallBox).AlignSelf(Alignment.Center));
        var terms = new Column(Gap.Tight);
        AddTerms(terms, offer);
        card.Add(terms);
        card.Add(ResearchButton(offer, index) ?? AcceptButton(offer, index));
        return card;
    }

    GameBoxPicture BoxOf(GameCompanyContract offer, float height)
    {
        var project = Game.GameData.AllGameProjects.Find(offer.Id);
        return new GameBoxPicture(new GameCover("", project?.typeId ?? 0, project?.contentId ?? 0, 0), height);
    }

    void AddTerms(Column terms, GameCompanyContract offer)
    {
        if (Game.GameData.AllGameProjects.Find(offer.Id) is { } project)
        {
            terms.Add(TopicRow(project.typeId));
            terms.Add(TopicRow(project.contentId));
        }
        AddTerm(GameCommonTxt.Platform, Life.GamePlans.GetPlatformNameById(offer.platformId));
        AddTerm(GameCommonTxt.DownPayment, $"+{WalletView.FormatMoney(Game, offer.downpayment)}", Theme.Good);
        terms.Add(Term(Game.Text(Txt.Income), $"×{GameContractRules.IncomeFactorOf(offer):0.#}", Theme.Good));
        AddTerm(GameCommonTxt.Score, $"{offer.score}");
        AddTerm(GameCommonTxt.Fine, WalletView.FormatMoney(Game, offer.fine), Theme.Bad);

        void AddTerm(int caption, string value, SKColor? color = null) => terms.Add(Term(Game.StudioText(caption), value, color));
    }

    Row TopicRow(int techId)
    {
        var isLocked = Life.GameContracts.IsLocked(techId);
        return new Row(Gap.Tight)
        {
            new Icon(isLocked ? "lock" : "check", 24, isLocked ? Theme.Bad : Theme.Good),
            new Label(Life.IndustryNews.NameOfTech(techId), TextStyle.Note.Strong).ShrinkToFit().Grow(),
            isLocked ? new Label(Game.StudioText(GameCommonTxt.NotLearnt), TextStyle.Tiny, Theme.Bad) : null,
        };
    }

    static Row Term(string caption, string value, SKColor? color = null) => new(Gap.Tight)
    {
        new Label(caption, TextStyle.Note, Theme.Soft).ShrinkToFit().Grow(),
        new Label(value, TextStyle.Body.Strong, color) { CanShrink = false },
    };

    /// <summary>Leads to the research of what an offer still asks for. Null if the company knows everything.</summary>
    Button? ResearchButton(GameCompanyContract offer, int index)
    {
        if (Life.GameContracts.FindMissingTopic(offer) is not { } kind) return null;
        return new Button(Game.StudioText(GameCommonTxt.Research))
        {
            Name = $"contract.research.{index}",
            Kind = ButtonKind.Secondary,
            Icon = "brain",
            Pressed = ShowResearch,
        };

        void ShowResearch()
        {
            Close();
            new TechTreePanel(Game, kind).Open(Game);
        }
    }

    Button AcceptButton(GameCompanyContract offer, int index)
    {
        var refusal = Life.GameContracts.RefusalOfContract(offer);
        return new Button(Game.StudioText(GameCommonTxt.Accept))
        {
            Name = $"contract.accept.{index}",
            Kind = refusal == null ? ButtonKind.Good : ButtonKind.Locked,
            TooltipText = refusal == null ? null : Game.Text(refusal),
            Pressed = () => AskToAccept(offer),
        };
    }

    void AskToAccept(GameCompanyContract offer)
    {
        var later = new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        var accept = new Button(Game.StudioText(GameCommonTxt.Accept)) { Name = "contract.accept.confirm", Kind = ButtonKind.Good, Pressed = Accept };
        var terms = string.Format(Game.Text(Txt.AcceptTerms), offer.score, WalletView.FormatMoney(Game, offer.fine));
        new ConfirmDialog("contract", HeaderColor, Game.StudioText(GameCommonTxt.AcceptQuestion), terms, later, accept).Open(Game);

        void Accept()
        {
            Life.GameContracts.Accept(offer);
            Game.Sound.Play(Sfx.Cash);
            Game.GlobalTip.showTips(
                $"{Game.StudioText(GameCommonTxt.PaidInAdvance)} {WalletView.FormatMoney(Game, offer.downpayment)}", NoticeSeconds);
            Close();

            // The ordered game is what comes next.
            new CreateGamePanel(Game).Open(Game);
        }
    }

    internal static class Txt
    {
        public const int OffersNote = 765125;
        public const int RunningNote = 765126;
        public const int Income = 765127;
        public const int AcceptTerms = 765128;
    }

    static class GameCommonTxt
    {
        public const int Platform = 43008;
        public const int Research = 43060;
        public const int Title = 43068;
        public const int Accept = 43070;
        public const int Cancel = 43071;
        public const int NotLearnt = 43072;
        public const int Score = 43073;
        public const int DownPayment = 43075;
        public const int Fine = 43076;
        public const int RunningContract = 43077;
        public const int AcceptQuestion = 50031;
        public const int PaidInAdvance = 50035;
    }
}
