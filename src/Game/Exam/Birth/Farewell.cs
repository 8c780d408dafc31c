namespace LanternStreet.Game.Exam.Birth;

/// <summary>On the way to the title: it is dark, but for one lamp and one sentence.</summary>
sealed class Farewell : Column
{
    const float TimeToRead = 2.2f;

    Farewell(string words) : base(Gap.Huge)
    {
        Add(new Lamp().AlignSelf(Alignment.Center));
        Add(new Label(words, TextStyle.Title, SKColors.White).Centered());
    }

    public static void Say(GameStage game, string words)
    {
        var curtain = game.Curtain;
        curtain.Run(Way());

        IEnumerable<Wait> Way()
        {
            yield return curtain.Fall();
            var farewell = curtain.AddChild(new Farewell(words) { Opacity = 0 });
            yield return farewell.FadeTo(1, .4f);
            yield return TimeToRead;
            yield return farewell.FadeTo(0, .3f);
            farewell.Remove();
            game.LoadScene(SceneName.Title);
            yield return curtain.Rise();
        }
    }

    sealed class Lamp : Element
    {
        const float Size = 150;
        static readonly SKColor Light = Colors.Rgb(0xffc56b);

        protected override SKSize Measure(float width) => new(Size, Size);

        protected override void OnEnterStage()
        {
            base.OnEnterStage();
            Swing(4, 2.4f);
        }

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Glow(Size / 2, Size / 2, Size * .9f, Size * .8f, 60, Light.Fade(.35f));
            canvas.Glow(Size / 2, Size / 2, Size * .4f, Size * .4f, 24, Light.Fade(.5f));
            canvas.Icon("lantern", Size / 2, Size / 2, Size, Colors.Rgb(0xff8a5c));
        }
    }
}
