namespace Tembra.Games.Mechanics;

/// <summary>
/// A game of filling slots. A <see cref="SlidingButton"/> comes in once all are full, and answers as it is let go.
/// </summary>
public abstract class SlidingButtonController : HandInController
{
    // By challenge.
    public required double[] oppWiseWrongAnsTime;

    public required Animator greenBtnAnimator;
    public required Sprite btnDownSprite;
    public required Sprite btnUpSprite;
    public required AudioClip objDropSfxClip;

    /// <summary>What is on its way out of a slot is counted until it arrives.</summary>
    public int totalObjPlaceCount;

    public abstract bool IsFull { get; }

    protected virtual bool CanHandIn => IsFull;

    protected override double UnsolvedTime => oppWiseWrongAnsTime[ChallengeId - 1];

    public void LetGoOfButton(InteractionManager button)
    {
        button.Owner.Picture().Sprite = btnUpSprite;
        if (!StaticGameValues.CanClickGameOptions || !button.Owner.IsActive || !CanHandIn)
            return;
        CheckForCorrectAnswer(button.sequanceId);
    }

    protected override void OnLost(int challenge)
    {
        if (IsFull)
            greenBtnAnimator.SetTrigger(SlidingButton.Out);
    }

    protected override void OnAnswer(Answer answer) => greenBtnAnimator.SetTrigger(SlidingButton.Out);
}
