namespace Tembra.Games.Challenge.Game937;

/// <summary>A digit in the soup, which is only ticked off, or an option, which is an answer.</summary>
public sealed class NumeralWriting3_InteractionManager : GameOption<NumeralWriting_3>
{
    public bool isOptionNumber;

    protected override void SubmitTap()
    {
        if (isOptionNumber)
            Game.OnNumberInteracted(Owner);
        else
            base.SubmitTap();
    }
}
