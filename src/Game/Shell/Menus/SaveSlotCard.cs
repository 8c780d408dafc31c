using LanternStreet.Core.Save;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Shell.Menus;

/// <summary>The button for one save slot: a lantern, and the saved player's name and date.</summary>
sealed class SaveSlotCard : Pressable
{
    public SaveSlotCard(GameStage game, int slot)
    {
        PlayerData? save = null;
        var result = game.DataManager.Slots?.Read(slot, out save) ?? LoadResult.EmptySlot;
        var (name, date) = (save, slot) switch
        {
            (null, _) => (game.Text(TextWithoutLife(result)), ""),
            // The player in the birth slot may have no name yet. The save's label reads "station(date of saving)".
            (_, SaveSlots.BirthSlot) => (save.dataLabel.Split('(')[0], ""),
            _ => (save.name, FormatDate(game, save)),
        };
        CornerRadius = Corner.Card;
        Padding = new Padding(Gap.Tight, Gap.Inner, Gap.Tight, Gap.Edge);
        Surface = DrawBackground;
        Add(new Column(Gap.Tiny)
        {
            new SlotLanternPicture(save).AlignSelf(Alignment.Center),
            new Label(name, TextStyle.Lead, SKColors.White.Fade(save == null ? .8f : 1)).Centered(),
            date == "" ? null : new Label(date, TextStyle.Note, SKColors.White).Centered(),
            save == null ? null : SavedAtRow(FormatTime(game, game.DataManager.Slots!.TimeOf(slot))),
        }.Grow().AlignSelf(Alignment.Start));
    }

    /// <summary>The real date and time at which a life was saved, for the player.</summary>
    public static string FormatTime(GameStage game, DateTime savedAt) => string.Format(game.Text(Txt.SavedAt), savedAt);

    static Row SavedAtRow(string time)
    {
        var color = SKColors.White.Fade(.75f);
        return new Row(Gap.Tiny) { Justify = Alignment.Center }
            .WithChildren(new Icon("save", 18, color), new Label(time, TextStyle.Tiny, color));
    }

    static int TextWithoutLife(int result) => result switch
    {
        LoadResult.EmptySlot => Txt.Empty,
        LoadResult.TooNew => Txt.TooNew,
        _ => Txt.Unreadable,
    };

    void DrawBackground(SKCanvas canvas, Element card) =>
        canvas.Box(0, 0, card.Width, card.Height, SKColors.White.Fade(Hovered ? .18f : .07f), Corner.Card);

    static string FormatDate(GameStage game, PlayerData save)
    {
        var life = game.DataManager;
        return string.Format(game.Text(Txt.Date), life.getYear(save.year).Trim(), life.getMonth(save.month), save.day);
    }

    /// <summary>A lit lantern with the saved player's portrait, or a grey one if there is no save.</summary>
    sealed class SlotLanternPicture : Element
    {
        const float LanternScale = .78f;
        const float PortraitSize = 52;

        /// <summary>Turns the lit lantern into an unlit one.</summary>
        static readonly SKPaint UnlitPaint = new()
        {
            ColorFilter = SKColorFilter.CreateColorMatrix(
            [
                .12f, .16f, .05f, 0, .22f,
                .12f, .16f, .05f, 0, .2f,
                .12f, .18f, .08f, 0, .36f,
                0, 0, 0, .8f, 0,
            ]),
        };

        readonly Artwork lantern = Art.Get("city/lantern", Light.Dusk);
        readonly Figure? portrait;

        public SlotLanternPicture(PlayerData? save)
        {
            if (save != null) portrait = new Figure(PlayerAppearance.Of(save));
            BitmapCacheMargin = 0;
        }

        protected override SKSize Measure(float width) =>
            new(lantern.ViewBox.Width * LanternScale, lantern.ViewBox.Height * LanternScale);

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Scale(LanternScale);
            canvas.Translate(-lantern.ViewBox.Left, -lantern.ViewBox.Top);
            canvas.DrawPicture(lantern.Picture, portrait == null ? UnlitPaint : null);
            var sign = lantern.Slot("sign");
            portrait?.DrawPortrait(canvas, sign.MidX, sign.MidY + 8, PortraitSize);
        }
    }

    static class Txt
    {
        public const int Empty = 67407;
        public const int Date = 67408;
        public const int Unreadable = 67409;
        public const int TooNew = 710111;
        public const int SavedAt = 710112;
    }
}
