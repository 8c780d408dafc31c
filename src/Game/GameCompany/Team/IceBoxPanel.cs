using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.GameCompany.Team;

/// <summary>The inside of the office fridge: a place for each energy drink, and the phone number to order more.</summary>
public sealed class IceBoxPanel : OfficeSheet
{
    const int PlacesPerShelf = 9;
    const float BottleSize = 103;

    static readonly SKColor ColdTop = Colors.Rgb(0xeaf7ff);
    static readonly SKColor ColdBottom = Colors.Rgb(0xc4e2f4);

    public IceBoxPanel(GameStage game) : base(game, "fridge", Colors.Rgb(0x3f8fd0), game.Text(Txt.Title)) => FitsContents = true;

    protected override IEnumerable<Element?> Fill()
    {
        var fridge = Life.Fridge;
        var drinks = fridge.GetPropAmount();
        var refusal = fridge.RefusalOfCall();
        var thirsty = Life.Personnel.TiredStaff.Take(drinks).ToList();
        yield return new Label(string.Format(Game.Text(Txt.Purpose), PersonnelRules.HealthOfDrink), TextStyle.Body);
        yield return new Column(Gap.Tight)
            .WithSurface(DrawInside, Gap.Block)
            .WithChildren(Enumerable.Range(0, fridge.Capacity).Chunk(PlacesPerShelf).Select(shelf => Shelf(shelf, drinks)));
        yield return new Row(Gap.Block)
        {
            new Column
            {
                new Label(string.Format(Game.Text(Txt.Stock), drinks, fridge.Capacity), TextStyle.Lead),
                refusal == null ? null : new Label(Game.Text(refusal), TextStyle.Note.Strong, Theme.Soft),
            }.Grow(),
            new Button(string.Format(Game.Text(Txt.GiveToTired), thirsty.Count))
            {
                Name = "fridge.give",
                Kind = thirsty.Count == 0 ? ButtonKind.Locked : ButtonKind.Secondary,
                Disabled = thirsty.Count == 0,
                Pressed = () => GiveTo(thirsty),
            },
            new Button(Game.Text(Txt.Order))
            {
                Name = "fridge.order",
                Icon = "phone",
                Kind = refusal == null ? ButtonKind.Main : ButtonKind.Locked,
                Pressed = Order,
            },
        };
    }

    Row Shelf(int[] places, int drinks)
    {
        var drink = Life.GetGoodsDataById(GoodsId.EnergyDrink)!;
        return new Row(Gap.Tight)
            .WithSurface(DrawShelf, new Padding(0, 0, 0, Gap.Tight))
            .WithChildren(places.Select(place => place < drinks ? new ItemPicture(drink, BottleSize) : EmptyPlace()));
    }

    static Element EmptyPlace() => new Column().FixedWidth(BottleSize).FixedHeight(BottleSize);

    static void DrawInside(SKCanvas canvas, Element element)
    {
        canvas.GradientBox(0, 0, element.Width, element.Height, ColdTop, ColdBottom, Corner.Card);
        canvas.Frame(3, 3, element.Width - 6, element.Height - 6, SKColors.White, Corner.Card - 3, 6);
    }

    static void DrawShelf(SKCanvas canvas, Element element) =>
        canvas.Box(-Gap.Tight, element.Height - 10, element.Width + 2 * Gap.Tight, 8, SKColors.White.Fade(.85f), 4);

    void GiveTo(List<GameCompanyStaff> thirsty)
    {
        foreach (var staff in thirsty) Life.Personnel.GiveDrink(staff);
        Game.Sound.Play(Sfx.Pop);
        Refresh();
    }

    void Order()
    {
        if (Life.StaffTalks.FindCall(StaffTalkKind.FridgeOrder) is not { } call) return;
        Close();
        Game.Events.Start(call);
    }

    static class Txt
    {
        public const int Title = 766163;
        public const int Purpose = 766164;
        public const int Stock = 766165;
        public const int Order = 766166;
        public const int GiveToTired = 769738;
    }
}
