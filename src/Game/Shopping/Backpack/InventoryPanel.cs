using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Shopping.Backpack;

/// <summary>
/// The backpack, standing open: what is carried looks out of its pockets, to be used, thrown away, or given to somebody who
/// looks on.
/// </summary>
public sealed partial class InventoryPanel : Sheet
{
    const int Title = 11347;
    const int Upgrade = 11348;
    const int ThrowAway = 11350;
    const int Use = 11457;
    const int Give = 11458;
    const int Largest = 15065;
    const int No = 14200;
    const int Empty = 69570;
    const int ForSomebody = 69571;
    const int ForPet = 69572;
    const int ForStall = 69573;
    const int ForLuck = 69574;
    const int Favourites = 68504;
    const int Across = 6;
    const int Down = 2;
    const int Swallow = 86;
    const float Breadth = 1040;
    const float VenueSheet = 1140;
    const float StripHeight = 176;
    const float ThingSize = 116;
    const float ButtonWidth = 210;

    readonly GameStage game;
    readonly int npcId;
    readonly Action<int>? given;
    readonly Row head = new(Gap.Inner) { FixedHeight = 60 };
    readonly Vitals vitals;
    readonly Column pockets = new(Gap.Inner) { Padding = Gap.Block };
    readonly Row strip = new Row(Gap.Edge).WithSurface(Surfaces.Warm, (Gap.Edge, Gap.Block)).FixedHeight(StripHeight);
    IconTile? thing;
    int chosen;

    DataManager Life => game.DataManager;

    /// <summary>One's own things.</summary>
    public InventoryPanel(GameStage game) : this(game, 0, null) { }

    /// <summary>What could please somebody, the things they would love first.</summary>
    /// <param name="game">Whose backpack.</param>
    /// <param name="npcId">Who gets it.</param>
    /// <param name="given">Called with the good that was chosen.</param>
    public InventoryPanel(GameStage game, int npcId, Action<int>? given)
    {
        this.game = game;
        this.npcId = npcId;
        this.given = given;
        FixedWidth = Breadth;
        Surface = Leather.Bag;
        Body.Padding = new Padding(Gap.Wide, Gap.Edge, Gap.Wide, Gap.Wide);
        if (given != null)
        {
            // Whoever gets it stands at the right.
            Dock = (Alignment.Start, Alignment.Center);
            Margin = new Padding((VenueSheet - Breadth) / 2, 0, 0, 0);
            BackdropDimming = .5f;
        }
        vitals = new Vitals(game);
        AddSection(Body);
        Add(head);
        Add(new Column { new ScrollArea(pockets).FixedHeight(Down * (Pocket.Tallness + Gap.Inner) + Gap.Edge) }.WithSurface(Leather.Lining));
        Add(strip);
        Refresh();
    }

    /// <summary>Shows what there is now. What was looked at stays in sight while there is some of it.</summary>
    void Refresh()
    {
        var things = Things().ToArray();
        if (things.All(prop => prop.propId != chosen)) chosen = things.FirstOrDefault()?.propId ?? 0;
        ShowHead();
        pockets.Clear();
        var places = Math.Max(Down * Across, (things.Length + Across - 1) / Across * Across);
        pockets.Add(new Grid(Across, Gap.Inner).WithChildren(Enumerable.Range(0, places).Select(place =>
            place < things.Length ? PocketOf(things[place]) : new Pocket())));
        strip.Clear();
        foreach (var part in Life.GetGoodsDataById(chosen) is { } good ? InHand(good) : Nothing()) strip.Add(part);
    }

    IEnumerable<Prop> Things() => given == null
        ? game.PlayerData.propList.Where(prop => Life.GetGoodsDataById(prop.propId) != null)
        : Life.Backpack.Presents.OrderByDescending(good => Life.NpcActions.IsLiked(npcId, good.shopId))
            .Select(good => game.PlayerData.propList.First(prop => prop.propId == good.shopId));

    void ShowHead()
    {
        head.Clear();
        head.Add(new Label(game.Text(Title).Trim(), TextStyle.Title, SKColors.White));
        head.Add(new Label($"{Life.getInventoryNums()} / {Life.getInventoryMax()}", TextStyle.Head, Colors.Rgb(0xffe2b8)));
        if (given == null) head.Add(new RoundButton("plus", ShowUpgrade, 44) { Name = "bag.upgrade", TooltipText = game.Text(Upgrade) });
        head.Add(given == null ? new Space() : new Label(game.Text(Favourites), TextStyle.Body, SKColors.White).Grow());
        head.Add(vitals);
        head.Add(AsCloseButton(new RoundButton("close")));
    }

    Pocket PocketOf(Prop prop) => new(Life.GetGoodsDataById(prop.propId)!.sprite, prop.propId, prop.propHeld, prop.propId == chosen,
        given != null && Life.NpcActions.IsLiked(npcId, prop.propId))
    {
        TooltipText = Life.GetPropName(prop.propId),
        Pressed = () =>
        {
            chosen = prop.propId;
            Refresh();
        },
    };

    IEnumerable<Element> Nothing() => [new Label(game.Text(Empty), TextStyle.Lead, Theme.Soft).Centered().Grow()];

    /// <summary>The thing that is looked at: what it is good for, and what can be done with it.</summary>
    IEnumerable<Element> InHand(Shop good)
    {
        yield return thing = new IconTile(good.sprite, ThingSize, Labels.Hue(good.shopId));
        yield return new Column(Gap.Tight)
        {
            new Label(Life.GetPropName(good.shopId), TextStyle.Head).ShrinkToFit(),
            new Label(Life.GetPropInfo(good.shopId), TextStyle.Body, Theme.Soft),
            new Flow(Gap.Tight).WithChildren(new Labels(game).EffectsOf(good).Select(effect => effect.ToChip())),
        }.Grow();
        yield return new Column(Gap.Tight) { Justify = Alignment.Center }.FixedWidth(ButtonWidth).WithChildren(Uses(good));
    }

    IEnumerable<Element> Uses(Shop good)
    {
        if (given != null)
        {
            yield return new Button(game.Text(Give)) { Name = "bag.give", Icon = "gift", Pressed = giveProp };
            yield break;
        }
        if (BackpackRules.IsConsumable(good)) yield return new Button(game.Text(Use)) { Name = "bag.use", Pressed = useProp };
        else yield return new Label(game.Text(PurposeOf(good)), TextStyle.Note, Theme.Soft).Centered();
        yield return new Button(game.Text(ThrowAway), small: true)
        {
            Name = "bag.discard",
            Kind = ButtonKind.Secondary,
            Icon = "trash",
            Pressed = discardProp,
        };
    }

    static int PurposeOf(Shop good) => good.shopType switch
    {
        GoodsKind.Present => ForSomebody,
        GoodsKind.PetFood or GoodsKind.PetMedicine or GoodsKind.PetToy => ForPet,
        GoodsKind.StallStock => ForStall,
        _ => ForLuck,
    };
}
