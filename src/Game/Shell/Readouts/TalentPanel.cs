namespace LanternStreet.Game.Shell.Readouts;

/// <summary>
/// The five attributes and the free points to spend on them. It slides in from below when it is called, and for a moment
/// when an attribute has changed.
/// </summary>
sealed class TalentPanel : Row
{
    const int FreePoints = 81014;
    const float Outside = -120;
    const float Slide = .3f;
    const float Looks = 3.2f;

    static readonly SKColor Gold = Colors.Rgb(0xffd98a);

    readonly GameStage game;
    readonly float inside;
    readonly Label points = new("", TextStyle.Lead, Gold);
    readonly TalentRow[] rows;

    /// <summary>The player has called it: it stays.</summary>
    bool isOpen;

    /// <param name="game">Whose attributes.</param>
    /// <param name="inside">How far above the lower edge it stands.</param>
    /// <param name="spends">Whether free points can be spent here, or only changes are shown.</param>
    public TalentPanel(GameStage game, float inside, bool spends = true) : base(Gap.Block)
    {
        this.game = game;
        this.inside = inside;
        Padding = (Gap.Block, Gap.Tight);
        Surface = Surfaces.Dark;
        BitmapCacheMargin = Gap.Edge;
        Dock = (Alignment.Center, Alignment.End);
        Margin = new Padding(Gap.Edge, 0, Gap.Edge, Outside);
        Touchable = true;
        Visible = false;
        rows = [.. Talent.All.Select(talent => AddChild(new TalentRow(game, talent, spends)))];
        Add(new StateSubscription(game, Refresh));
        if (!spends) return;
        Add(new Column
        {
            new Label(game.Text(FreePoints), TextStyle.Tiny, Gold).Centered(),
            points.Centered(),
        });
    }

    public void Toggle()
    {
        if (isOpen) HideTalentPanel();
        else ShowTalentPanel();
    }

    void ShowTalentPanel()
    {
        isOpen = true;
        SlideTo(inside);
    }

    void HideTalentPanel()
    {
        isOpen = false;
        SlideTo(Outside);
    }

    void Refresh()
    {
        points.Text = game.PlayerData.point.ToString();
        var changed = rows.Count(row => row.Refresh());
        if (changed == 0 || isOpen) return;
        SlideTo(inside);
        After(Looks, HideTalentPanel).Named(nameof(Looks));
    }

    void SlideTo(float above)
    {
        StopMotions(nameof(Looks));
        StopMotions(nameof(SlideTo));
        Visible = true;
        var start = Margin.Bottom;
        Animate(Slide, at => Margin = Margin with { Bottom = float.Lerp(start, above, at) }, Ease.OutCubic)
            .Named(nameof(SlideTo)).Then(() => Visible = above > 0);
    }
}
