/*
 * Rocks a shell for Wiggler.ShakeTime, and lets the controller set it upright at once.
 */
namespace Tembra.Games.Guided.Game601;

/// <summary>A shell to count.</summary>
public sealed class GP_Game_601_SeaShell_Interaction : RockingButton
{
    protected override double RockTime => Wiggler.ShakeTime;

    public void StopCoroutineAndResetRotation() => ResetRotation();
}
