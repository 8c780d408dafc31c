using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Events;

/// <summary>Shows an event face to face. The other person stays until a line names another.</summary>
sealed class FaceDialogPanel : Node, IEventPresenter
{
    readonly GameStage game;
    readonly FaceToFaceTalk talk;
    int contactId;

    public Presentation Presentation => Presentation.FaceToFace;
    public IConversation Conversation => talk;
    public Node KeyTarget => talk;

    public FaceDialogPanel(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        talk = AddChild(new FaceToFaceTalk(PlayerAppearance.Of(game.PlayerData), game.Text(EventTxt.You)));
    }

    public void Show(EventPage page, bool showsPeople)
    {
        if (page.ContactId != 0) contactId = page.ContactId;
        var other = contactId == 0 ? null : Wardrobe.Shared.GetPerson(contactId.ToString());
        if (other != null) talk.ShowOther(other);
        talk.ShowsPeople = showsPeople;

        var line = page.Line;
        if (line.Speaker == LineSpeaker.Player)
        {
            talk.ShowPlayerLine(line.Text);
            talk.Act(otherAnimation: line.Reaction, playerAnimation: line.Gesture);
            return;
        }
        if (line.Speaker == LineSpeaker.Narrator || other == null) talk.ShowNarration(line.Text);
        else talk.ShowOtherLine(other, game.DataManager.GetContactNameById(contactId), line.Text);
        talk.Act(otherAnimation: line.Gesture, playerAnimation: line.Reaction);
    }
}
