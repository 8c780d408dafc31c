namespace LanternStreet.Game.Career.Market;

/// <summary>One required attribute on a contract. Its meter is empty until <see cref="Reveal"/>.</summary>
sealed class RequirementRow : Row
{
    readonly AttributeRequirement requirement;
    readonly Meter meter;
    readonly Icon resultIcon;

    public RequirementRow(GameStage game, AttributeRequirement requirement) : base(Gap.Inner)
    {
        this.requirement = requirement;
        var color = requirement.IsMet ? Theme.Good : Theme.Bad;
        meter = new Meter(0, color, 16).Grow();
        resultIcon = new Icon(requirement.IsMet ? "check" : "close", 26, color) { Opacity = 0 };
        Add(new IconTile(requirement.Icon, 40, requirement.Color, round: true));
        Add(new Label(requirement.Name(game), TextStyle.Body.Strong) { FixedWidth = 140 }.ShrinkToFit());
        Add(meter);
        Add(new Label(requirement.ProgressText, TextStyle.Note.Strong, Theme.Soft) { FixedWidth = 110, TextAlign = Align.Right });
        Add(resultIcon);
    }

    /// <summary>Fills the meter and shows whether the requirement is met.</summary>
    public void Reveal()
    {
        meter.Value = requirement.Progress;
        resultIcon.Opacity = 1;
        resultIcon.Pop(.5f);
        Stage.Sound.Play(requirement.IsMet ? Sfx.Right : Sfx.Miss);
    }
}
