namespace LanternStreet.Game.Life.Home;

public sealed partial class HomeScene
{
    const int TooTired = 15297;
    const int LettersWritten = 15202;

    void WriteLetters()
    {
        if (PlayerData.energy <= 0)
        {
            Game.DataManager.EnergyLogic(Game.Text(TooTired));
            return;
        }
        var letters = Game.DataManager.Letters.WriteAll().ToArray();
        if (PlayerData.gameStatus == FirstDayStep.WriteHome) PlayerData.gameStatus = FirstDayStep.SeeAttributes;
        if (home.Slot("chair") is { } chair) me.Sit(new SKPoint(chair.MidX, chair.Bottom), "write", side: 1);
        ShowSpots();
        Write(0);

        void Write(int number)
        {
            if (number < letters.Length)
            {
                new WritingPage(Game, letters[number]) { Closed = () => Write(number + 1) }.Open(Game);
                return;
            }
            me.GetUp();
            Game.GlobalTip.showTips(Game.Text(LettersWritten), 3);
        }
    }

    void Read()
    {
        if (Game.DataManager.Letters.TakeNext() is not { } letter) return;
        me.Do("read");
        ShowSpots();
        var sender = Wardrobe.Shared.GetPerson(letter.formNpcId.ToString());
        new LetterPage(Game, letter, sender) { Closed = () => me.Do("stand") }.Open(Game);
    }
}
