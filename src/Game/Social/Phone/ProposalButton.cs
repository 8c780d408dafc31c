using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Social.Phone;

/// <summary>
/// Offers to hear a contact's investment proposal, which costs nothing. It is shown only while the contact has one, and stands out only
/// while the player can pay for the investment.
/// </summary>
sealed class ProposalButton : Row
{
    readonly GameStage game;
    readonly PersonView host;
    readonly Npc npc;
    readonly Button button;

    public ProposalButton(GameStage game, PersonView host, Npc npc)
    {
        this.game = game;
        this.host = host;
        this.npc = npc;
        Dock = (Alignment.End, Alignment.Start);
        Margin = Gap.Edge;
        button = AddChild(new Button(game.Text(Txt.HearProposal))
        {
            Name = "host.proposal",
            Icon = "idea",
            Pressed = startInvestDia,
        });
        Add(new StateSubscription(game, Refresh));
    }

    public void Refresh()
    {
        var proposals = game.DataManager.Proposals;
        button.Visible = proposals.InPerson(npc) != null;
        if (proposals.InPerson(npc) is not { } proposal) return;
        button.Kind = proposals.PriceOf(proposal) <= game.PlayerData.money ? ButtonKind.Good : ButtonKind.Secondary;
    }

    void startInvestDia()
    {
        if (game.DataManager.Proposals.startInvestDia(npc) is { } talk) new InvestDialogue(game, talk, host).Open(game);
    }

    static class Txt
    {
        public const int HearProposal = 740524;
    }
}
