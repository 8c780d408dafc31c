namespace LanternStreet.Game.Exam.Birth;

/// <summary>A lantern and a goodbye sentence, shown on the lowered curtain before the title screen.</summary>
sealed class FarewellView : Column
{
    const float ReadingSeconds = 2.2f;

    FarewellView(string text) : base(Gap.Huge)
    {
        Add(new GlowingLanternView().AlignSelf(Alignment.Center));
        Add(new Label(text, TextStyle.Title, SKColors.White).Centered());
    }

    public static void ShowThenLoadTitle(GameStage game, string text)
    {
        var curtain = game.Curtain;
        curtain.Run(Steps());

        IEnumerable<Wait> Steps()
        {
            yield return curtain.Fall();
            var farewell = curtain.AddChild(new FarewellView(text) { Opacity = 0 });
            yield return farewell.FadeTo(1, .4f);
            yield return ReadingSeconds;
            yield return farewell.FadeTo(0, .3f);
            farewell.Remove();
            game.LoadScene(SceneName.Title);
            yield return curtain.Rise();
        }
    }

    sealed class GlowingLanternView : Element
    {
        const float Size = 150;
        static readonly SKColor GlowColor = Colors.Rgb(0xffc56b);

        protected override SKSize Measure(float width) => new(Size, Size);

        protected override void OnEnterStage()
        {
            base.OnEnterStage();
            Swing(4, 2.4f);
        }

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Glow(Size / 2, Size / 2, Size * .9f, Size * .8f, 60, GlowColor.Fade(.35f));
            canvas.Glow(Size / 2, Size / 2, Size * .4f, Size * .4f, 24, GlowColor.Fade(.5f));
            canvas.Icon("lantern", Size / 2, Size / 2, Size, Colors.Rgb(0xff8a5c));
        }
    }
}
