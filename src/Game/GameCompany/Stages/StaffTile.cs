using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Stages;

/// <summary>Somebody who can work on a stage. A press or a drag gives the person a seat; a second press takes it back.</summary>
sealed class StaffTile : Card, IStaffHolder
{
    const float NarrowWidth = 122;
    const float WideWidth = 168;
    const float NarrowPortrait = 60;
    const float WidePortrait = 78;
    const float MarkSizeShare = .4f;

    readonly Portrait portrait;

    public GameCompanyStaff Staff { get; }

    GameCompanyStaff? IStaffHolder.Staff => Staff;

    /// <summary>Whether the person sits at a station. The tile then only keeps the place in the list.</summary>
    public bool IsSeated { set => portrait.Opacity = value ? .3f : 1; }

    /// <param name="game">The stage.</param>
    /// <param name="staff">The person.</param>
    /// <param name="isWide">Whether there is room for a wide tile.</param>
    public StaffTile(GameStage game, GameCompanyStaff staff, bool isWide) : base(gap: 0)
    {
        this.FixedWidth(isWide ? WideWidth : NarrowWidth);
        var portraitSize = isWide ? WidePortrait : NarrowPortrait;
        var lineBreak = isWide ? ' ' : '\n';
        Staff = staff;
        Name = $"stage.staff.{staff.Id}";
        Padding = Gap.Tight;
        AllowsRapidPresses = true;
        portrait = new Portrait(game.PersonOf(staff), portraitSize, StaffJobStyle.Of(staff.jobId).CreateMark(portraitSize * MarkSizeShare));
        Drag = new Drag { DragsCopy = true };
        Add(portrait.AlignSelf(Alignment.Center));
        Add(new Space().FixedHeight(Gap.Tiny));
        Add(new Label($"{game.StudioText(GameCommonTxt.Ability)}{lineBreak}{staff.ability:#,0}", TextStyle.Tiny.Strong).ShrinkToFit().Centered());
        TooltipText = $"{game.DataManager.Staff.getStaffName(staff.Id)} · {game.StudioText(staff.jobId)}";
    }

    static class GameCommonTxt
    {
        public const int Ability = 43026;
    }
}
