using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Shopping.Backpack;

// What happens to the things in the backpack, and to the backpack itself.
public sealed partial class InventoryPanel
{
    static readonly AttributeKind[] DemandOrder =
        [AttributeKind.Leader, AttributeKind.Passion, AttributeKind.Foresight, AttributeKind.Social, AttributeKind.Iq];

    void useProp()
    {
        var from = thing!;
        var icon = Life.GetGoodsDataById(chosen)!.sprite;
        if (!Life.Backpack.useProp(chosen)) return;
        game.Sound.Play(Swallow);
        from.SendSprites(vitals, ParticleShapes.Icon(icon), from.Color, count: 1, ThingSize * .7f);
        Refresh();
    }

    void giveProp()
    {
        Close();
        given!(chosen);
    }

    void discardProp()
    {
        var good = Life.GetGoodsDataById(chosen)!;
        var name = Life.GetPropName(chosen);
        new ConfirmDialog(good.sprite, Labels.Hue(chosen), $"{game.Text(ThrowAway)}{game.GameData.Pick("：", "：", ": ")}{name}?", "",
            new Button(game.Text(No)) { Kind = ButtonKind.Secondary },
            new Button(game.Text(ThrowAway))
            {
                Name = "bag.discarded",
                Kind = ButtonKind.Danger,
                Pressed = () =>
                {
                    Life.Backpack.Discard(good.shopId);
                    Refresh();
                },
            }).Open(game);
    }

    /// <summary>A larger backpack: how much more goes in, who may carry it, and what it costs.</summary>
    void ShowUpgrade()
    {
        if (Life.Backpack.NextSize is not { } bag)
        {
            game.GlobalTip.showTips(game.Text(Largest), 1.5);
            return;
        }
        var demands = new Flow(Gap.Tight).WithChildren(DemandOrder.Select(kind => DemandChip(kind, bag)));
        new ConfirmDialog(new IconTile("bag", 96, Theme.Gold, round: true), $"{Life.getInventoryMax()} → {bag.capacity}", "", demands,
            new Button(game.Text(No)) { Kind = ButtonKind.Secondary },
            new Button(game.Text(Upgrade))
            {
                Name = "bag.enlarge",
                Kind = Life.Backpack.CanUpgrade ? ButtonKind.Main : ButtonKind.Locked,
                Price = $"{bag.cost:#,0}",
                Pressed = upgrade,
            }).Open(game);
    }

    void upgrade()
    {
        if (!Life.Backpack.upgrade()) return;
        Refresh();
        head.Burst(ParticleStyle.Stars);
        game.Sound.Play("buy");
    }

    Chip DemandChip(AttributeKind kind, BagUpgrade bag)
    {
        var talent = Talent.For(kind);
        var has = game.PlayerData.Attributes[kind];
        var asked = bag.RequiredAttributes[kind];
        return new Chip($"{game.Text(talent.Name).Trim()} {has} / {asked}", has < asked ? Theme.Bad : Theme.Good, talent.Icons[0]);
    }
}
