namespace LanternStreet.Game.GameCompany.Release;

/// <summary>One quality of the company: its level, and the progress that a finished game adds.</summary>
sealed class QualityGainRow : Row
{
    const float MeterHeight = 20;
    const float LevelWidth = 110;
    const float GainWidth = 110;

    readonly QualityGain gain;
    readonly Meter meter;
    readonly Label levelLabel;
    readonly Label gainLabel;

    public QualityGainRow(string name, string icon, SKColor color, QualityGain gain) : base(Gap.Block)
    {
        this.gain = gain;
        meter = new Meter(gain.IsHighestLevel ? 1 : (float)gain.Progress / gain.Needed, color, MeterHeight);
        levelLabel = new Label(gain.IsHighestLevel ? "Lv.Max" : $"Lv.{gain.Level}", TextStyle.Lead);
        gainLabel = new Label($"+{gain.Points:#,0}", TextStyle.Lead, Theme.Good) { Opacity = 0, TextAlign = Align.Right };
        Add(new IconTile(icon, 56, color, round: true));
        Add(new Column(Gap.Tiny) { new Label(name, TextStyle.Body.Strong), meter }.Grow());
        Add(levelLabel.FixedWidth(LevelWidth));
        Add(gainLabel.FixedWidth(GainWidth));
        AlignChildren = Alignment.Center;
        this.WithSurface(Surfaces.Card, (Gap.Block, Gap.Inner));
    }

    public void ShowGain()
    {
        gainLabel.FadeTo(1, .15f);
        if (gain.IsHighestLevel) return;
        gainLabel.Pop();
        meter.Value = (float)(gain.Progress + gain.Points) / gain.Needed;
        if (!gain.IsLevelUp) return;
        levelLabel.Text = $"Lv.{gain.Level + 1}";
        levelLabel.Color = Theme.Good;
        levelLabel.Pop(.5f);
        levelLabel.Burst(ParticleStyle.Stars, 14);
        Stage.Sound.Play(Sfx.Star1);
    }
}
