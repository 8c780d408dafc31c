namespace LanternStreet.Core.MiniGames.Boxing;

/// <summary>What the glove of a punch has just touched.</summary>
enum PunchContact
{
    None,
    Hit,
    Block,
}
