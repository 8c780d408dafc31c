namespace LanternStreet.Game.Start.Opening;

/// <summary>Who made this: the people of the street, a few others, and the tools they borrowed.</summary>
public sealed class CreditsPanel : Paper
{
    const int Starring = 67230;
    const int Clock = 67231;
    const int Late = 67232;
    const int Duck = 67233;
    const int NoDouble = 67234;
    const int MadeBy = 67235;
    const int Team = 67236;
    const int Tools = 67237;
    const int You = 67238;

    const string Borrowed = ".NET · SDL · Skia · SkiaSharp · HarfBuzz · Aether.Physics2D · Noto";

    static readonly int[] Cast = [45, 1, 23, 26, 39, 43, 8, 59];

    public CreditsPanel(GameStage game) : base(980)
    {
        Add(PrintedLabel(game.Text(Starring), 36, bold: true).Centered());
        Add(new Grid(4, Gap.Edge).WithChildren(Cast.Select(id => Actor(game, id))));
        Add(Divider());
        Add(new Grid(3, Gap.Edge)
        {
            Part(game, Clock, Late),
            Part(game, Duck, NoDouble),
            Part(game, MadeBy, Team),
        });
        Add(Divider());
        Add(PrintedLabel(game.Text(Tools), 20, bold: true).Centered());
        Add(PrintedLabel(Borrowed, 17).Centered());
        Add(PrintedLabel(game.Text(You), 28, bold: true).Centered());
    }

    static Column Actor(GameStage game, int id)
    {
        var contact = game.GameData.AllContacts.Find(id)!;
        return new Column(Gap.Tight)
        {
            new Portrait(Wardrobe.Shared.GetPerson(id.ToString()), 96).AlignSelf(Alignment.Center),
            PrintedLabel(game.GameData.Pick(contact.name, contact.name_cht, contact.name_eng), 20, bold: true).Centered(),
        };
    }

    static Column Part(GameStage game, int who, int what) => new()
    {
        PrintedLabel(game.Text(who), 22, bold: true).Centered(),
        PrintedLabel(game.Text(what), 18).Centered(),
    };
}
