using Tembra.Games.Sets.ShellSorting;

namespace Tembra.Games.Guided.Game117;

public sealed class GP_Game_117_DragDrop : TowelShell
{
    /// <summary>Who carries a shell off its towel has taken it away.</summary>
    protected override void GoBack()
    {
        var isOnTowel = TowelNames.Any(IsOver);
        base.GoBack();
        if (!isOnTowel && CanBeDragged)
            LayBack();
    }
}
