using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Life.Home;

// Writing and reading letters.
public sealed partial class HomeScene
{
    void WriteLetters()
    {
        if (Game.Events.StartIfDue(resume: WriteLetters)) return;
        if (Game.GlobalTip.ShowIfRefused(Life.Letters.RefusalOfWriting())) return;
        var letters = Life.Letters.WriteAll().ToArray();
        if (room.Slot("chair") is { } chair) playerView.Sit(chair, "write");
        RefreshHotspots();
        ShowPage(0);

        void ShowPage(int index)
        {
            if (index < letters.Length)
            {
                new WritingPage(Game, letters[index]) { Closed = () => ShowPage(index + 1) }.Open(Game);
                return;
            }
            playerView.GetUp();
            Game.GlobalTip.showTips(Game.Text(Txt.LettersWritten), 3);
        }
    }

    void ReadLetter()
    {
        if (Game.Events.StartIfDue(resume: ReadLetter)) return;
        if (Life.Letters.TakeNext() is not { } letter) return;
        playerView.Play("read-letter");
        RefreshHotspots();
        var sender = ContactAppearance.Of(letter.formNpcId);
        new LetterPage(Game, letter, sender) { Closed = () => playerView.Play("stand") }.Open(Game);
    }
}
