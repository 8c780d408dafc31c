using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Engine.Text;
using LanternStreet.Game.Shell;
using SkiaSharp;

namespace LanternStreet.Game.Exam.Hall;

/// <summary>A sentence in the dark on the way to the title.</summary>
static class Farewell
{
    const float TimeToRead = 2.2f;

    public static void Say(GameStage game, string words)
    {
        var curtain = game.Curtain;
        curtain.Run(Way());

        IEnumerable<Wait> Way()
        {
            yield return curtain.Fall();
            var sentence = curtain.Put(new Label(words, TextStyle.Title, SKColors.White) { Opacity = 0 }.Centered());
            yield return sentence.FadeTo(1, .4f);
            yield return TimeToRead;
            yield return sentence.FadeTo(0, .3f);
            sentence.Remove();
            game.LoadScene("Title");
            yield return curtain.Rise();
        }
    }
}
