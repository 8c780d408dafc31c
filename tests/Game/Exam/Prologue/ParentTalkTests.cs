using LanternStreet.Game.Exam.Prologue;

namespace LanternStreet.Tests.Exam.Prologue;

public class ParentTalkTests
{
    const double SecondsPerStep = 6;

    [Theory]
    [InlineData(Mode.平民, Language.English)]
    [InlineData(Mode.平民, Language.Simplified)]
    [InlineData(Mode.富人, Language.English)]
    public void Lines_that_are_shown_together_are_read_from_top_to_bottom(Mode birth, Language language)
    {
        var game = TestGame.Create();
        game.SetLanguage(language);
        game.PlayerData.mode = birth;
        var talk = game.Screen.AddChild(new afterExamDialogue(game));
        game.Advance(1);

        for (var step = 1; step <= talk.StepCount; step++)
        {
            List<SpeechBubble> spoken = [];
            for (var seconds = .0; seconds < SecondsPerStep; seconds += .5)
            {
                game.Advance(.5);
                spoken.AddRange(talk.All<SpeechBubble>().Except(spoken).ToArray());
            }
            var tops = spoken.Select(bubble => bubble.StageBounds.Top).ToArray();
            Assert.Equal(tops.Order(), tops);
            Assert.True(tops.All(top => top >= 0), $"Step {step}: {string.Join(' ', tops)}");

            // Who reads from left to right must not come to an answer before the question.
            var texts = spoken.ConvertAll(bubble => bubble.All<Label>().Single().StageBounds);
            foreach (var (earlier, later) in texts.Zip(texts.Skip(1)))
                Assert.True(earlier.MidX < later.MidX || earlier.Bottom < later.Top, $"Step {step}: {earlier}, then {later}");
            if (step < talk.StepCount) game.PressButton(SharedTxt.Continue, thenWait: 0);
        }
    }
}
