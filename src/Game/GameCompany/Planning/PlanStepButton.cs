namespace LanternStreet.Game.GameCompany.Planning;

/// <summary>One choice of a new game: its name above what was chosen. A press leads back to it.</summary>
sealed class PlanStepButton : Card
{
    const string NotChosen = "…";

    public PlanStepButton(string caption, string chosen)
    {
        Padding = (Gap.Tight, Gap.Tiny);
        MinHeight = 68;
        Add(new Column(0)
        {
            new Label(caption, TextStyle.Tiny, Theme.Soft).ShrinkToFit().Centered(),
            new Label(chosen == "" ? NotChosen : chosen, TextStyle.Note.Strong, chosen == "" ? Theme.Soft : Theme.Text)
            {
                ShrinksToFit = true,
                StaysOnOneLine = true,
                TextAlign = Align.Center,
            },
        });
    }
}
