using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.GameCompany.Team;

/// <summary>
/// Shows above the boss how much the pressure weighs, and which attributes are far above what the company needs. It leads to what
/// they can be spent on.
/// </summary>
sealed class BossGauge : Pressable
{
    const float GaugeWidth = 182;
    const float FaceSize = 32;
    const float IconSize = 24;
    const float HeadGap = 4;

    static readonly SKColor ScarceColor = SKColors.White.Fade(.32f);

    // The pressure from which the boss looks worried, and then unhappy.
    const int WorryingPressure = 30;
    const int HighPressure = 60;

    readonly GameStage game;
    (int Pressure, Attributes Spare)? shown;

    public BossGauge(GameStage game, PersonView boss) : base(2)
    {
        this.game = game;
        Name = "boss.gauge";
        Dock = (Alignment.Start, Alignment.Start);
        Surface = Surfaces.Dark;
        FixedWidth = GaugeWidth;
        FixedHeight = MinTargetSize;
        CornerRadius = MinTargetSize / 2;
        BitmapCacheMargin = Gap.Edge;
        Margin = new Padding(boss.X + boss.HeadTopPoint.X - GaugeWidth / 2, boss.Y + boss.HeadTop - MinTargetSize - HeadGap, 0, 0);
        Refresh();
    }

    protected override void Update(float seconds) => Refresh();

    void Refresh()
    {
        var pressure = game.PlayerData.press;
        var spare = game.DataManager.WorkWeek.SpareAttributes;
        if (shown == (pressure, spare)) return;
        shown = (pressure, spare);
        Clear();
        Add(FaceOf(pressure));
        foreach (var style in AttributeStyle.All)
            Add(new Icon(style.Icons[0], IconSize, game.DataManager.StudioBoosts.IsAmple(style.Kind) ? style.Color : ScarceColor));
        var surplus = AttributeStyle.All.Select(style => $"{game.Text(style.NameTextId).Trim()} {spare[style.Kind]:#,0}");
        TooltipText = $"{game.Text(SharedTxt.Pressure).Trim()} {pressure}\n{game.Text(Txt.Spare)} {string.Join(" · ", surplus)}";
    }

    static Icon FaceOf(int pressure) => pressure switch
    {
        >= HighPressure => new Icon("sad", FaceSize, Theme.BrightBad),
        >= WorryingPressure => new Icon("calm", FaceSize, Theme.Gold),
        _ => new Icon("smile", FaceSize, Theme.BrightGood),
    };

    static class Txt
    {
        public const int Spare = 766186;
    }
}
