namespace LanternStreet.Game.Ecommerce;

/// <summary>What people in the street would like to have this week, and which goods they have meant, as far as the owner knows.</summary>
sealed class WishesView : Column
{
    const float IconSize = 30;

    readonly GameStage game;

    public WishesView(GameStage game) : base(Gap.Tiny)
    {
        this.game = game;
        this.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Inner));
    }

    public void Refresh()
    {
        Clear();
        var wishes = game.DataManager.ShopMarket.Wishes.ToList();
        Visible = wishes.Count > 0;
        Add(new Label(game.Text(Txt.Overheard), TextStyle.Note.Strong));
        foreach (var wish in wishes) Add(RowOf(wish));
    }

    Row RowOf(ShopWish wish) => new(Gap.Tight)
    {
        new Icon(wish.IsFound ? "check" : "chat", IconSize, wish.IsFound ? Theme.Good : Theme.Info),
        new Label(game.Text(wish.TextId), TextStyle.Note, wish.IsFound ? Theme.Soft : Theme.Text).Grow(),
        wish.IsFound ? new Badge(game.DataManager.ShopStock.NameOf(wish.Supply.id), Theme.Good) : null,
    };

    static class Txt
    {
        public const int Overheard = 774844;
    }
}
