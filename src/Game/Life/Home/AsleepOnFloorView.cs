using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Life.Home;

/// <summary>The picture after a collapse at home: the player asleep on the floor beside the bed.</summary>
sealed class AsleepOnFloorView : Node
{
    const float FigureScale = .84f;

    static readonly SKPoint ViewOffset = new(210, 470);
    static readonly SKPoint SleepPosition = new(960, 985);

    public AsleepOnFloorView(GameStage game)
    {
        Width = 1500;
        Height = 600;
        ClipsChildren = true;
        ClipRadius = Corner.Panel;
        var room = AddChild(new HomeRoomView(game.DataManager) { X = -ViewOffset.X, Y = -ViewOffset.Y });
        room.Add(room.CreateBookshelf());
        var sleeper = new PersonView(PlayerAppearance.Of(game.PlayerData), FigureScale);
        room.Add(sleeper.StandAt(SleepPosition.X, SleepPosition.Y));
        sleeper.Figure.Light = color => Art.ApplyLight(color, room.Light, room: true);
        sleeper.Play("sleep");
        room.Add(new ParticleEmitter(ParticleStyle.Snores)
        {
            X = SleepPosition.X - 160,
            Y = SleepPosition.Y - 120,
            Rate = ParticleStyle.SnoresPerSecond,
        });
    }
}
