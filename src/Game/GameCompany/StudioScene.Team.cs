using LanternStreet.Game.GameCompany.Team;

namespace LanternStreet.Game.GameCompany;

// What the player can press in the room: the people, their bubbles and the fridge.
public sealed partial class StudioScene
{
    const float SecondsBetweenBugs = .28f;
    const float SecondsUntilBossBug = .55f;

    int knownUnderpaid;

    /// <summary>Says how many people earn too little, on arrival and when somebody has come to expect more.</summary>
    void MentionUnderpaid()
    {
        var underpaid = Life.Personnel.Underpaid.Count();
        var isNews = underpaid > knownUnderpaid;
        knownUnderpaid = underpaid;
        if (!isNews) return;
        var text = string.Format(Game.Text(TeamTxt.Underpaid), underpaid);
        if (!team.SayByAssistant(text)) Notify(text, SecondsOfWarning);
    }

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

    /// <summary>Lets a bug fly to the counter from each of these desks, and from the boss.</summary>
    void ShowBugs(IReadOnlyList<int> desks)
    {
        Run(team.SendBugs(desks, Plate, SecondsBetweenBugs));
        After(SecondsUntilBossBug, () => StudioTeamView.SendBug(Boss, Plate));
    }

    void TalkTo(GameCompanyStaff staff)
    {
        if (Life.StaffTalks.FindTalk(staff) is { } talk) Game.Events.Start(talk);
    }

    /// <summary>Lets somebody who asks for a word have it before an action of the player. Returns false if nobody does.</summary>
    bool HearFirst(Action resume) => HearFirst(FindResigning() ?? FindSpeaker(), resume);

    bool HearFirst(GameCompanyStaff? staff, Action resume)
    {
        if (staff == null || Life.StaffTalks.FindTalk(staff) is not { } talk) return false;
        Game.Events.Start(talk, resume);
        return true;
    }

    /// <summary>
    /// An idea is heard at the door, because it is forgotten once the boss has left. So is a wish to resign, which should not be brought up then.
    /// </summary>
    protected override void GoOut(Action goOut)
    {
        if (!HearFirst(FindSpeaker(), resume: () => GoOut(goOut))) goOut();
    }

    static class TeamTxt
    {
        public const int Underpaid = 769899;
    }
}
