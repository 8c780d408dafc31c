using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Shopping.Backpack;

// What the buttons do: use, give or discard the selected good, and buy a larger backpack.
public sealed partial class InventoryPanel
{
    const double TipSeconds = 1.5;
    const float FlyingItemSize = 120;

    /// <summary>Consumes one piece of the selected good.</summary>
    void useProp()
    {
        var source = selectedPicture!;
        var good = Life.GetGoodsDataById(selectedId)!;
        var story = StoryEventController.StoryOf(good);
        if (!Life.Backpack.useProp(selectedId)) return;
        game.Sound.Play(Sfx.Pop);
        source.SendSprites(vitals, source.Sprite, SKColors.White, count: 1, FlyingItemSize);
        Refresh();

        // Whoever has moved to the button can go on with the same good, but not with the next one, nor waste a piece.
        if (selectedId == good.shopId && Life.Backpack.WarningOfUse(good) == null) Stage.OfferAgain(Find("bag.use"));
        if (story != null) game.Events.Start(story);
    }

    /// <summary>Closes the panel and reports the selected good as the present.</summary>
    void giveProp()
    {
        Close();
        onPresentChosen!(selectedId);
    }

    /// <summary>Asks for confirmation, then throws one piece of the selected good away.</summary>
    void discardProp()
    {
        var good = Life.GetGoodsDataById(selectedId)!;
        var question = string.Format(game.Text(Txt.ConfirmDiscard), Life.GetPropName(good.shopId));
        var warning = game.Text(Txt.DiscardIsFinal);
        var discardButton = new Button(game.Text(Txt.Discard))
        {
            Name = "bag.discarded",
            Kind = ButtonKind.Danger,
            Pressed = () =>
            {
                Life.Backpack.Discard(good.shopId);
                Refresh();
            },
        };
        var picture = new ItemPicture(good, ItemPicture.CardSize);
        new ConfirmDialog(picture, question, warning, null, CancelButton(), discardButton).Open(game);
    }

    /// <summary>Offers the next size of the backpack, with its capacity, required attributes and price.</summary>
    void ShowUpgrade()
    {
        if (Life.Backpack.NextSize is not { } size)
        {
            game.GlobalTip.showTips(game.Text(Txt.AlreadyLargest), TipSeconds);
            return;
        }
        var title = string.Format(game.Text(Txt.UpgradeTitle), Life.getInventoryMax(), size.capacity);
        var requirements = new Column(Gap.Tight)
        {
            new Flow(Gap.Tight).WithChildren(RequirementChips(size)),
            OverspendingWarning.LabelOf(game, size.cost),
        };
        var upgradeButton = new Button(game.Text(Txt.Upgrade))
        {
            Name = "bag.enlarge",
            Kind = Life.Backpack.CanUpgrade ? ButtonKind.Main : ButtonKind.Locked,
            Price = $"{size.cost:#,0}",
            Pressed = upgrade,
        };
        new ConfirmDialog("bag", Theme.Gold, title, game.Text(Txt.UpgradeRequirements), requirements, CancelButton(), upgradeButton).Open(game);
    }

    /// <summary>Buys the next size of the backpack.</summary>
    void upgrade()
    {
        if (!Life.Backpack.upgrade()) return;
        Refresh();
        header.Burst(ParticleStyle.Stars);
        game.Sound.Play(Sfx.Buy);
    }

    Button CancelButton() => new(game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };

    /// <summary>The attributes that a size requires, and the coins that are missing for it.</summary>
    IEnumerable<Chip> RequirementChips(BagUpgrade size)
    {
        foreach (var kind in Attributes.Kinds.Where(kind => size.RequiredAttributes[kind] > 0))
            yield return RequirementChip(kind, size);

        var missing = size.cost - game.PlayerData.money;
        if (missing <= 0) yield break;
        yield return new Chip(string.Format(game.Text(SharedTxt.CoinsMissing), $"{missing:#,0}"), Theme.Bad, "coin");
    }

    Chip RequirementChip(AttributeKind kind, BagUpgrade size)
    {
        var style = AttributeStyle.For(kind);
        var current = game.PlayerData.Attributes[kind];
        var required = size.RequiredAttributes[kind];
        var color = current < required ? Theme.Bad : Theme.Good;
        return new Chip($"{game.Text(style.NameTextId).Trim()} {current:#,0} / {required:#,0}", color, style.Icons[0]);
    }
}
