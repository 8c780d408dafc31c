using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.GameCompany.Research;

/// <summary>What the company can still learn, in four tabs. Research is the company's work until it is done.</summary>
public sealed class TechTreePanel : OfficeSheet
{
    const int Columns = 2;
    const float PictureSize = 96;
    const float DialogPictureSize = 150;

    static readonly ResearchKind[] Kinds = Enum.GetValues<ResearchKind>();

    ResearchKind kind;

    public TechTreePanel(GameStage game, ResearchKind kind = ResearchKind.GameType)
        : base(game, "brain", Colors.Rgb(0x7b4fb3), game.StudioText(GameCommonTxt.Title)) => this.kind = kind;

    ResearchRules Rules => Life.Research;

    protected override IEnumerable<Element?> Fill()
    {
        yield return new Tabs(GameCommonTxt.KindNames.Select(id => Game.StudioText(id)))
        {
            SelectedIndex = Array.IndexOf(Kinds, kind),
            Changed = index => ShowKind(Kinds[index]),
        };
        yield return StatusRow();

        var list = new Column(Gap.Inner);
        var topics = Rules.TopicsOf(kind).ToList();
        if (topics.Count == 0) list.Add(new Label(Game.Text(Txt.AllLearnt), TextStyle.Lead, Theme.Soft).Centered());
        foreach (var group in topics.GroupBy(topic => topic.Group))
        {
            if (HeadingOf(group.Key) is { } heading) list.Add(heading);
            list.Add(new Grid(Columns, Gap.Inner).WithChildren(group.Select(TopicCard)));
        }
        list.Add(new Label(Game.StudioText(GameCommonTxt.Learnt), TextStyle.Lead));
        list.Add(new Flow(Gap.Tight).WithChildren(Rules.LearntNames(kind).Select(name => new Chip(name, Theme.Good, "check"))));
        yield return new ScrollArea(list).Grow();
    }

    void ShowKind(ResearchKind chosen)
    {
        kind = chosen;
        Refresh();
    }

