namespace Tembra.Games.Challenge.Game603;

/// <summary>A number tile, the green button, a box of the row or an egg.</summary>
public sealed class Override_Game_603_InteractionManager : GameOption<Override_Game_603_ChallengeController>
{
    public const string EggDown = "eggDown";

    private const double SecondTap = 0.65;

    public new required OptionType optionType;

    /// <summary>For a box, its place in the row.</summary>
    public int optionID;

    /// <summary>For a tile, its number.</summary>
    public int numberHold;

    private bool isEggPlaced;
    private double lastWritten;

    public enum OptionType
    {
        Numerical,
        GreenButton,
        ShowAnswers,
        Eggs,
    }

    /// <summary>Sends an egg that the child has left into the basket.</summary>
    public void PlayAutoComplete()
    {
        if (isEggPlaced)
            return;
        Owner.Require<Collider>().Enabled = false;
        Owner.Require<Animator>().SetTrigger(EggDown);
    }

    public override void Tap()
    {
        if (optionType != OptionType.Eggs)
        {
            base.Tap();
            return;
        }
        Game.IncreaseggIndex();
        (Owner.Require<Collider>().Enabled, isEggPlaced) = (false, true);
        Game.PlayEggsInBasket(Owner);
    }

    /// <summary>A number may as well be pulled into its box.</summary>
    public override void Release()
    {
        base.Release();
        if (
            optionType != OptionType.Numerical
            || !StaticGameValues.CanClickGameOptions
            || Array.Find(Game.Boxes, box => box.highlightingObj.IsPulledOnto()) is not { } box
        )
            return;
        Game.ChangeToActiveBox(box);
        Tap();
    }

    protected override void SubmitTap()
    {
        if (optionType == OptionType.GreenButton)
            Game.CheckForCorrectAnswer(0);
        else if (optionType == OptionType.ShowAnswers)
            Game.ChangeToActiveBox(Game.Boxes[optionID]);
        else
            WriteNumber();
    }

    private void WriteNumber()
    {
        // A number may well be needed twice, but not from a hasty second tap.
        if (Clock.Time - lastWritten < SecondTap)
            return;
        lastWritten = Clock.Time;
        audioManagerInstance.PlayAudioClip(Sounds.Snap);
        Owner.Picture().Sprite = Game.orangeSpriteForOpt;
        StartRoutine(() => Game.ChangespriteTowhite(Owner));
        Game.FillTheAnswerToActiveObject(Owner.Part(OptionPart.Picture).Picture().Sprite, numberHold);
    }
}

/// <summary>
/// A box has one place in the focus graph: its outline while it is empty, and its number while it is filled.
/// </summary>
public sealed class Override_Game_603_KeyboardAccessibilityManagerGenericScript : StageKeyboard
{
    public void ReplaceObjectWithBox(Game_603_BoxNumberData activeObj)
    {
        activeObj.numbersActivate.Tag = activeObj.highlightingObj.Tag;
        ReplaceInList(activeObj.highlightingObj, activeObj.numbersActivate);
    }

    public void ReplaceObjectWithNumber(Game_603_BoxNumberData activeObj) =>
        ReplaceInList(activeObj.numbersActivate, activeObj.highlightingObj);
}
