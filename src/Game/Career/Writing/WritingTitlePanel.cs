using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Career.Writing;

/// <summary>The four writer's titles side by side, each with its requirements, its rewards and a button to claim it.</summary>
sealed class WritingTitlePanel : Grid
{
    const float MedalSize = 100;
    const float NameHeight = 66;

    readonly GameStage game;
    readonly Action<WriterTitle> claim;

    public WritingTitlePanel(GameStage game, Action<WriterTitle> claim) : base(WriterTitle.All.Count, Gap.Inner)
    {
        this.game = game;
        this.claim = claim;
        this.WithChildren(WriterTitle.All.Select(TitleCard));
    }

    public static string MedalOf(WriterTitle title) => $"writing/title{title.CerId - CertificateId.FirstWritingTitle + 1}";

    public static string NameOf(GameStage game, WriterTitle title) =>
        game.Text(Txt.Names[title.CerId - CertificateId.FirstWritingTitle]);

    Column TitleCard(WriterTitle title)
    {
        var rules = game.DataManager.Manuscripts;
        var name = new Label(NameOf(game, title), TextStyle.Body.Strong).Centered().Grow();
        var fans = $"{game.Text(WritingTxt.Readers)} ×{title.FansMultiplier}";
        var fee = string.Format(game.Text(WritingTxt.FeePerThousandWords), rules.FeeWithTitle(title));
        return new Column(Gap.Tight)
        {
            new ItemPicture(MedalOf(title), MedalSize),
            new Row { name }.FixedHeight(NameHeight),
            Requirement(WritingTxt.HoursRead, game.PlayerData.libraryHour, title.ReadingHours),
            Requirement(WritingTxt.Submissions, game.PlayerData.writingSubmissions, title.Submissions),
            Requirement(WritingTxt.EditorHearts, rules.EditorHearts, title.Hearts),
            new Chip(fans, Theme.Good, "people").AlignSelf(Alignment.Center),
            new Label(fee, TextStyle.Tiny, Theme.Soft).Centered(),
            new Space(),
            ClaimButton(title, rules.RefusalOfTitle(title)),
        }.WithSurface(Surfaces.Card, Gap.Inner);
    }

    Column Requirement(int nameTextId, int value, int required)
    {
        var isMet = value >= required;
        return new Column(Gap.Tiny)
        {
            new Row(Gap.Tiny)
            {
                new Label(game.Text(nameTextId), TextStyle.Tiny).Grow(),
                new Label($"{Math.Min(value, required):#,0}/{required:#,0}", TextStyle.Tiny.Strong, isMet ? Theme.Good : Theme.Soft),
            },
            new Meter(Math.Min(1, (float)value / required), isMet ? Theme.BrightGood : Theme.Gold, height: 8),
        };
    }

    Element ClaimButton(WriterTitle title, Refusal? refusal)
    {
        if (refusal == ManuscriptRules.TitleIsHeld)
        {
            var badge = new Badge(game.Text(Txt.Held), Theme.Good);
            return new Row { Justify = Alignment.Center, MinHeight = Pressable.MinTargetSize }.WithChildren(badge);
        }
        return new Button(game.Text(SharedTxt.Claim), small: true)
        {
            Name = $"title.{title.CerId}",
            Kind = refusal == null ? ButtonKind.Good : ButtonKind.Locked,
            Pressed = () => claim(title),
        };
    }

    static class Txt
    {
        public const int Held = 731043;
        public static readonly TextRange Names = new(11288, 4);
    }
}
