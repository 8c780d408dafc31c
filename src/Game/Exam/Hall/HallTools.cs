using LanternStreet.Engine.Interface;
using LanternStreet.Game.Shell;

namespace LanternStreet.Game.Exam.Hall;

/// <summary>The door, the settings, and during the exam the switch for its music.</summary>
sealed class HallTools : Row
{
    const float Size = 60;

    public HallTools(GameStage game, Action leave, int music = 0) : base(Gap.Tight)
    {
        Padding = Gap.Tight;
        Surface = Surfaces.Night;
        Dock = (Place.End, Place.Start);
        Margin = new Padding(0, 18, 20, 0);
        if (music != 0) Add(new MusicBtn(game, music));
        Add(new RoundButton("exit", leave, Size) { Tip = game.Text(67652) });
        Add(new SettingBtn(game));
    }

    /// <summary>Leaves for the title. The life has been saved where it stands.</summary>
    public static void Leave(GameStage game) => Farewell.Say(game, game.Text(11069));

    sealed class MusicBtn : Column
    {
        readonly GameStage game;
        readonly int music;

        public MusicBtn(GameStage game, int music)
        {
            (this.game, this.music) = (game, music);
            Show(on: true);
        }

        void Show(bool on)
        {
            Clear();
            Add(new RoundButton(on ? "music" : "mute", () => Switch(!on), Size) { Tip = game.Text(67653) });
        }

        void Switch(bool on)
        {
            if (on) game.Sound.PlayMusic(music);
            else game.Sound.StopMusic();
            Show(on);
        }
    }
}
