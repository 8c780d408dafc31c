using LanternStreet.Core.MiniGames.Match3;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>
/// The boosts beside the field. A click aims or uses one, or offers a clip if the player has none. Nobody needs them at first, so they are
/// small.
/// </summary>
sealed class Match3BoostPanel : Column
{
    const float PictureSize = 52;

    readonly GameStage game;
    readonly Dictionary<BoostType, (Card Card, Label Name, Label Count)> cards = [];

    /// <summary>The boost that waits for a click on the field.</summary>
    public BoostType? Armed
    {
        get;
        set
        {
            field = value;
            foreach (var (type, (card, _, _)) in cards) card.IsSelected = type == value;
        }
    }

    public Match3BoostPanel(GameStage game, Action<Match3Boost> pressed) : base(Gap.Tight)
    {
        this.game = game;
        BitmapCacheMargin = Gap.Tight;
        foreach (var boost in Match3Boost.InLevel) Add(BoostCard(boost, () => pressed(boost)));
        Add(new StateSubscription(game, Refresh));
    }

    /// <summary>Names the boost by what it adds to the limit: moves, or seconds.</summary>
    public void NameExtraMoves(string text) => cards[BoostType.ExtraMoves].Name.Text = text;

    public void Refresh()
    {
        foreach (var (type, (_, _, count)) in cards)
        {
            var owned = game.DataManager.Match3.BoostCount(type);
            count.Text = $"{owned}";
            count.Parent!.Visible = owned > 0;
        }
    }

    Card BoostCard(Match3Boost boost, Action pressed)
    {
        var card = new Card { Name = $"boost.{boost.Type}", Pressed = pressed, TooltipText = game.Text(boost.Use) };
        var name = new Label(game.Text(boost.Name), TextStyle.Body.Strong);
        var count = new Label("", TextStyle.Body.Strong, SKColors.White);
        cards[boost.Type] = (card, name, count);
        card.Padding = (Gap.Inner, Gap.Tiny);
        card.Add(new Row(Gap.Inner)
        {
            new ItemPicture(boost.PicturePath, PictureSize),
            name.Grow(),
            new Row { count }.WithSurface(Surfaces.Pill(Theme.Good), (Gap.Inner, Gap.Tiny)),
        });
        return card;
    }
}
