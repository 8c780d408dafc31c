using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career.Mirror;

/// <summary>One attribute beside the mirror: its name with a detail below it, and an optional control at the right.</summary>
sealed class AttributeCard : Card
{
    const float IconSize = 60;

    /// <param name="detail">Null for what the attribute is good for.</param>
    public AttributeCard(GameStage game, AttributeStyle attribute, Element? detail, Element? control)
    {
        Padding = (Gap.Block, Gap.Inner);
        Add(new Row(Gap.Block)
        {
            new IconTile(attribute.Icons[0], IconSize, attribute.Color, round: true),
            new Column(Gap.Tiny)
            {
                new Label(game.Text(attribute.NameTextId).Trim(), TextStyle.Lead),
                detail ?? new Label(game.Text(attribute.PurposeTextId), TextStyle.Body, Theme.Soft),
            }.Grow(),
            control,
        });
    }
}
