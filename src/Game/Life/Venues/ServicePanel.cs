using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Life.Venues;

/// <summary>The base of the venues that sell rows of the table Services.</summary>
public abstract class ServicePanel(GameStage game, int placeId, int hostId) : VenuePanel(game, placeId, hostId)
{
    readonly Column menu = new(Gap.Block);
    ScrollArea? menuScrollArea;
    bool needsRefresh;

    /// <summary>Runs the rule of a service that is not refused, and then shows it.</summary>
    protected abstract void Serve(Services service);

    /// <summary>Buys a service, or shows why it is refused. A player who is only too tired is offered an energy refill.</summary>
    public void ClickService(Services service)
    {
        if (!Game.GlobalTip.ShowIfRefused(Life.Services.RefusalOf(service))) Serve(service);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Life.changePlayerEvent += OnPlayerChanged;
    }

    protected override void OnExitStage() => Life.changePlayerEvent -= OnPlayerChanged;

    void OnPlayerChanged() => needsRefresh = true;

    /// <summary>Refreshes the cards after the player has changed, for example through an energy refill.</summary>
    protected override void Update(float seconds)
    {
        if (!needsRefresh || IsPlayingActivity) return;
        needsRefresh = false;
        Refresh();
    }

    /// <summary>Creates the card of a service, with its price, its effects and the reason for a refusal.</summary>
    private protected ServiceCard CreateCard(
        Services service, string buttonText, Element picture, Badge? badge = null, string description = "")
    {
        var price = Life.Services.PriceOf(service);
        var refusal = Life.Services.RefusalOf(service);
        var button = new Button(buttonText)
        {
            Name = $"service.{service.id}",
            Price = price == 0 ? Game.Text(ServiceTxt.Free) : price.ToString(),
            Kind = refusal is { IsFinal: true } ? ButtonKind.Locked : ButtonKind.Main,
            Pressed = () => ClickService(service),
        };
        var name = Life.Services.GetServiceName(service);
        var effects = EffectCaption.OfOffer(Game, service.Effect);
        return new ServiceCard(Game, picture, name, service.costTime, button, effects, NoteOn(service, refusal), [badge, TaskBadge(service)], description);
    }

    Badge? TaskBadge(Services service) =>
        Life.AskedActions.IsAskedFor(service) ? new Badge(Game.Text(ServiceTxt.Task), Theme.Good) : null;

    /// <summary>Why a service is refused, or that the player will collapse after it or overspend, or empty.</summary>
    string NoteOn(Services service, Refusal? refusal)
    {
        if (refusal == Refusal.TooTired) return string.Format(Game.Text(ServiceTxt.NeedsEnergy), ServiceRules.EnergyToBegin(service));
        var isAfterMidnight = Game.PlayerData.hour < SleepRules.WakeUpHour;
        if (refusal == Refusal.ClosingTime) return Game.Text(isAfterMidnight ? ServiceTxt.Closed : ServiceTxt.ClosingNote);
        var price = Life.Services.PriceOf(service);
        if (refusal != null) return Game.Text(refusal, price);
        var usesLastEnergy = service.energy < 0 && Game.PlayerData.energy + service.energy <= 0;
        return usesLastEnergy ? Game.Text(SharedTxt.LastEnergy) : OverspendingWarning.Of(Game, price) ?? "";
    }

    /// <summary>Shows the rows of the menu below each other. They scroll if there are more than fit.</summary>
    protected Element CreateMenu(IEnumerable<Element> rows, int rowsThatFit)
    {
        menu.Clear();
        menu.WithChildren(rows);
        return menu.Children.Count <= rowsThatFit ? menu : menuScrollArea ??= new ScrollArea(menu);
    }

    /// <summary>Lets the host talk about a service that was just sold.</summary>
    protected void ShowHostLineOn(Services service)
    {
        if (Life.Services.DrawHostLine(service, Game.Random) is not { Length: > 0 } line) return;
        Host?.Play("speak", 1);
        Host?.Say(line);
    }
}
