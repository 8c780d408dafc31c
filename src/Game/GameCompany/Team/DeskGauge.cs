using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Team;

/// <summary>
/// The plate that stands on an employee's desk: a heart for the loyalty, and a bar each for health and mood. It keeps its place, so
/// that neither speech nor a bubble above the head covers it.
/// </summary>
sealed class DeskGauge : Pressable
{
    const float GaugeWidth = 138;
    const float PlateHeight = 40;
    const float HeartSize = 28;
    const float HeartX = 26;
    const float BarX = 48;
    const float BarHeight = 8;
    const float BarGap = 5;

    /// <summary>How much of the plate stands above the edge of the desk.</summary>
    const float Rise = 12;

    const int LowHealth = 30;

    static readonly SKColor HealthColor = Colors.Rgb(0x4fd6a2);
    static readonly SKColor MoodColor = Colors.Rgb(0xffc94d);
    static readonly SKColor LowColor = Colors.Rgb(0xff7080);
    static readonly SKColor LoyalColor = Colors.Rgb(0xff8fb0);
    static readonly SKColor WaveringColor = Colors.Rgb(0xb3a8d0);

    readonly GameStage game;
    (int Hp, int Mp, int Loyalty)? shown;

    public GameCompanyStaff Staff { get; }

    /// <param name="game">The stage.</param>
    /// <param name="staff">The employee.</param>
    /// <param name="desk">The slot of the employee in the room. Its bottom is the edge of the desk.</param>
    public DeskGauge(GameStage game, GameCompanyStaff staff, SKRect desk)
    {
        this.game = game;
        Staff = staff;
        Name = $"gauge.{staff.Id}";
        Dock = (Alignment.Start, Alignment.Start);
        FixedWidth = GaugeWidth;
        FixedHeight = MinTargetSize;
        CornerRadius = MinTargetSize / 2;
        BitmapCacheMargin = Gap.Edge;
        Surface = (canvas, _) => DrawPlate(canvas);
        Margin = new Padding(desk.MidX - GaugeWidth / 2, desk.Bottom - Rise - (MinTargetSize - PlateHeight) / 2, 0, 0);
        Refresh();
    }

    protected override void Update(float seconds) => Refresh();

    void Refresh()
    {
        var values = (Staff.hp, Staff.mp, Staff.loyalty);
        if (shown == values) return;
        shown = values;
        TooltipText = string.Join('\n',
            $"{game.DataManager.Staff.getStaffName(Staff.Id)} · {game.StudioText(Staff.jobId)}",
            $"{game.StudioText(StaffGameCommonTxt.Health)} {Staff.hp}/{StaffRules.MaxHp}",
            $"{game.StudioText(StaffGameCommonTxt.Mood)} {Staff.mp}/{StaffRules.MaxMp}",
            $"{game.StudioText(StaffGameCommonTxt.Loyalty)} {Staff.loyalty}/{StaffRules.MaxLoyalty}");
        if (Staff.hp < LowHealth) TooltipText += $"\n{game.Text(Txt.AboutLowHealth)}";
        Redraw();
    }

    void DrawPlate(SKCanvas canvas)
    {
        var top = (Height - PlateHeight) / 2;
        var radius = PlateHeight / 2;
        canvas.Shadow(0, top, Width, PlateHeight, radius, 6, .3f, 4);
        canvas.GradientBox(0, top, Width, PlateHeight, Theme.DarkHighlight, Theme.Dark, radius);
        canvas.Frame(1, top + 1, Width - 2, PlateHeight - 2, SKColors.White.Fade(Hovered ? .5f : .16f), radius - 1, 1.5f);
        var (heart, color) = HeartOf(Staff.loyalty);
        canvas.Icon(heart, HeartX, Height / 2, HeartSize, color);
        DrawBar(canvas, Height / 2 - BarGap / 2 - BarHeight, (float)Staff.hp / StaffRules.MaxHp, Staff.hp < LowHealth ? LowColor : HealthColor);
        DrawBar(canvas, Height / 2 + BarGap / 2, (float)Staff.mp / StaffRules.MaxMp, Staff.mp <= StaffRules.LowMood ? LowColor : MoodColor);
    }

    void DrawBar(SKCanvas canvas, float y, float share, SKColor color)
    {
        var width = Width - BarX - Gap.Block;
        canvas.Box(BarX, y, width, BarHeight, SKColors.White.Fade(.2f), BarHeight / 2);
        if (share > 0) canvas.Box(BarX, y, Math.Max(width * share, BarHeight), BarHeight, color, BarHeight / 2);
    }

    static (string Icon, SKColor Color) HeartOf(int loyalty) => loyalty switch
    {
        >= StaffTalkRules.SafeLoyalty => ("heart", LoyalColor),
        >= StaffTalkRules.LowLoyalty => ("heart", WaveringColor),
        _ => ("broken", LowColor),
    };

    static class Txt
    {
        public const int AboutLowHealth = 769742;
    }
}
