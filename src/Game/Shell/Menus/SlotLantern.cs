using LanternStreet.Core.Save;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Shell.Menus;

/// <summary>A lantern for a save slot: it burns where a life is saved, and shows whose.</summary>
sealed class SlotLantern : Pressable
{
    const int Free = 67407;
    const int Day = 67408;
    const int Damp = 67409;

    public SlotLantern(GameStage game, int slot)
    {
        var taken = game.DataManager.Slots?.IsTaken(slot) == true;
        var life = taken ? game.DataManager.Slots!.Read(slot) : null;
        var (name, date) = (life, slot) switch
        {
            (null, _) => (game.Text(taken ? Damp : Free), ""),
            // Somebody without a name is known by how far they have come, and since when.
            (_, SaveSlots.BirthSlot) when life.dataLabel.Split('(', ')') is [var where, var since, ..] => (where, since),
            _ => (life.name, DateOf(game, life)),
        };
        CornerRadius = Corner.Card;
        Padding = new Padding(Gap.Tight, Gap.Inner, Gap.Tight, Gap.Edge);
        Surface = (canvas, on) => canvas.Box(0, 0, on.Width, on.Height, SKColors.White.Fade(Hovered ? .18f : .07f), Corner.Card);
        Add(new Column(Gap.Tiny)
        {
            new Lamp(life).AlignSelf(Alignment.Center),
            new Label(name, TextStyle.Lead, SKColors.White.Fade(life == null ? .6f : 1)).Centered(),
            date == "" ? null : new Label(date, TextStyle.Note, SKColors.White.Fade(.8f)).Centered(),
        }.Grow().AlignSelf(Alignment.Start));
    }

    static string DateOf(GameStage game, PlayerData life) => string.Join(" · ",
        game.DataManager.getYear(life.year).Trim(), game.DataManager.getMonth(life.month),
        game.DataManager.ReplaceTextLogic(0, game.Text(Day), life.day));

    /// <summary>Its light shines on the face of whoever lives there.</summary>
    sealed class Lamp : Element
    {
        const float Size = .78f;
        const float FaceSize = 52;

        /// <summary>Paper and brass without a light behind them.</summary>
        static readonly SKPaint cold = new()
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
        readonly Figure? face;

        public Lamp(PlayerData? life)
        {
            if (life != null) face = new Figure(PlayerAppearance.Of(life));
            BitmapCacheMargin = 0;
        }

        protected override SKSize Measure(float width) => new(lantern.ViewBox.Width * Size, lantern.ViewBox.Height * Size);

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Scale(Size);
            canvas.Translate(-lantern.ViewBox.Left, -lantern.ViewBox.Top);
            canvas.DrawPicture(lantern.Picture, face == null ? cold : null);
            var sign = lantern.Slot("sign");
            face?.DrawPortrait(canvas, sign.MidX, sign.MidY + 8, FaceSize);
        }
    }
}
