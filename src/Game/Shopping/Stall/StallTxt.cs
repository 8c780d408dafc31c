namespace LanternStreet.Game.Shopping.Stall;

/// <summary>Ids of the texts that several of the stall's screens show.</summary>
static class StallTxt
{
    public const int EachRound = 14192;
}
