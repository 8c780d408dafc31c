using LanternStreet.Engine.Sound;
using LanternStreet.Engine.Sound.Effects;

namespace LanternStreet.Game.DevTools;

/// <summary>Every piece of music and every effect, to be heard.</summary>
static class SoundsPage
{
    public static Node Make(GameStage stage)
    {
        var sounds = SoundFolder.Shared;
        return Samples.Board(stage.Say("声音", "聲音", "Sounds"),
            new Column(Gap.Edge)
            {
                Samples.Card(stage.Say("音乐", "音樂", "Music"),
                    [.. sounds.Pieces.Select((piece, index) =>
                        new Entry("music", Samples.Hue(index), piece.Name,
                        $"{piece.Number} · {piece.Hours.From}–{piece.Hours.To} h · {piece.Tempo:0}",
                        new IconButton("play", () => stage.Sound.PlayMusic(piece.Number, piece.Hours.From))))]),
                new Button(stage.Say("安静一会儿", "安靜一會兒", "Some quiet, please"))
                {
                    Kind = ButtonKind.Quiet,
                    Icon = "mute",
                    Pressed = () => stage.Sound.StopMusic(),
                }.At(Place.Start),
            },
            new Column { new ScrollArea(new Grid(4, Gap.Tight)
                .Holding(sounds.Effects.Select((effect, index) => Effect(stage, effect, index)))).Tall(870) }
                .On(Surfaces.CardOf(Role.Paper), 20).Wide(2));
    }

    static Pressable Effect(GameStage stage, Effect effect, int index)
    {
        var button = new Pressable(Gap.Inner)
        {
            Sound = 0,
            Justify = Place.Start,
            MinHeight = 58,
            Padding = (Gap.Inner, Gap.Hair),
            Pressed = () => stage.Sound.Play(effect.Name),
            Surface = Surfaces.Card,
        };
        button.Add(new Tile("sound", 36, Samples.Hue(index), round: true));
        button.Add(new Label(effect.Name, TextStyle.Note.Strong).Fitted().Wide());
        button.Add(effect.Number == 0 ? null : new Label(effect.Number.ToString(), TextStyle.Tiny, Role.Soft));
        return button;
    }
}
