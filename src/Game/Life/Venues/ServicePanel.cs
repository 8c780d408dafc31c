using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Life.Venues;

/// <summary>
/// A place that sells services. One is paid for, takes its hours and does its good at once; then the role is seen at it for a
/// few seconds.
/// </summary>
public abstract class ServicePanel(GameStage game, int senceID, int host) : VenuePanel(game, senceID, host)
{
    const int Free = 11180;
    const int Tired = 69250;
    const int Short = 68352;

    bool hasChanged;

    /// <summary>What the role is seen doing. By then it has been served.</summary>
    protected abstract ActivityAnimation Show(Services service);

    /// <summary>Called when the role has been served and seen.</summary>
    protected virtual void Served(Services service) { }

    /// <summary>Has the role served, unless something is missing for it. Whoever is only tired is offered a remedy.</summary>
    public void ClickService(Services service)
    {
        var life = Game.DataManager;
        if (life.Services.RefusalOf(service) is not 0 and var reason)
        {
            if (reason == SharedTxt.TooTired) life.EnergyLogic(Game.Text(reason));
            else Game.GlobalTip.showTips(Game.Text(reason), 1.2);
            return;
        }
        var closer = life.Services.Serve(service);
        var moment = Show(service);
        Watch(moment with { Outcomes = [.. OutcomesOf(service), .. moment.Outcomes] }, () =>
        {
            ComeCloser(closer);
            Served(service);
        });
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Game.DataManager.changePlayerEvent += Look;
    }

    protected override void OnExitStage() => Game.DataManager.changePlayerEvent -= Look;

    void Look() => hasChanged = true;

    /// <summary>Whoever was too tired may have been helped on the spot, and the offers no longer say so.</summary>
    protected override void Update(float seconds)
    {
        if (!hasChanged || IsWatching) return;
        hasChanged = false;
        Refresh();
    }

    /// <summary>The card on which a service is offered.</summary>
    /// <param name="service">What is offered.</param>
    /// <param name="verb">What is written on its button.</param>
    /// <param name="picture">How it looks.</param>
    /// <param name="mark">Something small on the picture.</param>
    private protected ServiceCard OfferOf(Services service, string verb, Element picture, Badge? mark = null)
    {
        var life = Game.DataManager;
        var price = life.Services.PriceOf(service);
        var reason = life.Services.RefusalOf(service);
        var button = new Button(verb, small: true)
        {
            Name = $"service.{service.id}",
            Price = price == 0 ? Game.Text(Free) : price.ToString(),
            Kind = reason is 0 or SharedTxt.TooTired ? ButtonKind.Main : ButtonKind.Locked,
            Pressed = () => ClickService(service),
        };
        var missing = reason switch
        {
            0 => "",
            SharedTxt.TooTired => Game.Text(Tired),
            SharedTxt.NoMoney => string.Format(Game.Text(Short), price - Game.PlayerData.money),
            _ => Game.Text(reason),
        };
        var name = life.Services.GetServiceName(service);
        var outcomes = OutcomesOf(service);
        return new ServiceCard(Game, picture, name, service.costTime, button, outcomes, missing, mark);
    }

    IEnumerable<Outcome> OutcomesOf(Services service) =>
    [
        .. Outcome.OnVitals(Game, service.energy, service.healthy, service.press),
        .. Outcome.OnTalents(Game, service.Effect.Attributes),
    ];
}
