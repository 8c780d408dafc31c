namespace LanternStreet.Game.Social;

/// <summary>
/// The card on the counter: who works here, what they are to the role, and the hearts they have given. What brings them closer
/// flies into the heart that is filling.
/// </summary>
public sealed class ScenesNpc : Column
{
    const int NewHeart = 28; // the sound

    static readonly ParticleStyle Joy = ParticleStyle.Tossed with { Shape = ParticleStyle.Hearts.Shape, Colors = ParticleStyle.Hearts.Colors, Size = (30, 52) };

    readonly GameStage game;
    readonly PersonView host;
    readonly Npc npc;
    readonly Label closeLevel = new("", TextStyle.Body, Theme.Soft) { Pivot = new SKPoint(0, .5f) };
    readonly Label progress = new("", TextStyle.Note, Theme.Soft);
    readonly HeartRow hearts = new();

    /// <summary>Called when they have given a heart, and everybody has seen it.</summary>
    public Action? HeartGiven { get; init; }

    /// <param name="game">The life.</param>
    /// <param name="host">Whoever stands behind the counter.</param>
    /// <param name="npc">How they stand with the role.</param>
    public ScenesNpc(GameStage game, PersonView host, Npc npc)
    {
        this.game = game;
        this.host = host;
        this.npc = npc;
        this.WithSurface(Surfaces.CardOf(Theme.Paper), (Gap.Edge, Gap.Block));
        Add(new Row(Gap.Wide)
        {
            new Column { new Label(game.DataManager.GetContactNameById(npc.id), TextStyle.Head).ShrinkToFit(), closeLevel }.Grow(),
            new Column(Gap.Tiny) { hearts, progress.AlignSelf(Alignment.End) },
        });
        Refresh();
    }

    /// <summary>Shows how close they are now.</summary>
    public void Refresh()
    {
        Write();
        hearts.Show(Closeness);
    }

    /// <summary>What has been gained flies into the heart, which fills.</summary>
    public void Show(CloseChange change)
    {
        if (!OnStage)
        {
            Refresh();
            return;
        }
        new ClosenessGainView(game, change).Fly(hearts.Next, () =>
        {
            Write();
            hearts.Next.Pop();
            hearts.Fill(Closeness).Then(() =>
            {
                if (change.NewHeart) Celebrate();
            });
        });
    }

    float Closeness => game.DataManager.Closeness.HeartSize(npc) is > 0 and var size
        ? npc.Level + Math.Clamp((float)npc.close / size, 0, .99f)
        : npc.Level;

    void Write()
    {
        closeLevel.Text = game.DataManager.getNpcLevelName(npc);
        var size = game.DataManager.Closeness.HeartSize(npc);
        progress.Visible = size > 0;
        progress.Text = $"{npc.close} / {size}";
    }

    void Celebrate()
    {
        game.Sound.Play(NewHeart);
        closeLevel.Pop();
        hearts.Newest.Pop(.5f);
        hearts.Newest.Burst(ParticleStyle.Hearts, 16);
        host.Burst(Joy, 14);
        host.Play("happy", 2);
        HeartGiven?.Invoke();
    }
}
