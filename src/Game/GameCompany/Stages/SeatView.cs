using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Stages;

/// <summary>
/// A seat at a station. People are dropped on it, or pressed before or after it. Another press sends the person back to the list.
/// </summary>
sealed class SeatView : Pressable, IStaffHolder
{
    const float PortraitShare = .87f;
    const float MarkShare = .34f;
    const float IconShare = .36f;
    const float CandidateOpacity = .45f;

    readonly GameStage game;
    readonly float size;
    readonly string wantedIcon;
    GameCompanyStaff? portrayed;
    GameCompanyStaff? candidate;
    bool isChosen;

    public GameCompanyStaff? Staff { get; private set; }

    /// <summary>Called when the player points at the person on the seat.</summary>
    public Action<GameCompanyStaff>? PointedAt { get; init; }

    /// <param name="game">The stage.</param>
    /// <param name="wantedJob">The <see cref="StaffJob"/> that the station wants, or 0.</param>
    /// <param name="size">The diameter.</param>
    /// <param name="dropped">Called with somebody who is dropped on the seat.</param>
    public SeatView(GameStage game, int wantedJob, float size, Action<GameCompanyStaff> dropped)
    {
        this.game = game;
        this.size = size;
        wantedIcon = StaffJobStyle.Of(wantedJob).Icon;
        AllowsRapidPresses = true;
        CornerRadius = size / 2;
        this.FixedWidth(size).FixedHeight(size);
        Surface = (canvas, _) => DrawEmptySeat(canvas);
        Drag = new Drag { DragsCopy = true, CanStart = () => Staff != null };
        DropTarget = new DropTarget(
            dragged => dragged.Source is IStaffHolder { Staff: not null } && dragged.Source != this,
            dragged => dropped(((IStaffHolder)dragged.Source).Staff!));
    }

    /// <param name="staff">The person on the seat, or null.</param>
    /// <param name="next">Whom a press would bring to the seat, or null. Pointing at an empty seat shows this person.</param>
    /// <param name="isWaiting">Whether the next person who is pressed comes here.</param>
    public void Show(GameCompanyStaff? staff, GameCompanyStaff? next, bool isWaiting)
    {
        Staff = staff;
        candidate = next;
        isChosen = isWaiting || (staff != null && staff == next);
        ShowPortrait();
        Redraw();
    }

    void ShowPortrait()
    {
        var shown = Staff ?? (Hovered ? candidate : null);
        if (shown != portrayed)
        {
            portrayed = shown;
            Clear();
            if (shown != null)
                Add(new Portrait(game.PersonOf(shown), size * PortraitShare, StaffJobStyle.Of(shown.jobId).CreateMark(size * MarkShare)));
        }
        foreach (var portrait in Children) portrait.Opacity = Staff == null ? CandidateOpacity : 1;
    }

    protected override void OnHover(bool over)
    {
        base.OnHover(over);
        ShowPortrait();
        if (over && Staff != null) PointedAt?.Invoke(Staff);
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (isChosen) canvas.Frame(2, 2, size - 4, size - 4, Theme.Main, size / 2 - 2, 4);
        base.DrawOver(canvas);
    }

    void DrawEmptySeat(SKCanvas canvas)
    {
        if (Staff != null) return;
        var radius = size / 2;
        canvas.Dot(radius, radius, radius - 2, Theme.Well);
        using var dashes = SKPathEffect.CreateDash([12, 9], 0);
        using var ring = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 3,
            Color = Theme.Soft.Fade(Hovered ? .9f : .5f),
            PathEffect = dashes,
        };
        canvas.DrawCircle(radius, radius, radius - 4, ring);
        if (portrayed == null) canvas.Icon(wantedIcon, radius, radius, size * IconShare, Theme.Soft.Fade(.5f));
    }
}
