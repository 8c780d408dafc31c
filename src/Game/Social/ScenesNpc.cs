namespace LanternStreet.Game.Social;

/// <summary>The card on a building's counter that shows the contact's name, relationship and hearts.</summary>
public sealed class ScenesNpc : Column
{
    static readonly ParticleStyle TossedHearts = ParticleStyle.Tossed with
    {
        Shape = ParticleStyle.Hearts.Shape,
        Colors = ParticleStyle.Hearts.Colors,
        Size = (30, 52),
    };

    readonly GameStage game;
    readonly PersonView host;
    readonly Npc npc;
    readonly Label closeLevel = new("", TextStyle.Body.Strong, Theme.Soft) { Pivot = new SKPoint(0, .5f) };
    readonly Label progress = new("", TextStyle.Note, Theme.Soft);
    readonly Label actionNote = new("", TextStyle.Note, Theme.Soft);

    /// <summary>A partner's warning, or else what the next heart unlocks.</summary>
    readonly Label importantNote = new Label("", TextStyle.Note.Strong, Theme.Bad).ShrinkToFit();
    readonly HeartRow hearts = new();

    /// <summary>Whether the player can choose an action here, also if today's is used up. False until the contact has been greeted.</summary>
    public bool HasActions { get; set; }

    /// <summary>Called when the animation has filled a new heart.</summary>
    public Action? HeartGiven { get; init; }

    /// <param name="game">The stage.</param>
    /// <param name="host">The figure of the contact.</param>
    /// <param name="npc">The contact's relationship with the player.</param>
    public ScenesNpc(GameStage game, PersonView host, Npc npc)
    {
        this.game = game;
        this.host = host;
        this.npc = npc;
        this.WithSurface(Surfaces.CardOf(Theme.Paper), (Gap.Edge, Gap.Inner));
        var name = new Label(game.DataManager.GetContactNameById(npc.id), TextStyle.Head).ShrinkToFit();
        Add(new Row(Gap.Block) { name.Grow(), hearts });
        Add(new Row(Gap.Block) { closeLevel.Grow(), progress });
        var likesButton = new Button(game.Text(Txt.Likes), small: true)
        {
            Name = "host.likes",
            Icon = "like",
            Kind = ButtonKind.Secondary,
            Pressed = () => new LikingsPanel(game, npc).Open(game),
        };
        Add(new Row(Gap.Block) { new Column { importantNote, actionNote }.Grow(), likesButton });
        Refresh();
    }

    /// <summary>Shows the current closeness without an animation.</summary>
    public void Refresh()
    {
        RefreshLabels();
        hearts.Show(game.DataManager.Closeness.HeartsOf(npc));
    }

    /// <summary>Says whether today's action with the contact is still open.</summary>
    public void RefreshActionNote() =>
        actionNote.Text = HasActions ? game.Text(npc.Interacted ? Txt.ActionUsed : Txt.OneActionADay) : "";

    /// <summary>Animates a change: its label flies into the next heart, which then fills.</summary>
    public void Show(CloseChange change)
    {
        if (!OnStage)
        {
            Refresh();
            return;
        }
        new ClosenessGainView(game, change).FlyInto(hearts.Next, () =>
        {
            RefreshLabels();
            hearts.Next.Pop();
            hearts.Fill(game.DataManager.Closeness.HeartsOf(npc)).Then(() =>
            {
                if (change.NewHeart) CelebrateNewHeart();
            });
        });
    }

    void RefreshLabels()
    {
        closeLevel.Text = game.DataManager.getNpcLevelName(npc);
        progress.Text = ClosenessText.Progress(game, npc);
        progress.Visible = progress.Text != "";
        importantNote.Text = ClosenessRules.IsNeglected(npc)
            ? string.Format(game.Text(Txt.PartnerWaits), ClosenessRules.DaysUntilPartnerLeaves(npc))
            : ClosenessText.NextHeart(game, npc);
        importantNote.Visible = importantNote.Text != "";
        RefreshActionNote();
    }

    void CelebrateNewHeart()
    {
        game.Sound.Play(Sfx.Star3);
        closeLevel.Pop();
        hearts.Newest.Pop(.5f);
        hearts.Newest.Burst(ParticleStyle.Hearts, 16);
        host.Burst(TossedHearts, 14);
        host.Play("happy", 2);
        HeartGiven?.Invoke();
    }

    static class Txt
    {
        public const int OneActionADay = 740002;
        public const int ActionUsed = 740003;
        public const int Likes = 741013;
        public const int PartnerWaits = 742356;
    }
}
