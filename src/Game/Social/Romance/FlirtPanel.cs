/*
 * Plays the lines of a flirt that is already finished, then calls ShowResult for the summary,
 * sound and hearts.
 */
namespace LanternStreet.Game.Social.Romance;

/// <summary>The scene of a flirt, in the room in which the contact works.</summary>
sealed class FlirtPanel : RomanceScene
{
    const float Distance = 520;

    readonly FinishedFlirt flirt;

    public FlirtPanel(GameStage game, string room, Npc npc, FinishedFlirt flirt) : base(game, room, npc, Distance)
    {
        this.flirt = flirt;
        // The result waits for the last line, because ShowResult is handed over as the step that
        // follows the lines.
        Play(flirt.Lines, ShowResult);
    }

    void ShowResult()
    {
        ShowSummary(Game.Text(Txt.NobodyLooksAtClock), flirt.Change, interactiveBtn.EffectChips(Game, flirt.Effect));
        Game.Sound.Play(Sfx.Star2);
        PlayerView.Play("shy");
        FriendView.Play("shy");
        ShowHearts(PlayerView);
        ShowHearts(FriendView);
    }

    static class Txt
    {
        public const int NobodyLooksAtClock = 741560;
    }
}
