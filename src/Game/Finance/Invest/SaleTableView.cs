using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Finance.Invest;

/// <summary>
/// The player and a buyer at a café table. Between them stands a picture of the investment, or a plant if it has none.
/// </summary>
sealed class SaleTableView : Node
{
    const float ViewHeight = 290;
    const float TableHeight = 34;
    const float PersonSize = .72f;
    const float WareWidth = 216;
    const float WareHeight = 215;
    const float PhotoHeight = 146;

    static readonly string[] BuyerBodies = ["man", "woman", "elder"];
    static readonly SKColor WoodColor = Colors.Rgb(0xd9a070);

    readonly PersonView seller;
    readonly PersonView buyer;
    readonly Node ware;

    /// <param name="game">The stage.</param>
    /// <param name="width">The width.</param>
    /// <param name="picturePath">The investment's picture, or null.</param>
    /// <param name="buyerKey">The buyer, as a person of people.json. Null for a stranger.</param>
    public SaleTableView(GameStage game, float width, string? picturePath, string? buyerKey)
    {
        Width = width;
        Height = ViewHeight;
        ClipsChildren = true;
        ClipRadius = Corner.Card;
        var tableY = ViewHeight - TableHeight;
        var cafe = AddChild(RoomPicture.Create(game, "cafe", width, ViewHeight));
        cafe.Radius = 0;
        cafe.Opacity = .55f;
        var buyerBody = BuyerBodies[game.Random.Next(BuyerBodies.Length)];
        seller = AddPerson(PlayerAppearance.Of(game.PlayerData), width * .19f, turn: .4f);
        var buyerLook = buyerKey == null ? Person.Random(game.Random, buyerBody) : Wardrobe.Shared.GetPerson(buyerKey);
        buyer = AddPerson(buyerLook, width * .81f, turn: -.4f);
        Add(new Column { FixedHeight = TableHeight, Surface = DrawTable }.Dock(Alignment.Stretch, Alignment.End));
        ware = AddChild(new Node
        {
            X = (width - WareWidth) / 2,
            Y = tableY + Gap.Edge - WareHeight,
            Width = WareWidth,
            Height = WareHeight,
            Pivot = new SKPoint(.5f, .95f),
        });
        Element shown = picturePath == null ? Plant() : Photo(picturePath);
        ware.Add(shown.Dock(Alignment.Center, Alignment.End));

        PersonView AddPerson(Person person, float x, float turn)
        {
            var view = AddChild(new PersonView(person, PersonSize).StandBehind(new SKRect(x, 0, x, tableY)));
            view.Figure.Turn = turn;
            return view;
        }
    }

    public void ShowSpin() => buyer.Play("think");

    public void ShowOutcome(SaleOutcome outcome)
    {
        buyer.Play(SaleOutcomeStyle.Of(outcome).Animation, 2);
        seller.Play(InvestmentSale.IsOffer(outcome) ? "happy" : "sad", 2);
        if (outcome == SaleOutcome.Ruin) ware.RotateTo(24, .6f, Ease.OutBack);
        else if (InvestmentSale.IsOffer(outcome)) ware.Pop(.15f);
        else if (outcome != SaleOutcome.NoBuyer) ware.Tremble();
    }

    /// <summary>Stands the picture up again after diamonds have cancelled an outcome.</summary>
    public void ShowRescue()
    {
        ware.RotateTo(0, .4f, Ease.OutBack);
        ware.Burst(ParticleStyle.Stars, 14);
        seller.Play("happy", 1);
    }

    /// <summary>Slides the picture over to the buyer.</summary>
    public void ShowSale()
    {
        ware.MoveTo(Width * .62f - WareWidth / 2, ware.Y, .6f, Ease.InOutSine);
        seller.Play("cheer", 3);
        buyer.Play("happy", 2);
    }

    static Picture Plant() => new(InvestCard.PlantPath(0), WareWidth, WareHeight) { Light = Light.Noon, Radius = 0, CropsToFill = false };

    static Column Photo(string path) => new Column
    {
        new Picture(path, WareWidth - 2 * Gap.Tight, PhotoHeight) { Light = Light.Noon, Radius = 0 },
    }.WithSurface(Surfaces.Card, Gap.Tight);

    static void DrawTable(SKCanvas canvas, Element table)
    {
        canvas.GradientBox(0, 0, table.Width, table.Height, WoodColor.Lighten(.2f), WoodColor.Darken(.1f));
        canvas.Box(0, 0, table.Width, 4, SKColors.White.Fade(.4f));
    }
}
