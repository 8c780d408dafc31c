using LanternStreet.Game.Exam.Birth;

namespace LanternStreet.Game.Exam.Hall;

/// <summary>The button that switches the music of the exam off and on.</summary>
sealed class MusicBtn : Column
{
    readonly GameStage game;
    readonly int musicId;

    public MusicBtn(GameStage game, int musicId)
    {
        this.game = game;
        this.musicId = musicId;
        Show(isOn: true);
    }

    void Show(bool isOn)
    {
        Clear();
        Add(StationToolbar.CreateButton(isOn ? "music" : "mute", game.Text(Txt.Music), () => SwitchMusic(!isOn)));
    }

    void SwitchMusic(bool isOn)
    {
        if (isOn) game.Sound.PlayMusic(musicId);
        else game.Sound.StopMusic();
        Show(isOn);
    }

    static class Txt
    {
        public const int Music = 67653;
    }
}
