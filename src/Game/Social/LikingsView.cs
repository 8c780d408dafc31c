using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Social;

/// <summary>
/// What the player has learned about a contact's favourite topics, presents and outings, and how many are still unknown. It
/// wraps to any width from about 400. It is empty for a contact who has no likes.
/// </summary>
public sealed class LikingsView : Column
{
    const float PictureSize = 44;

    readonly GameStage game;

    public LikingsView(GameStage game, Npc npc) : base(Gap.Block)
    {
        this.game = game;
        var likings = game.DataManager.Likings;
        foreach (var kind in Enum.GetValues<LikingKind>())
        {
            var all = likings.AllOf(npc, kind).ToList();
            if (all.Count == 0) continue;
            var known = all.FindAll(liking => likings.IsKnown(npc, liking));
            var tags = new Flow(Gap.Tight).WithChildren(known.Select(KnownTag));
            if (known.Count < all.Count) tags.Add(UnknownTag(all.Count - known.Count));
            Add(new Column(Gap.Tight) { new Label(game.Text(Txt.Headings[(int)kind]), TextStyle.Body.Strong), tags });
        }
    }

    /// <summary>Starts a name with a capital letter. Topics are written for the middle of a sentence.</summary>
    internal static string Capitalize(string name) => name == "" ? "" : char.ToUpperInvariant(name[0]) + name[1..];

    Row KnownTag(Liking liking)
    {
        var name = Capitalize(game.DataManager.Likings.NameOf(liking));
        return new Row(Gap.Tight) { PictureOf(liking), new Label(name, TextStyle.Note.Strong) }
            .WithSurface(Surfaces.Warm, (Gap.Inner, 6));
    }

    Row UnknownTag(int count) => new Row(Gap.Tight)
    {
        new IconTile("help", PictureSize, Theme.Soft, round: true),
        new Label(string.Format(game.Text(Txt.StillUnknown), count), TextStyle.Note, Theme.Soft),
    }.WithSurface(Surfaces.Card, (Gap.Inner, 6));

    Element PictureOf(Liking liking)
    {
        if (liking.Kind == LikingKind.Topic)
            return new IconTile(game.GameData.AllChatLikes.Find(liking.Id)!.icon, PictureSize, Theme.Info, round: true);
        var path = liking.Kind == LikingKind.Gift
            ? ItemPicture.PathOf(game.DataManager.GetGoodsDataById(liking.Id)!)
            : $"outing/{game.GameData.AllOutingKinds.Find(liking.Id)!.picture}";
        return new Picture(path, PictureSize, PictureSize) { Light = Light.Noon, Radius = 0 };
    }

    static class Txt
    {
        public const int StillUnknown = 741043;

        /// <summary>By <see cref="LikingKind"/>.</summary>
        public static readonly int[] Headings = [741040, 741041, 741042];
    }
}
