using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Shopping.Tasks;

/// <summary>
/// The next thing to do in the street, in a quiet corner: what it is, what it pays, and the way there. Once it is done the
/// corner glows until the pay was taken.
/// </summary>
public sealed class TaskFollowPanel : Row
{
    const int Go = 11417;
    const int Claim = 14122;
    const int Workplace = -1; // TaskFollow.senceId
    const float Breadth = 500;

    static readonly SKColor Quiet = Colors.Rgb(0xd9d0f5);

    readonly GameStage game;
    (TaskFollow Row, bool IsDone)? shown;

    public TaskFollowPanel(GameStage game) : base(Gap.Inner)
    {
        this.game = game;
        FixedWidth = Breadth;
        Padding = (Gap.Block, Gap.Inner);
        Surface = Surfaces.Dark;
        Visible = false;
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        game.Shell.Refreshed += Refresh;
        Refresh();
    }

    protected override void OnExitStage() => game.Shell.Refreshed -= Refresh;

    void Refresh()
    {
        var task = game.DataManager.TaskRewards.GuidedTask;
        if (task == shown) return;
        shown = task;
        Clear();
        Visible = task != null;
        if (task is not var (row, isDone)) return;
        var data = game.GameData;
        Add(new IconTile(isDone ? "check" : row.icon, 56, isDone ? Theme.Good : Theme.Main, round: true));
        Add(new Column
        {
            new Label(data.Pick(row.name, row.name_cht, row.name_eng), TextStyle.Lead, SKColors.White).ShrinkToFit(),
            new Label(data.Pick(row.des, row.des_cht, row.des_eng), TextStyle.Tiny, Quiet),
        }.Grow());
        if (isDone) DoneTask(row);
        else DoingTask(row);
    }

    void DoingTask(TaskFollow row)
    {
        var way = PlaceOf(row) is not { } place || place == game.DataManager.senceNow.id ? null
            : new Button(game.Text(Go), small: true)
            {
                Name = "follow.go",
                Kind = ButtonKind.Secondary,
                Pressed = () => DoLogic(place),
            };
        Add(new Column(Gap.Tiny)
        {
            new Row(Gap.Tiny)
            {
                new Icon("coin", 20, Theme.Gold),
                new Label(row.reward.ToString("#,0"), TextStyle.Body.Strong, SKColors.White),
            }.AlignSelf(Alignment.Center),
            way,
        });
    }

    void DoneTask(TaskFollow row)
    {
        var claim = new Button(game.Text(Claim), small: true)
        {
            Name = "follow.claim",
            Kind = ButtonKind.Good,
            Price = row.reward.ToString("#,0"),
            Pressed = ReadyGetRewardLogic,
        };
        Add(claim);
        claim.Pulse(.05f);
        Pop(.08f);
    }

    void ReadyGetRewardLogic()
    {
        this.Burst(ParticleStyle.Stars, 14);
        game.DataManager.TaskRewards.ClaimGuidedTask();
    }

    /// <summary>Where it can be done: nothing if that is anywhere, or in a game.</summary>
    static int? PlaceOf(TaskFollow row) => row.senceId is > 0 or Workplace ? row.senceId : null;

    void DoLogic(int place)
    {
        if (place == Workplace) ToWork.ToWorkLogic(game);
        else Way.To(game, place);
    }
}
