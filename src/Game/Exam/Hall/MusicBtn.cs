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
        Add(new RoundButton(isOn ? "music" : "mute", () => SwitchMusic(!isOn), StationToolbar.ButtonSize)
        {
            TooltipText = game.Text(Txt.Tooltip),
        });
    }

    void SwitchMusic(bool isOn)
    {
        if (isOn) game.Sound.PlayMusic(musicId);
        else game.Sound.StopMusic();
        Show(isOn);
    }

    static class Txt
    {
        public const int Tooltip = 67653;
    }
}
