using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>A number of new orders, with the icon of their readout. It rises above the head of whoever takes them, and flies there.</summary>
static class OrderBubble
{
    const float IconSize = 26;
    const float RiseHeight = 70;
    const float RiseSeconds = .3f;
    const float RestSeconds = .5f;
    const float FlightSeconds = .25f;

    static readonly SKColor[] BubbleColors = [Theme.Good, Theme.Info, Theme.Price];

    public static void Show(GameStage game, PersonView taker, long orders, Node target)
    {
        var bubble = game.Popups.AddEffect(new Node(), taker);
        var color = BubbleColors[game.Random.Next(BubbleColors.Length)];
        bubble.Add(new Row(Gap.Tiny)
        {
            new Icon("cart", IconSize, SKColors.White),
            new Label($"+{WalletView.FormatMoney(game, orders)}", TextStyle.Lead, SKColors.White),
        }.WithSurface(Surfaces.Pill(color), (Gap.Inner, Gap.Tiny)));
        bubble.X = taker.StageCenter.X - Gap.Huge;
        bubble.Y = taker.StageCenter.Y - taker.Height / 2;
        bubble.Run(Fly()).Then(bubble.Remove);

        IEnumerable<Wait> Fly()
        {
            yield return bubble.MoveTo(bubble.X, bubble.Y - RiseHeight, RiseSeconds, Ease.Linear);
            yield return RestSeconds;
            yield return bubble.MoveTo(target.StageCenter.X, target.StageCenter.Y, FlightSeconds, Ease.OutQuad);
        }
    }
}
