/*
 * Shows a fighter's portrait, name and health, and shakes when the health has dropped. It does not
 * watch the fighter: the owner calls ShowHealth, which compares with the value shown last and
 * returns early if nothing has changed.
 */
using LanternStreet.Core.MiniGames.Boxing;

namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>A boxer's face, name and health during a bout.</summary>
sealed class BoxerCard : Row
{
    const float PortraitSize = 92;

    readonly FighterController fighter;
    readonly Meter healthMeter;
    readonly Label healthLabel = new("", TextStyle.Body.Strong, SKColors.White);
    /// <summary>
    /// Below any real health, so the first call fills in the values and does not count as a hit.
    /// </summary>
    float shownHealth = -1;

    public BoxerCard(FighterController fighter, Person person, string name, SKColor color) : base(Gap.Block)
    {
        this.fighter = fighter;
        healthMeter = new Meter(1, color, 24);
        Surface = Surfaces.Dark;
        Padding = (Gap.Edge, Gap.Block);
        Add(new Portrait(person, PortraitSize));
        Add(new Column(Gap.Tight)
        {
            new Label(name, TextStyle.Lead, SKColors.White).ShrinkToFit(),
            healthMeter,
            healthLabel,
        }.Grow());
        ShowHealth();
    }

    public void ShowHealth()
    {
        if (fighter.Health == shownHealth) return;
        // Has to be compared before the shown value is overwritten.
        var isHit = fighter.Health < shownHealth;
        shownHealth = fighter.Health;
        healthMeter.Value = fighter.RelativeHealth;
        healthLabel.Text = $"{fighter.Health:0.#}/{fighter.MaxHealth:0.#}";
        if (isHit && OnStage) this.Shake(8, .3f);
    }
}
