using LanternStreet.Core.MiniGames.Match3;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>The boosts beside the field. A click aims or uses one, or offers a clip if the player has none.</summary>
sealed class Match3BoostPanel : Column
{
    const float PictureSize = 76;

    readonly GameStage game;
    readonly Dictionary<BoostType, (Card Card, Label Count)> cards = [];

    /// <summary>The boost that waits for a click on the field.</summary>
    public BoostType? Armed
    {
        get;
        set
        {
            field = value;
            foreach (var (type, (card, _)) in cards) card.IsSelected = type == value;
        }
    }

    public Match3BoostPanel(GameStage game, Action<Match3Boost> pressed) : base(Gap.Tight)
    {
        this.game = game;
        foreach (var boost in Match3Boost.InLevel) Add(BoostCard(boost, () => pressed(boost)));
        Add(new StateSubscription(game, Refresh));
    }

    public void Refresh()
    {
        foreach (var (type, (_, count)) in cards)
        {
            var owned = game.DataManager.Match3.BoostCount(type);
            count.Text = owned > 0 ? $"{owned}" : "+";
        }
    }

    Card BoostCard(Match3Boost boost, Action pressed)
    {
        var card = new Card { Name = $"boost.{boost.Type}", Pressed = pressed, TooltipText = game.Text(boost.Use) };
        var count = new Label("", TextStyle.Body.Strong, SKColors.White);
        cards[boost.Type] = (card, count);
        card.Add(new Row(Gap.Block)
        {
            new ItemPicture(boost.PicturePath, PictureSize),
            new Label(game.Text(boost.Name), TextStyle.Body.Strong).Grow(),
            new Row { count }.WithSurface(Surfaces.Pill(Theme.Good), (Gap.Inner, Gap.Tiny)),
        });
        return card;
    }
}
