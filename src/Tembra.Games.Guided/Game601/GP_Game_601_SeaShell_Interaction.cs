namespace Tembra.Games.Guided.Game601;

/// <summary>A shell that the child marks as counted: it wiggles from one tap until the next.</summary>
public sealed class GP_Game_601_SeaShell_Interaction : Tappable
{
    private Routine? wiggleCoroutine;

    public override bool IsOpen => StaticGameValues.CanClickGameOptions;

    public void StopCoroutineAndResetRotation()
    {
        wiggleCoroutine?.Stop();
        (wiggleCoroutine, Owner.Rotation) = (null, 0);
    }

    protected override void Act()
    {
        if (wiggleCoroutine is null)
            wiggleCoroutine = StartRoutine(() =>
                VisualEffetManager.WiggleOption(Owner, Wiggler.ShakeTime, cycles: 2, endless: true)
            );
        else
            StopCoroutineAndResetRotation();
    }
}
