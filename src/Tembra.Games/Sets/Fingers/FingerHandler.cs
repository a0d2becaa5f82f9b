namespace Tembra.Games.Sets.Fingers;

/// <summary>
/// The open or the closed picture of one finger. A tap on a closed one opens it, and on an open one may close it.
/// </summary>
public abstract class FingerHandler : Tappable
{
    protected FingerHandler() => Sound = null;

    public override bool IsOpen => thismanager.shouldTakeInput;

    private static FingerController thismanager => World.Find<FingerController>()!;

    protected override void Act() => thismanager.PlayFingerSoundEffects(Owner);
}
