using LanternStreet.Game.Exam.Birth;

namespace LanternStreet.Game.Exam.Hall;

/// <summary>Whoever thinks better in silence switches the music of the exam off.</summary>
sealed class MusicBtn : Column
{
    readonly GameStage game;
    readonly int music;

    public MusicBtn(GameStage game, int music)
    {
        this.game = game;
        this.music = music;
        Show(on: true);
    }

    void Show(bool on)
    {
        Clear();
        Add(new RoundButton(on ? "music" : "mute", () => Switch(!on), StationTools.Size) { TooltipText = game.Text(67653) });
    }

    void Switch(bool on)
    {
        if (on) game.Sound.PlayMusic(music);
        else game.Sound.StopMusic();
        Show(on);
    }
}
