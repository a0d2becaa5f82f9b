using Tembra.Games.Sets.ShellSorting;

namespace Tembra.Games.Challenge.Game117;

public sealed class Game_117_DragDrop : TowelShell
{
    /// <summary>A prompt that is cut short never reaches the signal that would restart the idle clock.</summary>
    protected override void OnPickUp()
    {
        if (ManagerInstance.CheckBoardRevealed)
            return;
        ManagerInstance.timeLineControllerInstance.Pause();
    }
}
