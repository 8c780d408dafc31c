using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Social;

/// <summary>The five kinds of a treat or a date, each with its cost, its effects and what the player knows about it.</summary>
sealed class OutingChoicePanel : HeaderSheet
{
    const float SheetWidth = 1820;

    readonly GameStage game;
    readonly Npc npc;
    readonly int[] kinds;
    readonly Grid cards;
    bool hasChosen;

    /// <summary>Called with the chosen kind, after the sheet has closed.</summary>
    public required Action<int> Chosen { get; init; }

    /// <summary>Called when the player closes the sheet without a choice.</summary>
    public Action? Dismissed { get; init; }

    public OutingChoicePanel(GameStage game, Npc npc, ActionName action, int[] kinds)
        : base(null, TitleOf(game, npc, action), SubtitleOf(game, npc, action), NpcActionDefinition.All[action].Color)
    {
        this.game = game;
        this.npc = npc;
        this.kinds = kinds;
        FixedWidth = SheetWidth;
        cards = new Grid(kinds.Length, Gap.Block);
        Add(cards);
        Add(new StateSubscription(game, Refresh));
        Closed = () =>
        {
            if (!hasChosen) Dismissed?.Invoke();
        };
    }

    static string TitleOf(GameStage game, Npc npc, ActionName action) => string.Format(
        game.Text(action == ActionName.Date ? Txt.DateWith : Txt.TreatFor), game.DataManager.GetContactNameById(npc.id));

    static string SubtitleOf(GameStage game, Npc npc, ActionName action)
    {
        var actions = game.DataManager.NpcActions;
        return string.Format(game.Text(Txt.Terms), actions.GainOf(npc, action), actions.ChanceOf(npc, action));
    }

    void Refresh()
    {
        ShowPurse(new Purse($"{game.PlayerData.money:N0}"));
        cards.Clear();
        foreach (var kind in kinds) cards.Add(new interactiveBtn(game, npc, kind, () => Propose(kind)));
    }

    void Propose(int kind)
    {
        if (hasChosen || game.GlobalTip.ShowIfRefused(game.DataManager.Outings.RefusalOf(kind))) return;
        hasChosen = true;
        Close();
        Chosen(kind);
    }

    static class Txt
    {
        public const int TreatFor = 741024;
        public const int DateWith = 741025;
        public const int Terms = 741026;
    }
}
