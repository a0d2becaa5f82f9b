namespace Tembra.Games.Challenge.Sets.Fingers;

/// <summary>
/// The open or the closed picture of one finger. A tap on a closed one opens a finger, and on an open one closes one.
/// </summary>
public abstract class FingerHandler : Tappable
{
    public bool isOpenPicture;

    protected FingerHandler() => Sound = null;

    public override bool IsOpen => thismanager.shouldTakeInput;

    private static FingerController thismanager => World.Find<FingerController>()!;

    protected override void Act() => thismanager.PlayFingerSoundEffects(open: !isOpenPicture);
}
