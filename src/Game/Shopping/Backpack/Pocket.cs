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
        CanShrink = true;
        FixedHeight = Tallness;
        CornerRadius = Corner.Card;
        Touchable = Focusable = icon != null;
        if (icon != null)
        {
            var tile = new IconTile(icon, ThingSize, Labels.Hue(ware));
            thing = isLoved ? new BadgeAnchor(tile, new IconTile("heart", HeartSize, Theme.Bad, round: true)) : tile;
        }
        Add(new ZStack
        {
            thing == null ? null : new Column { thing }.Padding(new Padding(0, chosen ? 0 : Lift, 0, 0)).FixedHeight(Tallness).AlignSelf(Alignment.Center),
            new Column
            {
                new Space(),
                new Row { Justify = Alignment.Center, FixedHeight = Front }
                    .WithSurface(Leather.Pouch, new Padding(0, Gap.Block, 0, 0))
                    .WithChildren(held > 1 ? new Badge($"×{held}", Colors.Rgb(0x7a4527)) : null),
            }.FixedHeight(Tallness),
        }.Grow());
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (chosen) thing?.Float(4, 2.4f);
    }
}
