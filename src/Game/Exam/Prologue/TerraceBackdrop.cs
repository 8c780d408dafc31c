using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Exam.Prologue;

/// <summary>The setting of the rich family's talk: a dinner table on the terrace of their house.</summary>
sealed class TerraceBackdrop : ParentTalkBackdrop
{
    const float TableY = 800;

    public TerraceBackdrop()
    {
        Add(new SceneryPicture(FamilyLook.Rich.HousePicture, Light.Dusk, Season.Summer,
            closeUp: new SKRect(330, 190, 1590, 898.75f)));
        Add(People);
        Add(new SceneryPicture("birth/table", Light.Dusk, Season.Summer) { Y = TableY });
    }

    public override float GroundY => 1030;
}
