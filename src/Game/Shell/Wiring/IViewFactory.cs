using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Shell.Wiring;

/// <summary>Creates the views that features contribute to the HUD and to venue panels.</summary>
public interface IViewFactory
{
    /// <summary>Creates the row of buttons at the bottom of the HUD.</summary>
    Element CreateDock();

    /// <summary>Creates the line with the next goal that stands above the dock.</summary>
    Element CreateNextGoal();

    /// <summary>Creates the buttons between the HUD's wallet and its settings button.</summary>
    Element[] CreateWalletButtons();

    /// <summary>Creates the HUD's note that shows the current guided task.</summary>
    Element CreateTaskTracker();

    /// <summary>Opens the panel behind the HUD's cash.</summary>
    void OpenCashPanel();

    /// <summary>Asks whether to play the match-3 game, which is behind the HUD's diamonds.</summary>
    void OfferMatch3();

    /// <summary>Shows a tip that offers the way home and names its cost.</summary>
    Node OfferWayHome(string text);

    /// <summary>Creates the panel that lists one week's income and expenses.</summary>
    Sheet CreateWeekCashFlow(MoneyFlu week);

    /// <summary>Opens the call of a contact who wants a loan back, and returns it.</summary>
    Node OpenIncomingCall(Npc caller);

    /// <summary>Creates the card at the job market that leads to people for the player's own company.</summary>
    Element CreateRecruitingOffer();

    /// <summary>Creates the answer that leads to the rewards of the company's tasks, or none if there is nothing to claim.</summary>
    Button[] CreateClaimButtons();

    /// <summary>Creates the room of the player's company with everything in it but the people.</summary>
    RoomView CreateOffice(int placeId, Light light);

    /// <summary>Creates the room of the player's company with the people who are at work, as the background of a scene.</summary>
    /// <param name="absentId">The employee or contact who has left their place there to speak, or 0.</param>
    RoomView CreateBusyOffice(int placeId, Light light, int absentId);

    /// <summary>Opens the form with which a company is founded.</summary>
    /// <param name="agent">The estate agent, who then rents an office to the company.</param>
    /// <param name="talking">Called with true when the agent begins to speak, and with false after the last word.</param>
    void OpenFounding(PersonView agent, Action<bool> talking);

    /// <summary>Shows a great day of the game company, and calls <paramref name="ended"/> after it.</summary>
    void OpenCeremony(CompanyCeremony ceremony, Action ended);

    /// <summary>Opens the developer panel of the game company, in a test build.</summary>
    /// <param name="showBugs">Lets a bug fly to the counter from each of these desks, and from the boss.</param>
    void OpenStudioCheats(Action<IReadOnlyList<int>> showBugs);

    /// <summary>Opens the developer panel of the online shop, in a test build.</summary>
    /// <param name="showComplains">Lets the complaints pass across the room.</param>
    void OpenShopCheats(Action showComplains);

    /// <summary>Creates the controls for talking to the contact who works in a building.</summary>
    HostOverlay CreateHostOverlay(PersonView host, Npc npc, int placeId);
}
