using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Social.Romance;

/// <summary>A meeting whose lines also have a listener's reaction, a picture between the two people, or answers.</summary>
abstract class RomanceScene(
    GameStage game, string place, Npc npc, float distance, Action<Person>? dress = null)
    : MeetingScene(game, place, npc.id, light: null, distance, dress)
{
    /// <summary>The distance at which both people reach the pole of the lantern for two.</summary>
    protected const float LanternDistance = 470;

    protected const string CarryAnimation = "carry";

    const float PictureBottom = 720;
    const float PictureSize = 250;
    const float AppearSeconds = .4f;

    Node? picture;

    public override void ShowLine(MeetingLine line)
    {
        base.ShowLine(line);
        var listener = line.Speaker == MeetingSpeaker.Player ? FriendView : PlayerView;
        if (line.Reaction != "") listener.Play(line.Reaction, 2);
        if (line.Picture != "") ShowPicture(line.Picture);
        // Every answer leads to the next line.
        if (line.Answers != null) Talk.ShowAnswers(line.Answers, _ => Talk.NextRequested?.Invoke());
    }

    /// <summary>Puts the lantern for two into the player's hand.</summary>
    protected CarriedLanternView ShowLantern()
    {
        var lantern = Room.AddChild(new CarriedLanternView(PlayerView, FriendView));
        PlayerView.BringToFront();
        FriendView.BringToFront();
        return lantern;
    }

    /// <summary>Shows a picture until another replaces it.</summary>
    void ShowPicture(string path)
    {
        picture?.Remove();
        if (path == StagedLine.None) return;
        var view = new SceneryPicture(path, Light.Noon, Season.Summer);
        picture = Room.AddChild(view.StandAt(Width / 2, PictureBottom, PictureSize / view.Width));
        picture.Scale = 0;
        picture.ScaleTo(1, AppearSeconds, Ease.OutBack);
        picture.Float();
        Game.Sound.Play(Sfx.Pop);
    }
}
