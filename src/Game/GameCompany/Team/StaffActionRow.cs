namespace LanternStreet.Game.GameCompany.Team;

/// <summary>Something that the boss can do for an employee: its name, its effects and its button.</summary>
sealed class StaffActionRow : Card
{
    const float IconSize = 52;
    const float TitleWidth = 190;

    public StaffActionRow(string icon, SKColor color, string title, IEnumerable<Element> effects, Button button)
    {
        Padding = (Gap.Block, 10);
        Add(new Row(Gap.Block)
        {
            new IconTile(icon, IconSize, color, round: true),
            new Label(title, TextStyle.Lead).ShrinkToFit().FixedWidth(TitleWidth),
            new Row(Gap.Tight).WithChildren(effects).Grow(),
            button,
        });
    }
}
