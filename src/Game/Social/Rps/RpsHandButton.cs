namespace LanternStreet.Game.Social.Rps;

/// <summary>The button that plays one hand.</summary>
sealed class RpsHandButton : Pressable
{
    const float ButtonWidth = 200;
    const float HandSize = 130;

    public RpsHandButton(Person player, RpsHand hand, string name)
    {
        FixedWidth = ButtonWidth;
        CornerRadius = Corner.Card;
        Padding = Gap.Inner;
        Surface = (canvas, element) => (Hovered ? Surfaces.Warm : Surfaces.Menu)(canvas, element);
        Add(new Column(Gap.Tight)
        {
            new RpsHandView(player, HandSize) { Hand = hand }.AlignSelf(Alignment.Center),
            new Label(name, TextStyle.Lead).Centered(),
        }.Grow());
    }
}
