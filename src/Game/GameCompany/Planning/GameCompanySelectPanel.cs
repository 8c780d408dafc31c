using LanternStreet.Game.Companies;
using LanternStreet.Game.GameCompany.Boxes;
using LanternStreet.Game.GameCompany.Research;

namespace LanternStreet.Game.GameCompany.Planning;

/// <summary>The develop menu: a game of the company's own, a publisher's contract, or an engine.</summary>
sealed class GameCompanySelectPanel : OfficeSheet
{
    const float PictureSize = 200;

    static readonly SKColor HeaderColor = Colors.Rgb(0xd9622b);

    // An adventure with ducks.
    static readonly GameCover Example = new("", TypeId: 10001, ContentId: 20001, GraphicStyle.PaperCut);

    public GameCompanySelectPanel(GameStage game) : base(game, "pad", HeaderColor, game.StudioText(GameCommonTxt.Title)) => FitsContents = true;

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        var canMakeFirstEngine = Life.EngineDesign.IsFirstEngine && Life.EngineDesign.RefusalOfDesign() == null;
        if (canMakeFirstEngine) new Pointer(Find("develop.engine")!, Game.StudioText(GameCommonTxt.EnginesArePossible)).Show(Game);
    }

    protected override IEnumerable<Element?> Fill()
    {
        var entries = new List<Card> { GameEntry() };
        if (Game.PlayerData.gameCompanyBase.developedGames.Count > 0) entries.Add(ContractEntry());
        entries.Add(EngineEntry());
        yield return new Grid(entries.Count, Gap.Block).WithChildren(entries);
    }

    Card GameEntry()
    {
        var isContract = Life.GameContracts.IsRunning;
        var title = isContract ? Game.Text(Txt.ContractGame) : Game.StudioText(GameCommonTxt.OwnGame);
        var note = Game.Text(isContract ? Txt.ContractGameNote : Txt.OwnGameNote);
        var plan = Life.GamePlans.CreatePlan();
        var cover = isContract ? PlanFigures.CoverOf(plan) : Example;
        return Entry("develop.game", new GameBoxPicture(cover, PictureSize), title, note, () => new CreateGamePanel(Game));
    }

    Card ContractEntry()
    {
        var title = Game.StudioText(Life.GameContracts.IsRunning ? GameCommonTxt.RunningContract : GameCommonTxt.Publisher);
        return Entry("develop.contract", PictureOf("contract"), title, Game.Text(Txt.ContractNote), () => new GameCompanyContractPanel(Game));
    }

    Card EngineEntry()
    {
        var refusal = Life.EngineDesign.RefusalOfDesign();
        var note = refusal == null ? Game.Text(Txt.EngineNote) : Game.Text(refusal);
        var entry = Entry("develop.engine", PictureOf("ge_3"), Game.StudioText(GameCommonTxt.OwnEngine), note, () => new CreateEnginePanel(Game));
        entry.Disabled = refusal != null;
        return entry;
    }

    Card Entry(string name, Element picture, string title, string note, Func<Sheet> createPanel)
    {
        var card = new Card
        {
            Name = name,
            Padding = Gap.Block,
            Pressed = () =>
            {
                Close();
                createPanel().Open(Game);
            },
        };
        card.Add(picture.AlignSelf(Alignment.Center));
        card.Add(new Label(title, TextStyle.Head).ShrinkToFit().Centered());
        card.Add(new Label(note, TextStyle.Note, Theme.Soft).Centered());
        card.Add(new Space());
        return card;
    }

    static Picture PictureOf(string art) => new($"studio/{art}", PictureSize, PictureSize) { Radius = 0, CropsToFill = false };

    static class Txt
    {
        public const int OwnGameNote = 765120;
        public const int ContractGame = 765121;
        public const int ContractGameNote = 765122;
        public const int ContractNote = 765123;
        public const int EngineNote = 765124;
    }

    static class GameCommonTxt
    {
        public const int Title = 43059;
        public const int OwnGame = 43067;
        public const int Publisher = 43068;
        public const int RunningContract = 43077;
        public const int OwnEngine = 43170;
        public const int EnginesArePossible = 50063;
    }
}
