using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.State;

public partial class PlayerData
{
    public List<int> playedShiftGames = []; // values of ShiftGame.GameType, the latest last
    public int oneSecondGameBestScore;
    public int sokobanLevel = 1;
    [Unread] public bool gambling;
    public int boxingPoints;
    [Unread] public int boxingWins;

    public int BallEscapeLevel = 1;
    [Unread] public int BallPlays;
    public int PatternLevel = 1;

    public int PopStarLevel = 1;
    public int PopStarScore;
    public int PopStarLevelsByDay;
    public bool PopStarPlayed;

    public int SudokuLevel = 1;
    public int SudokuTips = 2;
    public int SudokuPlays;

    public int NumGameItem; // the question on the board of the number puzzle, or 0
    public int[] NumGameDigits = []; // its digits, row by row

    public int PolyPuzzleLevel; // its levels are counted from 0
    public int PolyPuzzleTips = 2;
    public int PolyPuzzlePlays;

    public int PipeOutLevel = 1;
    public int PipeOutTips = 2;

    public int OneLineLevel = 1;
    public int OneLineTips = 2;

    public int Match3Level = 1;
    public int Match3_MulticolorCandys;
    public int Match3_Stripes;
    public int Match3_Marmalades;
    public int Match3_ExtraMoves;
    public int Match3_FreeMoves;
    public int Match3_ExplodeAreas;
    public int Match3_Bombs;

    public bool WritingPlayed;
    public bool DrinkPlayed;
    public bool ZeroGamePlayed;
}
