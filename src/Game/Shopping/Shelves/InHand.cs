using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Text;
using LanternStreet.Game.Shell;

namespace LanternStreet.Game.Shopping.Shelves;

/// <summary>The thing that was taken off the shelf: what it is good for, and one button.</summary>
sealed class InHand : Row
{
    const int BuyIt = 18226;
    const float ThingSize = 116, Tallness = 176, ButtonWidth = 280;

    /// <summary>From here it flies into the bag.</summary>
    public Tile Thing { get; }

    /// <summary>Asks to be bought.</summary>
    public bool IsHinted { get; init; }

    public InHand(GameStage game, Ware ware) : base(Gap.Edge)
    {
        Surface = Surfaces.Warm;
        Padding = (Gap.Edge, Gap.Block);
        FixedHeight = Tallness;
        Thing = Put(new Tile(ware.Icon, ThingSize, ware.Color));
        Add(new Column(Gap.Tight)
        {
            new Row(Gap.Inner)
            {
                new Label(ware.Name, TextStyle.Head).Fitted(),
                ware.State == "" ? null : new Badge(ware.State, Role.Soft),
            },
            new Label(ware.About, TextStyle.Body, Role.Soft),
            new Flow(Gap.Tight).Holding(ware.Effects.Select(effect => effect.ToChip())),
        }.Wide());
        Add(new Column(Gap.Tight)
        {
            new Button(game.Text(BuyIt))
            {
                Name = "shop.buy",
                Kind = ware.Missing != "" ? ButtonKind.Off : ware.Gems ? ButtonKind.Gem : ButtonKind.Main,
                Price = ware.Gems && ware.Missing != "" ? null : ware.Price,
                Pressed = ware.Buy,
            },
            ware.Missing == "" ? null : new Label(ware.Missing, TextStyle.Note, Role.Soft).Centered(),
        }.Broad(ButtonWidth));
    }
    protected override void Entered()
    {
        base.Entered();
        if (IsHinted) Thing.Pulse(.12f);
    }
}
