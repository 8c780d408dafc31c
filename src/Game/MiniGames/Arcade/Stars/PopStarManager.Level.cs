using System.Diagnostics.CodeAnalysis;

namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>A level, from the rain of stars to its end.</summary>
public sealed partial class PopStarManager
{
    const int FirstPraise = 69200;
    const int FirstPraiseSound = 83;
    const int Success = 62;
    const int Failure = 43;
    const int Ordinary = 5;
    const float TimeToPraise = 1;
    const float TimeToFade = .2f;
    const float TimeToFall = .9f;
    const float TimeToLookBack = .6f;
    const float InAHurry = 8;
    const float PointSize = 30;

    [MemberNotNull(nameof(board), nameof(field))]
    void InitGame()
    {
        var life = game.DataManager;
        var player = game.PlayerData;
        board = StarData.CreateStarList(life.PopStar.StartLevel(), life.Random);
        frame.Clear();
        field = frame.AddChild(new StarField(board) { Touched = OnClick_Star });
        field.X = (Width - field.Width) / 2;
        field.Y = (Height - field.Height) / 2;
        card.ShowLevel(player.PopStarLevel, player.PopStarScore, life.PopStar.Target, board.StarList.Count);
        TimeScale = 1;
        EndTool();
    }

    void OnClick_Star(Star star)
    {
        if (board.gameOver) Hurry();
        else if (tool == StarTool.Change) OfferKinds(star);
        else if (tool != null) Fire(star);
        else Pop(board.FindTheSameStar(star));
    }

    /// <param name="clicked">The stars that go; the first one's kind is the one that learns.</param>
    void Pop(IReadOnlyList<Star> clicked)
    {
        if (clicked.Count == 0) return;
        var time = StarField.TimeFor(clicked.Count);
        var popped = board.ClearClickedList(clicked);
        game.DataManager.PopStar.ScoreGroup(popped.Count);
        var learned = gains[(int)popped.Attr] += popped.Gain;

        card.ShowPop(popped, game.PlayerData.PopStarScore, board.StarList.Count);
        // A rocket comes from below.
        var order = tool == StarTool.Column ? clicked.OrderBy(star => star.Row).ToArray() : clicked;
        field.ShowPop(order, view =>
        {
            view.SendSprites(card.Score, StarLook.Number(popped.Each), SKColors.White, 1, PointSize, card.Catch);
            if (popped.Gain > 0 && view.Star == clicked[0]) card.ShowGain(popped.Attr, popped.Gain, learned, view);
        });
        if (clicked.Count > Ordinary) Praise(clicked.Count, time);
        EndTool();
        JudgeOver(time);
    }

    void Praise(int count, float time)
    {
        var kind = count switch { < 10 => 0, < 14 => 1, _ => 2 };
        me.Play(kind == 0 ? "cheer" : "dance", 1);
        field.After(time, () =>
        {
            var praise = frame.AddChild(new Compliment(game.Text(FirstPraise + kind)) { Width = Width, Height = Height });
            Stage.Sound.Play(FirstPraiseSound + kind);
            praise.After(TimeToPraise, () => praise.FadeTo(0, TimeToFade).Then(praise.Remove));
        });
    }

    /// <summary>Settles the level as soon as nothing can be popped any more. Then everybody may look.</summary>
    void JudgeOver(float time)
    {
        if (!board.gameOver) return;
        var life = game.DataManager;
        var player = game.PlayerData;
        var score = player.PopStarScore;
        var target = life.PopStar.Target;
        var isWon = life.PopStar.SettleLevel();
        shelf.IsClosed = true;
        Run(ShowEnd());

        IEnumerable<Wait> ShowEnd()
        {
            yield return time + TimeToFall;
            yield return field.Run(field.ClearRest());
            yield return TimeToLookBack;
            TimeScale = 1;
            Stage.Sound.Play(isWon ? Success : Failure);
            me.Play(isWon ? "cheer" : "think", 3);
            if (isWon) Stage.Shower(ParticleStyle.Confetti, 1.5f);
            new PanelWin(game, isWon, score, target) { Next = InitGame, Exit = ExitGame }.Open(game);
        }
    }

    /// <summary>Whoever has seen how a level ends needn't wait for it.</summary>
    void Hurry()
    {
        if (board.gameOver) TimeScale = InAHurry;
    }
}
