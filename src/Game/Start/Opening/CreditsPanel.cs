using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Start.Opening;

/// <summary>The credits: some of the characters, the team, and the libraries used.</summary>
public sealed class CreditsPanel : Paper
{
    const string Libraries = ".NET · SDL · Skia · SkiaSharp · HarfBuzz · Aether.Physics2D · Noto";

    static readonly int[] Cast =
    [
        ContactId.AuntieHua, ContactId.Hopper, ContactId.Shopkeeper, ContactId.Coach,
        ContactId.CafeOwner, ContactId.Projectionist, ContactId.GrannyPlum, ContactId.Guide,
    ];

    public CreditsPanel(GameStage game) : base(1200)
    {
        Add(PrintedLabel(game.Text(Txt.Starring), 40, bold: true).Centered());
        Add(new Grid(4, Gap.Edge).WithChildren(Cast.Select(id => CastEntry(game, id))));
        Add(Divider());
        Add(new Grid(3, Gap.Edge)
        {
            CreditEntry(game, Txt.Clock, Txt.ClockRole),
            CreditEntry(game, Txt.Duck, Txt.DuckRole),
            CreditEntry(game, Txt.MadeBy, Txt.Team),
        });
        Add(Divider());
        Add(PrintedLabel(game.Text(Txt.Tools), 24, bold: true).Centered());
        Add(PrintedLabel(Libraries, 22).Centered());
        Add(PrintedLabel(game.Text(Txt.ThePlayer), 28, bold: true).Centered());
    }

    static Column CastEntry(GameStage game, int id)
    {
        var contact = game.GameData.AllContacts.Find(id)!;
        return new Column(Gap.Tight)
        {
            new Portrait(ContactAppearance.Of(id), 120).AlignSelf(Alignment.Center),
            PrintedLabel(game.GameData.Pick(contact.name, contact.name_cht, contact.name_eng), 24, bold: true).Centered(),
        };
    }

    static Column CreditEntry(GameStage game, int who, int what) => new()
    {
        PrintedLabel(game.Text(who), 24, bold: true).Centered(),
        PrintedLabel(game.Text(what), 22).Centered(),
    };

    static class Txt
    {
        public const int Starring = 67230;
        public const int Clock = 67231;
        public const int ClockRole = 67232;
        public const int Duck = 67233;
        public const int DuckRole = 67234;
        public const int MadeBy = 67235;
        public const int Team = 67236;
        public const int Tools = 67237;
        public const int ThePlayer = 67238;
    }
}
