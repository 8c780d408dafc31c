using LanternStreet.Core.Data;
using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Effects;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Text;
using LanternStreet.Game.Shell;

namespace LanternStreet.Game.Finance.Estate;

/// <summary>
/// Four Walls Estates. Homes are shown by their rooms, and Lise Zhai turns every fault into a feature. On the first day there
/// is one room and one button.
/// </summary>
public sealed class AgentPanel : VenuePanel
{
    const int Building = 12, Lise = 29;
    const int FindRoom = 1; // PlayerData.gameStatus

    readonly House firstHome;

    public AgentPanel(GameStage game) : base(game, Building, Lise) => firstHome = game.GameData.AllHouses[0];

    protected override void Entered()
    {
        base.Entered();
        After(.6f, () => Say(Game.Text(Greeting)));
    }

    int Greeting => Game.PlayerData switch
    {
        { gameStatus: FindRoom } => 11141,
        { week: 7 } => 11118,
        _ => 11117,
    };

    protected override IEnumerable<Element?> Fill()
    {
        var isMine = Game.PlayerData.myHouse.id == firstHome.id;
        yield return new HomeView(Game, firstHome) { IsMine = isMine };
        yield return new Label(Game.Text(11119), TextStyle.Head).Centered();
        yield return new Space();
        yield return isMine ? null : new Button(Game.Text(11123))
        {
            Name = "agent.rent",
            Large = true,
            Price = Game.DataManager.PriceOf(firstHome).ToString("#,0"),
            Pressed = () => Rent(firstHome),
        }.At(Place.Middle);
    }

    void Rent(House house)
    {
        if (!Game.DataManager.dealRent(house))
        {
            Say(Game.Text(11134));
            return;
        }
        Refresh();
        Celebrate();
        Say(Game.Text(11133));
    }

    void Celebrate()
    {
        Host?.Play("happy", 2);
        Game.Sound.Play("knock");
        Game.Shower(Spray.Confetti, 1.5f);
    }
}
