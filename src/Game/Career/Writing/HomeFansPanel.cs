using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Career.Writing;

/// <summary>The words handed in for each kind of novel, and the fans that no company of the player has taken over yet.</summary>
public sealed class HomeFansPanel : HeaderSheet
{
    const float CoverSize = 200;

    readonly GameStage game;

    public HomeFansPanel(GameStage game) : base(null, game.Text(Txt.Title), "", Theme.Good)
    {
        this.game = game;
        FixedWidth = 1080;
        var player = game.PlayerData;
        Add(new Grid(columns: 3, Gap.Block)
        {
            KindCard(NovelKind.Shop, Txt.ShopStories, Txt.ShopFansPurpose),
            KindCard(NovelKind.Game, Txt.GameStories, Txt.GameFansPurpose),
            KindCard(NovelKind.Space, Txt.SpaceStories, Txt.SpaceFansPurpose),
        });
        Add(new Row(Gap.Wide)
        {
            new Label(game.Text(Txt.Total), TextStyle.Head).Grow(),
            Figures(player.writingNums.Sum(words => (long)words), player.writingFans.Sum(fans => (long)fans)).FixedWidth(292),
        }.WithSurface(Surfaces.Warm, (Gap.Edge, Gap.Block)));
    }

    Column KindCard(int kind, int nameTextId, int purposeTextId) => new Column(Gap.Inner)
    {
        new ItemPicture(NovelLook.CoverOf(kind), CoverSize),
        new Label(game.Text(nameTextId), TextStyle.Lead).Centered(),
        Figures(game.PlayerData.writingNums[kind - 1], game.PlayerData.writingFans[kind - 1]),
        new Label(game.Text(purposeTextId), TextStyle.Note, Theme.Soft),
    }.WithSurface(Surfaces.Card, Gap.Edge);

    Ledger Figures(long words, long fans) => new()
    {
        { game.Text(Txt.Words), WalletView.FormatShort(game, words) },
        { game.Text(WritingTxt.Readers), $"{fans:#,0}" },
    };

    static class Txt
    {
        public const int Title = 14052;
        public const int Words = 14053;
        public const int Total = 14054;
        public const int SpaceStories = 14055;
        public const int ShopStories = 19203;
        public const int GameStories = 19204;
        public const int ShopFansPurpose = 731050;
        public const int GameFansPurpose = 731051;
        public const int SpaceFansPurpose = 731052;
    }
}
