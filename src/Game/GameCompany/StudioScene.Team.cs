using LanternStreet.Game.GameCompany.Team;

namespace LanternStreet.Game.GameCompany;

// What the player can press in the room: the people, their bubbles and the fridge.
public sealed partial class StudioScene
{
    /// <summary>Opens a panel for something new, unless the company cannot pay for it.</summary>
    void OpenFundedPanel(Func<Sheet> create)
    {
        if (!LowFundsDialog.ShowIfNeeded(Game)) OpenPanel(create());
    }

    void OpenFridge()
    {
        Life.Fridge.Open();
        OpenFundedPanel(() => new IceBoxPanel(Game));
    }

    void VisitDesk(GameCompanyStaff staff) => OpenPanel(new StaffDeskPanel(Game, staff));

    void VisitBoss() => OpenPanel(new PlayerAttrPanel(Game));

    void TalkTo(GameCompanyStaff staff)
    {
        if (Life.StaffTalks.FindTalk(staff) is { } talk) Game.Events.Start(talk, Refresh);
    }
}
