using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Stages;

/// <summary>
/// The employee to whom the player has pointed last: name, job, health and mood. For somebody at a station it shows what a day there
/// takes from the health.
/// </summary>
sealed class DevStaffInfoPanel : Card
{
    const float MarkSize = 44;
    const float CaptionWidth = 68;
    const float NumberWidth = 70;
    const float BarHeight = 12;

    readonly GameStage game;
    readonly StageSetup setup;
    GameCompanyStaff? staff;

    public DevStaffInfoPanel(GameStage game, StageSetup setup) : base(gap: Gap.Tight)
    {
        this.game = game;
        this.setup = setup;
        Name = "stage.info";
        Padding = (Gap.Inner, Gap.Tight);
    }

    public void Show(GameCompanyStaff shown)
    {
        staff = shown;
        Refresh();
    }

    /// <summary>Shows the current choices for the same person.</summary>
    public void Refresh()
    {
        Clear();
        if (staff == null) return;
        var cost = setup.StationOf(staff) is >= 0 and var station ? DevelopmentStageRules.HealthCostAt(setup, station) : 0;
        Add(new Row(Gap.Inner)
        {
            StaffJobStyle.Of(staff.jobId).CreateMark(MarkSize),
            new Column
            {
                new Label(game.DataManager.Staff.getStaffName(staff.Id), TextStyle.Lead).ShrinkToFit(),
                new Label(game.StudioText(staff.jobId), TextStyle.Tiny, Theme.Soft).ShrinkToFit(),
            }.Grow(),
        });
        Add(Bar(StaffGameCommonTxt.Health, cost == 0 ? $"{staff.hp}" : $"{staff.hp}-{cost}", Theme.BrightGood, staff.hp, cost, StaffRules.MaxHp));
        Add(Bar(StaffGameCommonTxt.Mood, $"{staff.mp}", Theme.Gold, staff.mp, cost: 0, StaffRules.MaxMp));
    }

    Row Bar(int caption, string text, SKColor color, int value, int cost, int max) => new(Gap.Tight)
    {
        new Label(game.StudioText(caption), TextStyle.Tiny, Theme.Soft).FixedWidth(CaptionWidth),
        new Meter((float)value / max, color, BarHeight) { Cost = (float)cost / max }.Grow(),
        new Label(text, TextStyle.Tiny.Strong) { TextAlign = Align.Right }.FixedWidth(NumberWidth),
    };
}
