namespace LanternStreet.Game.Social.Phone;

/// <summary>The talk in which a contact proposes an investment in person.</summary>
public sealed class InvestDialogue : HeaderSheet
{
    const float SheetWidth = 700;
    const float ChatHeight = 680;

    /// <param name="game">The stage.</param>
    /// <param name="talk">The conversation, from <see cref="ProposalRules.startInvestDia"/>.</param>
    /// <param name="host">The figure of the contact, which reacts to a purchase.</param>
    public InvestDialogue(GameStage game, CallPlayer talk, PersonView host)
        : base(building: null, game.DataManager.GetContactNameById(talk.npc.id), game.Text(PhoneTxt.Proposal), Theme.Good)
    {
        FixedWidth = SheetWidth;
        BackdropDimming = .4f;

        // At the side of the screen where the contact does not stand.
        var side = host.StageBounds.MidX > Stage.Width / 2 ? Alignment.Start : Alignment.End;
        Dock = (side, Alignment.Center);
        Margin = Gap.Huge;

        var closeButton = new Button(game.Text(PhoneTxt.Close)) { Name = "proposal.close", Visible = false, Pressed = Close };
        var chat = new CallChatView(game)
        {
            Ended = () => closeButton.Visible = true,
            Chosen = outcome =>
            {
                host.Play(outcome.Bought != null ? "cheer" : "think", 2);
                if (outcome.Bought != null) host.Burst(ParticleStyle.Confetti);
            },
        };
        Add(new Column(Gap.Inner) { chat, closeButton }.FixedHeight(ChatHeight));
        After(0, () => chat.Play(talk));
    }
}