    /// <summary>What limits research of this kind now, and what helps.</summary>
    Row StatusRow()
    {
        var refusal = Rules.RefusalOfResearch() ?? Rules.RefusalOfKind(kind);
        var missingAbility = kind is ResearchKind.GameType or ResearchKind.GameContent ? Rules.Needpoints() : 0;
        var text = kind switch
        {
            _ when refusal != null => Game.Text(refusal),
            _ when missingAbility > 0 => string.Format(Game.Text(Txt.AbilityTooLow), missingAbility),
            ResearchKind.EngineTech when Life.EngineDesign.KnownPoints >= Life.EngineDesign.Points =>
                string.Format(Game.Text(Txt.EngineIsFull), Life.EngineDesign.Points),
            ResearchKind.EngineTech =>
                string.Format(Game.Text(Txt.EngineLevel), Game.PlayerData.gameCompanyBase.engineDevLv, EngineDesignRules.MaxLevel),
            ResearchKind.Quality => Game.Text(Txt.QualityIsUsed),
            _ => string.Format(Game.Text(Txt.TeamCanLearn), Life.Studio.GetAllStaffAbility()),
        };
        var isBlocked = refusal != null || missingAbility > 0;
        return new Row(Gap.Inner)
        {
            new IconTile(isBlocked ? "warn" : "check", 44, isBlocked ? Theme.Bad : Theme.Good, round: true),
            new Label(text, TextStyle.Body.Strong).Grow(),
        }.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Tight));
    }

    Row? HeadingOf(int group) => kind switch
    {
        ResearchKind.Quality => Heading(QualityStyle.Of(group).Icon, QualityStyle.Of(group).Color, QualityStyle.Of(group).Name(Game)),
        ResearchKind.EngineTech => Heading(EnginePart.Of(group).Icon, EnginePart.Of(group).Color, EnginePart.Of(group).Name(Game)),
        _ => null,
    };

    static Row Heading(string icon, SKColor color, string name) =>
        new(Gap.Tight) { new IconTile(icon, 40, color, round: true), new Label(name, TextStyle.Lead).Grow() };

    Card TopicCard(ResearchTopic topic)
    {
        var progress = Rules.ProgressOf(topic);
        var card = new Card { Padding = (Gap.Inner, 10), Name = $"research.card.{topic.Id}" };
        card.Add(new Row(Gap.Inner)
        {
            PictureOf(topic, kind is ResearchKind.Quality or ResearchKind.EngineTech ? 0 : PictureSize),
            new Column(Gap.Tiny)
            {
                new Label(topic.Name, TextStyle.Body.Strong),
                new Flow(Gap.Tiny)
                {
                    new Chip(string.Format(Game.Text(Txt.Days), topic.WorkingDays), Theme.Info, "clock"),
                    progress == null ? new Chip($"−{ResearchRules.Diamonds}", Theme.Gem, "gem") : null,
                    GainChip(topic),
                    IsPopular(topic) ? new Chip(Game.Text(Txt.Popular), Theme.Info, "up") : null,
                },
            }.Grow(),
            progress is { } percent ? new Badge($"{percent}%", Theme.Good) : PriceOf(topic),
        });
        return card;
    }

    /// <summary>The button that begins a topic, or the engine level that it needs.</summary>
    Element PriceOf(ResearchTopic topic)
    {
        if (topic.EngineLevel > Game.PlayerData.gameCompanyBase.engineDevLv)
            return new Badge(string.Format(Game.Text(Txt.NeedsLevel), topic.EngineLevel), Theme.Soft);
        var isLocked = Rules.RefusalOf(topic) is { IsFinal: true };
        return new Button($"{topic.Cost:N0}", small: true)
        {
            Name = $"research.{topic.Id}",
            Kind = isLocked ? ButtonKind.Locked : ButtonKind.Main,
            Icon = isLocked ? null : CompanyStyle.FundsIcon,
            Pressed = () => Ask(topic),
        };
    }

    /// <summary>What a topic brings. A type or a content decides what a game can cost.</summary>
    Chip? GainChip(ResearchTopic topic) => topic.Kind switch
    {
        ResearchKind.Quality => new Chip(string.Format(Game.Text(Txt.Skill), topic.Value), Theme.Good, "rise"),
        ResearchKind.EngineTech => new Chip($"+{topic.Value:0}%", Theme.Good, "rise"),
        _ => Life.GamePlans.PricesWith(topic.Id) is var (lowest, highest)
            ? new Chip(string.Format(Game.Text(Txt.GamePrice), lowest, highest), Theme.Good, "ticket")
            : null,
    };

    /// <summary>Whether this year's popular kind of game needs a topic.</summary>
    bool IsPopular(ResearchTopic topic) =>
        topic.Kind is ResearchKind.GameType or ResearchKind.GameContent
        && Life.IndustryNews.PopularProject is { } popular && (popular.typeId == topic.Id || popular.contentId == topic.Id);

    static Element? PictureOf(ResearchTopic topic, float size) => size == 0
        ? null
        : new Picture($"studio/tech-{topic.Id}", size, size) { Radius = 0, CropsToFill = false };

    void Ask(ResearchTopic topic)
    {
        var isPictured = topic.Kind is ResearchKind.GameType or ResearchKind.GameContent;
        var picture = isPictured ? PictureOf(topic, DialogPictureSize)! : new IconTile("brain", 84, Colors.Rgb(0x7b4fb3), round: true);
        var question = string.Format(Game.Text(Txt.Question), topic.WorkingDays);
        new ConfirmDialog(
            picture, topic.Name, question,
            new Column(Gap.Inner)
            {
                DuesCheck.LabelOf(Game, topic.Cost),
                new Chip($"−{topic.Cost:N0}", Theme.Price, CompanyStyle.FundsIcon).AlignSelf(Alignment.Center),
            },
            new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary },
            new Button(Game.StudioText(GameCommonTxt.Start))
            {
                Name = "research.confirm",
                Kind = ButtonKind.Gem,
                Price = $"{ResearchRules.Diamonds}",
                Pressed = () => Begin(topic),
            }).Open(Game);
    }

    void Begin(ResearchTopic topic)
    {
        if (Game.GlobalTip.ShowIfRefused(Rules.RefusalOf(topic))) return;
        Rules.startLogic(topic);
        Game.Sound.Play(Sfx.Cash);
        Close();
    }

    static class Txt
    {
        public const int AllLearnt = 11520;
        public const int AbilityTooLow = 766104;
        public const int Days = 766149;
        public const int EngineLevel = 766170;
        public const int QualityIsUsed = 766171;
        public const int TeamCanLearn = 766172;
        public const int NeedsLevel = 766173;

        public const int Question = 766174;
        public const int EngineIsFull = 766175;
        public const int Popular = 765104;
        public const int Skill = 769743;

        /// <summary>The lowest and the highest price of a game with this topic.</summary>
        public const int GamePrice = 769901;
    }

    static class GameCommonTxt
    {
        public const int Start = 43055;
        public const int Learnt = 43056;
        public const int Title = 43060;
        public static readonly int[] KindNames = [43009, 43010, 43098, 43260];
    }
}
