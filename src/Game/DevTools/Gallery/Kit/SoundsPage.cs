using LanternStreet.Engine.Sound;
using LanternStreet.Engine.Sound.Effects;

namespace LanternStreet.Game.DevTools;

/// <summary>Plays every piece of music and every sound effect.</summary>
static class SoundsPage
{
    public static Node Make(GameStage game)
    {
        var sounds = SoundFolder.Shared;
        return KitSamples.Board(game.Say("声音", "聲音", "Sounds"),
            new Column(Gap.Edge)
            {
                KitSamples.Card(game.Say("音乐", "音樂", "Music"),
                    [.. sounds.Pieces.Select((piece, index) =>
                        new Entry("music", KitSamples.Hue(index), piece.Name,
                        $"{piece.Number} · {piece.Hours.From}–{piece.Hours.To} h · {piece.Tempo:0}",
                        new IconButton("play", () => game.Sound.PlayMusic(piece.Number, piece.Hours.From))))]),
                new Button(game.Say("安静一会儿", "安靜一會兒", "Some quiet, please"))
                {
                    Kind = ButtonKind.Secondary,
                    Icon = "mute",
                    Pressed = () => game.Sound.StopMusic(),
                }.AlignSelf(Alignment.Start),
            },
            new Column { new ScrollArea(new Grid(4, Gap.Tight)
                .WithChildren(sounds.Effects.Select((effect, index) => Effect(game, effect, index)))).FixedHeight(870) }
                .WithSurface(Surfaces.CardOf(Theme.Paper), 20).Grow(2));
    }

    static Pressable Effect(GameStage game, SoundEffect effect, int index)
    {
        var button = new Pressable(Gap.Inner)
        {
            ClickSound = 0,
            Justify = Alignment.Start,
            MinHeight = 58,
            Padding = (Gap.Inner, Gap.Tiny),
            Pressed = () => game.Sound.Play(effect.Name),
            Surface = Surfaces.Card,
        };
        button.Add(new IconTile("sound", 36, KitSamples.Hue(index), round: true));
        button.Add(new Label(effect.Name, TextStyle.Note.Strong).ShrinkToFit().Grow());
        button.Add(effect.Number == 0 ? null : new Label(effect.Number.ToString(), TextStyle.Tiny, Theme.Soft));
        return button;
    }
}
