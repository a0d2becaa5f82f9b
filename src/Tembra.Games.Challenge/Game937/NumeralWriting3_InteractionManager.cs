namespace Tembra.Games.Challenge.Game937;

/// <summary>A digit in the soup, which is only ticked off, or an option, which is an answer.</summary>
public sealed class NumeralWriting3_InteractionManager : GameOption<NumeralWriting_3>
{
    public bool isOptionNumber;

    /// <summary>Who hears that something is missing may find it at once.</summary>
    protected override bool TakesTap => isOptionNumber ? Owner.IsActive && Game.TakesDigits : base.TakesTap;

    /// <summary>She has carried a number to the button, and not pressed that.</summary>
    private static bool HasBroughtNumber =>
        Pointer.LastTarget?.Get<NumeralWriting3_InteractionManager>() is { isOptionNumber: true };

    /// <summary>A number may as well be pulled out of the soup.</summary>
    public override void Release()
    {
        if (isOptionNumber && !Pointer.IsTap && Owner.Get<HitArea>()?.Contains(Pointer.Position) == false)
            Tap();
    }

    protected override void SubmitTap()
    {
        if (isOptionNumber)
            Game.OnNumberInteracted(Owner);
        else if (Option!.IsCorrect)
            PressButton();
        else if (Pointer.TakenByKey is not null)
            base.SubmitTap();
        else
            World.Find<CountedAnswers>()!.Touch(Owner, things: 0, isRight: false, ChooseLetter);
    }

    /// <summary>A press from before the game was open counts only if it has turned out right.</summary>
    private void PressButton()
    {
        var isPressed = Pointer.TakenByKey is not null || (Pointer.WentUp && !HasBroughtNumber);
        if (isPressed || Game.VerifyAllNumbersSelected())
            base.SubmitTap();
    }

    /// <summary>The finger rests there, and has not only read along the row.</summary>
    private void ChooseLetter()
    {
        if (AwaitsTap && !Game.IsAsking)
            base.SubmitTap();
    }
}
