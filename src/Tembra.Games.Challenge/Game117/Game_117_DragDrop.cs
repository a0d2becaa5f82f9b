using Tembra.Games.Sets.ShellSorting;

namespace Tembra.Games.Challenge.Game117;

public sealed class Game_117_DragDrop : TowelShell
{
    /// <summary>From its middle down to where it lies on a towel that only its lower edge touches.</summary>
    private const float Edge = 0.3f;

    /// <summary>The towels begin just below the sand's shells, so a short way is enough.</summary>
    protected override bool LiesAnywhere =>
        Array.Exists(
            TowelNames,
            name => World.FindByName(name)?.Get<HitArea>()?.Contains(Owner.Position - Edge * Vector2.UnitY) == true
        );

    /// <summary>A prompt that is cut short never reaches the signal that would restart the idle clock.</summary>
    protected override void OnPickUp()
    {
        if (ManagerInstance.CheckBoardRevealed || ((Game_117_OverrideController)ManagerInstance).IsAsking)
            return;
        ManagerInstance.timeLineControllerInstance.Pause();
    }
}
