using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Life.Venues;

/// <summary>A venue whose services are a grid of pictures. The card below the grid sells the selected one.</summary>
public abstract class ServiceMenuPanel(GameStage game, int placeId, int hostId) : ServicePanel(game, placeId, hostId)
{
    const float CardHeight = 236;
    const float FooterHeight = 60;
    const int RowsThatFit = 2;
    const float BadgeInset = .25f;

    Services? selected;

    /// <summary>The services on offer.</summary>
    protected virtual IReadOnlyList<Services> Menu => field ??= [.. Life.Services.At(Sence.id)];

    protected abstract ServiceMenuStyle Style { get; }

    int UsualHours => Menu.CountBy(service => service.costTime).MaxBy(group => group.Value).Key;

    protected override string WelcomeLine() => IsStaff ? "" : Greet(Style.GreetingIds);

    protected override bool ShowsPressure => true;

    bool IsStaff => WorkplacePanel.IsPlayersWorkplace(Game, Sence.id);

    /// <summary>Creates the picture of a service in the grid. It is stretched to the size of its tile.</summary>
    protected abstract Element CreateTilePicture(Services service);

    /// <summary>Creates the picture on the card of the selected service. It needs a fixed width.</summary>
    protected abstract Element CreateCardPicture(Services service);

    protected sealed override IEnumerable<Element?> Fill()
    {
        selected ??= Menu.FirstOrDefault(service => Life.Services.RefusalOf(service) == null) ?? Menu[0];
        var rows = Menu.Chunk(Style.Columns).Select(row => new Grid(Style.Columns, Gap.Inner).WithChildren(row.Select(CreateTile)));
        var menu = CreateMenu(rows, RowsThatFit);
        yield return menu;

        var description = Life.Services.GetServiceDescription(selected);
        var card = CreateCard(selected, Game.Text(Style.BuyTextId), CreateCardPicture(selected), description: description);
        card.MinHeight = CardHeight;
        if (menu is ScrollArea) card.Grow = 0;
        yield return card;
        yield return CreateFooter();
    }

    Card CreateTile(Services service)
    {
        var tile = new Card(gap: Gap.Tight)
        {
            Name = $"menu.{service.id}",
            Padding = Gap.Inner,
            IsSelected = service == selected,
            Pressed = () => Select(service),
        };
        var picture = CreateTilePicture(service);
        tile.Add(service.costTime == UsualHours
            ? picture
            : new BadgeAnchor(picture, new Badge(DurationText.Hours(Game, service.costTime), Theme.Info)) { Overhang = -BadgeInset });
        if (Style.ShowsNames) tile.Add(new Label(Life.Services.GetServiceName(service), TextStyle.Body.Strong).Centered());
        var chips = new Row(Gap.Tiny) { new Chip($"−{Life.Services.PriceOf(service)}", Theme.Price, "coin") };
        tile.Add(chips.WithChildren(ShortEffectsOf(service)).AlignSelf(Alignment.Center));
        return tile;
    }

    /// <summary>
    /// What a service would change now, as icons with numbers, so that the tiles can be compared. A poster has room for the first
    /// effect only.
    /// </summary>
    IEnumerable<Chip> ShortEffectsOf(Services service) => EffectCaption.OfOffer(Game, service.Effect)
        .Where(effect => effect.Amount != 0)
        .Take(Style.ShowsNames ? int.MaxValue : 1)
        .Select(effect => effect.ToShortChip());

    Row CreateFooter() => new Row(Gap.Inner)
    {
        new Icon("info", 28, Theme.Soft),
        new Label(Game.Text(Style.NoteTextId), TextStyle.Note, Theme.Soft).Grow(),
        BackToWorkButton.Create(Game, this),
    }.FixedHeight(FooterHeight);

    void Select(Services service)
    {
        var hadFocus = Stage.Focus != null;
        selected = service;
        Refresh();
        if (hadFocus) Stage.MoveFocus(Find($"menu.{service.id}"));
    }
}

/// <summary>The layout and the texts of a <see cref="ServiceMenuPanel"/>.</summary>
/// <param name="ShowsNames">Whether the tiles are wide and show name and energy. A poster has its name in the picture.</param>
/// <param name="BuyTextId">The caption of the button that buys the selected service.</param>
/// <param name="NoteTextId">The line at the bottom that explains how the venue works.</param>
public sealed record ServiceMenuStyle(int Columns, bool ShowsNames, int[] GreetingIds, int BuyTextId, int NoteTextId);
