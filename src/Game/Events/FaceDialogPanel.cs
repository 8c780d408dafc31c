using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Events;

/// <summary>Shows an event face to face. The other person stays until a line names another.</summary>
sealed class FaceDialogPanel : Node, IEventPresenter
{
    readonly GameStage game;
    readonly FaceToFaceTalk talk;
    Person? other;
    string otherName = "";
    (int ContactId, int StaffId, string Without) shownOther;

    public Presentation Presentation => Presentation.FaceToFace;
    public IConversation Conversation => talk;
    public Node KeyTarget => talk;

    /// <summary>The layer behind the people.</summary>
    public Node Background => talk.Background;

    public FaceDialogPanel(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        talk = AddChild(new FaceToFaceTalk(PlayerAppearance.Of(game.PlayerData), game.PlayerData.name));
    }

    public void Show(EventPage page, bool showsPeople)
    {
        SetOther(page);
        if (other != null) talk.ShowOther(other);
        talk.ShowsPeople = showsPeople;
        talk.Veil = Daylight.VeilOf(EventBackdrop.LightOf(game, page));

        var line = page.Line;
        if (line.Speaker == LineSpeaker.Player)
        {
            talk.ShowPlayerLine(line.Text);
            talk.Act(otherAnimation: line.Reaction, playerAnimation: line.Gesture);
            return;
        }
        if (line.Speaker == LineSpeaker.Narrator || other == null) talk.ShowNarration(line.Text);
        else talk.ShowOtherLine(other, otherName, line.Text);
        talk.Act(otherAnimation: line.Gesture, playerAnimation: line.Reaction);
    }

    void SetOther(EventPage page)
    {
        // The same person must not come on again with every line.
        var pageOther = (page.ContactId, page.StaffId, page.Without);
        if (pageOther == shownOther || page is { ContactId: 0, StaffId: 0 }) return;
        shownOther = pageOther;

        var life = game.DataManager;
        if (page.ContactId != 0)
        {
            other = ContactAppearance.Of(page.ContactId, page.Without);
            otherName = life.GetContactNameById(page.ContactId);
        }
        else if (life.GameData.AllStaffs.Find(page.StaffId) is { } staff)
        {
            other = Wardrobe.Shared.GetPerson(staff.avatar);
            otherName = life.Staff.getStaffName(staff.id);
        }
    }
}
