using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Stages;

/// <summary>
/// Somebody who can work on a stage. A press or a drag gives the person a seat; a second press takes it back. Somebody on leave is shown,
/// too, but misses the stage.
/// </summary>
sealed class StaffTile : Card, IStaffHolder
{
    const float NarrowPortrait = 36;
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
    /// <param name="isWide">Whether there is room for the whole name.</param>
    public StaffTile(GameStage game, GameCompanyStaff staff, bool isWide) : base(gap: 0)
    {
        var portraitSize = isWide ? WidePortrait : NarrowPortrait;
        Staff = staff;
        Name = $"stage.staff.{staff.Id}";
        Padding = Gap.Tight;
        this.FixedHeight(TileHeight);
        AllowsRapidPresses = true;
        portrait = new Portrait(game.PersonOf(staff), portraitSize, StaffJobStyle.Of(staff.jobId).CreateMark(portraitSize * MarkSizeShare));
        var name = game.DataManager.Staff.getStaffName(staff.Id);
        var note = staff.onWork
            ? $"{game.StudioText(StaffGameCommonTxt.Ability)} {staff.ability:#,0}"
            : string.Format(game.Text(Txt.OnLeave), staff.leaveDays);
        if (staff.onWork) Drag = new Drag { DragsCopy = true, Started = () => PointedAt?.Invoke(staff) };
        else Disabled = true;
        if (!isWide) TooltipText = $"{name}\n{note}";
        Add(new Row(isWide ? Gap.Inner : Gap.Tight)
        {
            portrait,
            new Column
            {
                new Label(isWide ? name : ShortNameOf(name), TextStyle.Tiny) { StaysOnOneLine = true }.ShrinkToFit(),
                isWide ? new Label(note, TextStyle.Tiny.Strong).ShrinkToFit() : ShortNote(),
            }.Grow(),
        });

        // Bean's Grandmother is not Bean.
        static string ShortNameOf(string name) => name.Split(' ').First(word => !word.EndsWith("'s", StringComparison.Ordinal));

        Row ShortNote() => new(Gap.Tiny)
        {
            staff.onWork ? null : new Icon("date", TextStyle.Tiny.Size, Theme.Soft),
            new Label($"{(staff.onWork ? staff.ability : staff.leaveDays):#,0}", TextStyle.Tiny.Strong),
        };
    }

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

    static class Txt
    {
        public const int OnLeave = 766133;
    }
}
