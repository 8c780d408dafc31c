using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Stages;

/// <summary>Somebody who can work on a stage. A press or a drag gives the person a seat; a second press takes it back.</summary>
sealed class StaffTile : Card, IStaffHolder
{
    const float NarrowPortrait = 44;
    const float WidePortrait = 52;
    const float TileHeight = 68;
    const float MarkSizeShare = .42f;

    readonly Portrait portrait;

    public GameCompanyStaff Staff { get; }

    GameCompanyStaff? IStaffHolder.Staff => Staff;

    /// <summary>Whether the person sits at a station. The tile then only keeps the place in the list.</summary>
    public bool IsSeated { set => portrait.Opacity = value ? .3f : 1; }

    /// <summary>Called when the player points at the person.</summary>
    public Action<GameCompanyStaff>? PointedAt { get; init; }

    /// <param name="game">The stage.</param>
    /// <param name="staff">The person.</param>
    /// <param name="isWide">Whether there is room for the name.</param>
    public StaffTile(GameStage game, GameCompanyStaff staff, bool isWide) : base(gap: 0)
    {
        var portraitSize = isWide ? WidePortrait : NarrowPortrait;
        Staff = staff;
        Name = $"stage.staff.{staff.Id}";
        Padding = Gap.Tight;
        this.FixedHeight(TileHeight);
        AllowsRapidPresses = true;
        portrait = new Portrait(game.PersonOf(staff), portraitSize, StaffJobStyle.Of(staff.jobId).CreateMark(portraitSize * MarkSizeShare));
        Drag = new Drag { DragsCopy = true, Started = () => PointedAt?.Invoke(staff) };
        var ability = game.StudioText(StaffGameCommonTxt.Ability);
        Add(new Row(isWide ? Gap.Inner : Gap.Tight)
        {
            portrait,
            isWide
                ? TwoLines(game.DataManager.Staff.getStaffName(staff.Id), $"{ability} {staff.ability:#,0}")
                : TwoLines(ability, $"{staff.ability:#,0}"),
        });
    }

    static Column TwoLines(string first, string second) => new Column
    {
        new Label(first, TextStyle.Tiny).ShrinkToFit(),
        new Label(second, TextStyle.Tiny.Strong).ShrinkToFit(),
    }.Grow();

    protected override void OnHover(bool over)
    {
        base.OnHover(over);
        if (over) PointedAt?.Invoke(Staff);
    }

    protected override void OnFocus(bool focused)
    {
        base.OnFocus(focused);
        if (focused) PointedAt?.Invoke(Staff);
    }
}
