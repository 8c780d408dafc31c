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
                    Kind = ButtonKind.Quiet,
                    Icon = "mute",
                    Pressed = () => game.Sound.StopMusic(),
                }.At(Place.Start),
            },
            new Column { new ScrollArea(new Grid(4, Gap.Tight)
                .Holding(sounds.Effects.Select((effect, index) => Effect(game, effect, index)))).Tall(870) }
                .On(Surfaces.CardOf(Role.Paper), 20).Wide(2));
    }

    static Pressable Effect(GameStage game, Effect effect, int index)
    {
        var button = new Pressable(Gap.Inner)
        {
            Sound = 0,
            Justify = Place.Start,
            MinHeight = 58,
            Padding = (Gap.Inner, Gap.Hair),
            Pressed = () => game.Sound.Play(effect.Name),
            Surface = Surfaces.Card,
        };
        button.Add(new Tile("sound", 36, KitSamples.Hue(index), round: true));
        button.Add(new Label(effect.Name, TextStyle.Note.Strong).Fitted().Wide());
        button.Add(effect.Number == 0 ? null : new Label(effect.Number.ToString(), TextStyle.Tiny, Role.Soft));
        return button;
    }
}
