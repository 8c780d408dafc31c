using LanternStreet.Engine.Interface;
using LanternStreet.Game.Shell;

namespace LanternStreet.Game.Exam.Hall;

/// <summary>Music on or off, and the door.</summary>
sealed class HallTools : Row
{
    const int Music = 2;

    readonly GameStage game;
    IconButton music;

    public Action? Leave { get; init; }

    public HallTools(GameStage game) : base(Gap.Inner)
    {
        this.game = game;
        Dock = (Place.End, Place.Start);
        Margin = Gap.Edge;
        music = MusicButton(on: true);
        Fill();
    }

    void Fill()
    {
        Clear();
        Add(music);
        Add(new IconButton("exit", () => Leave?.Invoke(), Role.Soft, 52) { Tip = game.Text(67652) });
    }

    IconButton MusicButton(bool on) =>
        new(on ? "music" : "mute", () => MusicBtn(!on), on ? Role.Main : Role.Soft, 52) { Tip = game.Text(67653) };

    void MusicBtn(bool on)
    {
        if (on) game.Sound.PlayMusic(Music);
        else game.Sound.StopMusic();
        music = MusicButton(on);
        Fill();
    }
}
