using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Finance.Mirror;

/// <summary>One attribute beside the mirror: its name, what it is good for, and an optional control at the right.</summary>
sealed class AttributeCard : Card
{
    const float IconSize = 60;

    public AttributeCard(GameStage game, AttributeStyle attribute, Element? control)
    {
        Padding = (Gap.Block, Gap.Inner);
        Add(new Row(Gap.Block)
        {
            new IconTile(attribute.Icons[0], IconSize, attribute.Color, round: true),
            new Column
            {
                new Label(game.Text(attribute.NameTextId).Trim(), TextStyle.Lead),
                new Label(game.Text(attribute.PurposeTextId), TextStyle.Body, Theme.Soft),
            }.Grow(),
            control,
        });
    }
}
