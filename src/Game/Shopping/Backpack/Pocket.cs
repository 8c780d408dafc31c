using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Shopping.Backpack;

/// <summary>A pocket of the backpack: what is in it looks out, and comes up when it is chosen.</summary>
sealed class Pocket : Pressable
{
    public const float Tallness = 186;
    const float ThingSize = 112;
    const float Front = 74;
    const float Lift = 20;
    const float HeartSize = 40;

    readonly Element? thing;
    readonly bool chosen;

    /// <param name="icon">What is in it, null if it is empty.</param>
    /// <param name="ware">Its number, from which it has its colour.</param>
    /// <param name="held">How many.</param>
    /// <param name="chosen">Whether it is the one that is looked at.</param>
    /// <param name="isLoved">Whether somebody has waited for it.</param>
    public Pocket(string? icon = null, int ware = 0, int held = 0, bool chosen = false, bool isLoved = false)
    {
        this.chosen = chosen;
        GivesWay = true;
        FixedHeight = Tallness;
        Rounding = Corner.Card;
        Touchable = Focusable = icon != null;
        if (icon != null)
        {
            var tile = new Tile(icon, ThingSize, Labels.Hue(ware));
            thing = isLoved ? new Marked(tile, new Tile("heart", HeartSize, Role.Bad, round: true)) : tile;
        }
        Add(new Pile
        {
            thing == null ? null : new Column { thing }.Padded(new Padding(0, chosen ? 0 : Lift, 0, 0)).Tall(Tallness).At(Place.Middle),
            new Column
            {
                new Space(),
                new Row { Justify = Place.Middle, FixedHeight = Front }
                    .On(Leather.Pouch, new Padding(0, Gap.Block, 0, 0))
                    .Holding(held > 1 ? new Badge($"×{held}", Colors.Rgb(0x7a4527)) : null),
            }.Tall(Tallness),
        }.Wide());
    }

    protected override void Entered()
    {
        base.Entered();
        if (chosen) thing?.Float(4, 2.4f);
    }
}
