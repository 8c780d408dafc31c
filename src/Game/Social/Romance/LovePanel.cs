/*
 * Runs the confession as a chain in which each Play names the step that follows its lines:
 * opening, showReward, offer, TakeLantern, closing, ShowResult. The list of carriers starts empty
 * and gains the player, then the contact; ShowLine reads it to choose poses for the line on show.
 */
namespace LanternStreet.Game.Social.Romance;

/// <summary>The scene of an accepted confession. The player holds out the lantern for two, and the contact takes it.</summary>
sealed class LovePanel : RomanceScene
{
    const string CarryAndSpeakAnimation = "carry-speak";

    readonly Npc npc;
    readonly FinishedConfession confession;

    /// <summary>The people who have a hand on the lantern.</summary>
    readonly List<PersonView> carriers = [];

    public LovePanel(GameStage game, Npc npc, FinishedConfession confession)
        : base(game, confession.Place, npc, LanternDistance, RomanceClothes.FreeHands)
    {
        this.npc = npc;
        this.confession = confession;
        Play(confession.Opening, showReward);
    }

    public override void ShowLine(MeetingLine line)
    {
        // The base goes first, so that the carrying poses below are set last. For a narrator's
        // line neither carrier counts as the speaker, and both get the plain carrying pose.
        base.ShowLine(line);
        foreach (var person in carriers)
        {
            var speaks = line.Speaker == (person == PlayerView ? MeetingSpeaker.Player : MeetingSpeaker.Friend);
            person.Play(speaks ? CarryAndSpeakAnimation : CarryAnimation);
        }
    }

    /// <summary>Shows the lantern, the question and the answer.</summary>
    void showReward()
    {
        var lantern = ShowLantern();
        // Joins before the offer is played, so that its lines already show the player carrying.
        carriers.Add(PlayerView);
        Game.Sound.Play(Sfx.StarLights);
        Play(confession.Offer, () => TakeLantern(lantern));
        FriendView.Play("surprised", 1);
    }

    void TakeLantern(CarriedLanternView lantern)
    {
        lantern.Share();
        carriers.Add(FriendView);
        Game.Sound.Play(Sfx.Star3);
        Room.Add(RomanceParticles.CreateSkyLanterns());
        ShowHearts(PlayerView);
        ShowHearts(FriendView);
        Play(confession.Closing, ShowResult);
    }

    void ShowResult()
    {
        var name = Game.DataManager.GetContactNameById(npc.id);
        var pledge = Game.DataManager.ContactBook.OpenPledgeOf(npc);
        var terms = string.Format(Game.Text(Txt.Pledge), pledge, Game.DataManager.ContactBook.PledgedShareOf(npc));
        // The pledge chip needs both a confession that brings a pledge and an amount other than 0;
        // otherwise the summary gets an empty list.
        Chip[] effects = !confession.BringsPledge || pledge == 0 ? [] : [new(terms, Theme.Price, "coin")];
        ShowSummary(string.Format(Game.Text(Txt.Together), name, ClosenessRules.DaysUntilBreakUp), change: null, effects);
        foreach (var person in carriers) person.Play(CarryAnimation);
        ShowHearts(FriendView);
    }

    static class Txt
    {
        public const int Together = 741561;
        public const int Pledge = 740535;
    }
}
